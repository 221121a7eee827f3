/*
 * Poses a figure in a nightshirt that holds a pillow by its corner in one hand and flings the
 * other arm back. Build sets up the body on the hips and chest, then the arms, whose elbows and
 * wrists the sleeves and cuffs need, and at last skirt, collar and bow. Silk colours trunk,
 * sleeves and skirt by the place on the cloth, and Wool makes cuffs and collar.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Nemu has woken up, and swings her pillow at whoever made the noise.</summary>
sealed class PillowStatue(Suit suit) : Statue
{
    static readonly Place _hips = Place.World.Turned(10, 4, -10);
    /// <summary>
    /// Must stay below _hips, since static fields are set in the order they are written. The chest
    /// takes just its origin from the hips; its turn starts from the world's axes.
    /// </summary>
    static readonly Place _chest = Place.World.Turned(-22, 10, 8) with { Origin = _hips.At(0, 27, 1) };

    public override Vector3 Eyes => _chest.At(0, 26, 1) + new Vector3(0, 8, 8);
    public override float Tall => .9f;

    readonly Stuff[] _silk = Stuff.Run("E4D2FF", "A884EA", Finish.Cloth), _down = Stuff.Run("FFFCFF", "D4C0FA", Finish.Cloth);
    readonly Stuff _skin = Stuff.Of("FFE6DE", Finish.Skin), _wool = Stuff.Of("FFF8FF"), _gold = Stuff.Of("FFD05A", Finish.Leather),
        _star = Stuff.Of("FFC83A", Finish.Crystal, .3f), _stitch = Stuff.Of("FFF2B8") with { Kind = "E4D2FFA884EA" },
        _ribbon = new(suit.Colour, Finish.Leather);

    public override void Build(Sculpture clay)
    {
        var body = new StatueBody(clay, new(13.4f, 12, 11, 13, .84f, .9f, 1), _hips, _chest);
        body.Trunk(at => at.X > .88f ? _skin : Silk(at.X, at.Y, 7, 6));

        var shaft = new Vector3(.5f, .62f, .6f).Unit();
        var grip = body.Shoulder(1) + new Vector3(17, -10, 32);
        var swings = body.Hold(1, grip, shaft, 1.8f, new(.9f, -1, 0), _ => _silk[4], _skin, .95f);
        // Grip and shaft are those the hand was given, so pillow and fist stay together. Marked as
        // the weapon, it is what LungingStatue carries along with the striking arm.
        clay.As(FigurePart.Weapon, () => Pillow(clay, Place.Along(grip, shaft, new(-.5f, .1f, .8f))));
        var flung = body.Arm(-1, body.Shoulder(-1) + new Vector3(-36, 12, -12), new(-.2f, -1, -.4f), _ => _silk[4]);
        new StatueHand(clay, _skin, Place.Along(flung.Wrist, new(-1, .6f, 0), new(.2f, .3f, -1)), -1, .95f).Pose(12, (8, 12, 8), (6, 10, 8), (8, 14, 8),
            (12, 18, 10));
        foreach (var (side, arm) in new[] { (-1, flung), (1, swings) })
        {
            var (shoulder, fore) = (body.Shoulder(side), arm.Wrist - arm.Elbow);
            clay.Sleeve(Place.Along(shoulder, arm.Elbow - shoulder, Vector3.UnitZ).To(0, -3, 0), at => Silk(at.X, at.Y, 4, 5), 33,
                u => 6.4f + 3 * MathF.Sin(u * MathF.PI), 6, .7f);
            clay.Sleeve(Place.Along(arm.Elbow, fore, Vector3.UnitZ).To(0, -3, 0), at => Silk(at.X, at.Y, 4, 5), 24, u => 6.6f + 4 * u, 7, .9f, 2, _ribbon);
            Wool(clay, Place.Along(arm.Elbow + fore * .8f, fore, Vector3.UnitZ), 9.6f, 9.6f, 3.6f, 15);
        }
        // The gold hem is the last 7 percent of the skirt, about 5 of its 74.
        clay.Skirt(body, at => at.X > .93f ? _gold : Silk(at.X, at.Y, 6, 16), .36f, 0, 1, _ => 74, 24, new(-22, 14, -8), 9, 1, _ribbon);
        Wool(clay, _chest.To(0, 15, 0).Turned(0, 12), 15, 11, 4.6f, 18);
        foreach (var side in new[] { -1, 1 })
            clay.Leaf(Place.Along(body.On(.72f, .25f, 3), _chest.Way(side, -.4f, .2f), _chest.Front), _ => _gold, 12, 4, side * 1.5f);
    }

    /// <summary>Sewn over with stars.</summary>
    Stuff Silk(float along, float around, int rows, int columns)
    {
        var (x, y) = (MathF.Abs(along * rows % 1 - .5f), MathF.Abs((around * columns + (int)(along * rows) % 2 * .5f) % 1 - .5f));
        return x * y < .003f && x + y < .24f ? _stitch : Stuff.Of(_silk, along);
    }

    void Wool(Sculpture clay, Place ring, float wide, float deep, float tuft, int count)
    {
        // LungingStatue moves a group as one piece if its points lie within 24 of the first form's
        // middle. The collar, 30 across, is too wide for that and is taken tuft by tuft.
        var group = clay.NewGroup();
        for (var i = 0; i < count; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / count);
            var size = tuft * (1 + .16f * MathF.Sin(i * 2.4f));
            clay.Ball(_wool, ring.To(cos * wide, .5f * MathF.Sin(i * 1.7f), sin * deep), size, size, size, group);
        }
    }

    /// <summary>Soft, with a corner in her hand.</summary>
    void Pillow(Sculpture clay, Place hold)
    {
        const float half = 21;
        // Turned by 45 degrees, a corner points down the shaft. It lies 21 * 1.414 = 29.7 from the
        // middle, which is 26 from the grip, so the hand closes about 3.7 inside the corner.
        var middle = hold.To(0, half * 1.24f, 0).Turned(0, 0, 45);
        foreach (var side in new[] { -1, 1 })
            clay.Sheet(at => at.Z < 1.8f ? _gold : Stuff.Of(_down, .15f + .5f * MathF.Abs(at.X + at.Y - 1)), (u, v) =>
            {
                var (x, y) = (u * 2 - 1, (v * 2 - 1) * side);
                // it is drawn in between its corners, and thick in the middle
                var thick = 10 * MathF.Sqrt(MathF.Max(0, (1 - x * x * x * x) * (1 - y * y * y * y)))
                    + .5f * MathF.Sin(x * 9 + y * 5) * (1 - x * x) * (1 - y * y);
                return middle.At(x * half * (.86f + .14f * y * y), y * half * (.86f + .14f * x * x), side * thick);
            }, 0, null, 50, 50);
        // The pillow is 10 thick on this side of its middle, so the star lies on the cloth;
        // turning back by 45 degrees sets it upright along the shaft.
        clay.Plate(_ => _star, _gold, middle.To(0, 0, 10).Turned(0, 0, -45), [.. Enumerable.Range(0, 10).Select(i =>
        {
            var (sin, cos) = MathF.SinCos(i * MathF.PI / 5);
            // Ten points, 36 degrees apart: even ones are tips at 9.5, odd ones notches at 5. The
            // first, (0, 9.5), points straight up.
            var reach = i % 2 == 0 ? 9.5f : 5;
            return (-sin * reach, cos * reach);
        })], 1.4f, 1, 1, false);
    }
}
