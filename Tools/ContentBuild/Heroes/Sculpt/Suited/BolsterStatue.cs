/*
 * Poses and dresses a figure in a nightshirt who swings a hammer with one arm and flings the other
 * back. Two turned places, hips and chest, carry the pose, and nearly all else is measured from
 * them or from the StatueBody built on them. Build lays the trunk and arms first, because the
 * sleeves need the elbows and wrists that the arms return; legs, gown, belt and trimmings follow.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Nemu has woken up, and swings her bolster like a hammer at whoever made the noise.</summary>
sealed class BolsterStatue : Statue
{
    static readonly Place _hips = Place.World.Turned(10, 4, -10);
    /// <summary>
    /// Must stay below _hips: static fields are set in the order they are written, and this one
    /// takes its origin from there.
    /// </summary>
    static readonly Place _chest = Place.World.Turned(-22, 10, 8) with { Origin = _hips.At(0, 27, 1) };

    public override Vector3 Eyes => _chest.At(0, 26, 1) + new Vector3(0, 8, 8);
    public override float Tall => .9f;

    static readonly Stuff _hose = Stuff.Of("6A54B8"), _cuff = Stuff.Of("D8C8FA"), _felt = Stuff.Of("8462D8"), _sole = Stuff.Of("FFF8FF"),
        _amber = Stuff.Of("FFB02E", Finish.Crystal, .2f);

    public override void Build(Sculpture clay)
    {
        var shirt = new Nightshirt(clay);
        var body = new StatueBody(clay, new(13.4f, 12, 11, 13, .84f, .9f, 1), _hips, _chest);
        body.Trunk(at => at.X > .88f ? Nightshirt.Skin : Nightshirt.Silk(at.X, at.Y, 7, 6));

        var shaft = new Vector3(.5f, .62f, .6f).Unit();
        var grip = body.Shoulder(1) + new Vector3(17, -10, 32);
        var swings = body.Hold(1, grip, shaft, 1.8f, new(.9f, -1, 0), _ => Nightshirt.Lining, Nightshirt.Skin, .95f);
        // Grip and shaft are those that Hold was given, so the handle runs through the closed
        // hand; change them only for both.
        clay.As(FigurePart.Weapon, () => shirt.Hammer(Place.Along(grip, shaft, new(-.5f, .1f, .8f))));
        var flung = body.Arm(-1, body.Shoulder(-1) + new Vector3(-36, 12, -12), new(-.2f, -1, -.4f), _ => Nightshirt.Lining);
        new StatueHand(clay, Nightshirt.Skin, Place.Along(flung.Wrist, new(-1, .6f, 0), new(.2f, .3f, -1)), -1, .95f).Pose(12, (8, 12, 8), (6, 10, 8),
            (8, 14, 8), (12, 18, 10));
        foreach (var (side, arm) in new[] { (-1, flung), (1, swings) }) shirt.Sleeve(body.Shoulder(side), arm.Elbow, arm.Wrist);
        Leg(clay, body, shirt, 1, new(13, -83, 0));
        // Feet are given from the hips along the axes of the world, not turned with them: this one
        // is 13 higher than the other and 38 further back.
        Leg(clay, body, shirt, -1, new(-13, -70, -38));
        clay.As(FigurePart.Loose, () => Gown(clay, shirt));
        clay.Belt(body, _ => Nightshirt.Gold, .34f, .035f, 1.4f);
        shirt.Wool(_chest.To(0, 15, 0).Turned(0, 12), 15, 11, 4.6f, 18);
        clay.Gem(_amber, Nightshirt.Gold, body.Spot(.57f, .25f, 1.6f), 3.2f, 3.2f);
    }

    /// <summary>Short, and hemmed with a cloud.</summary>
    static void Gown(Sculpture clay, Nightshirt shirt)
    {
        Ring[] way = [new(_hips.At(0, 12, 0), 12.4f, 9.6f, 9.6f), new(_hips.At(0, 1, 0), 17, 16, 14), new(_hips.At(-1, -12, 0), 24, 24, 20),
            new(_hips.At(-3, -25, 0), 30, 30, 26)];
        // u runs from waist to hem and v once round. The wave grows with u from nothing to between
        // -1.3 and 1.3 at the hem, in nine humps. The sine is 0 at v 0 and at v 1, so the two
        // edges meet.
        clay.Sheet(at => Nightshirt.Silk(at.X, at.Y, 4, 14), (u, v) =>
            Sculpture.On(Sculpture.Between(way, u), Sculpture.Section(way, u, _hips.Front), 1 - v, 2.6f * u * (MathF.Abs(MathF.Sin(v * MathF.PI * 9)) - .5f)),
            .5f, Nightshirt.Lining, 44, 120);
        // It has the centre of the last ring above and nearly its width, 29.5 beside 30, so that
        // it covers the hem; move them together.
        shirt.Wool(_hips.To(-3, -25, 0), 29.5f, 28, 7.8f, 21);
    }

    static void Leg(Sculpture clay, StatueBody body, Nightshirt shirt, int side, Vector3 foot)
    {
        var (knee, ankle) = body.Leg(side, _hips.Origin + foot, new(side * .3f, .1f, 1), at => at.X is > .66f and < .73f ? _cuff : _hose, .3f);
        // Set along the shin that Leg returned, so the shoe tilts with it when the foot is moved.
        var shoe = Place.Along(ankle, knee - ankle, new(side * .35f, -.5f, 1));
        clay.Shoe(shoe, _ => _felt, _sole, 1, .95f);
        shirt.Wool(Place.Along(Vector3.Lerp(ankle, knee, .08f), knee - ankle, Vector3.UnitZ), 5, 5, 2.6f, 11);
        shirt.Tuft(shoe.To(0, -.6f, 13), 3.4f);
    }
}
