using System.Numerics;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.Finale;

/// <summary>A hand or the feet of a hero in the suit, so near that they fill the picture.</summary>
/// <param name="made">of what the hero's statue is made; one that is drawn flat does not tell</param>
sealed class LimbCloseUp(Suit suit, SuitCloth made, GloryLight light)
{
    static readonly Physique _slim = new(16, 13, 10, 14, .9f, .95f);

    readonly Stuff _glove = made.Glove ?? (suit.Gloves is { } gloves ? new(gloves) : Stuff.Of("FFE2D0", Finish.Skin));
    readonly Stuff _sole = made.Sole ?? new(suit.Cloth);
    readonly Func<Vector3, Stuff> _sleeve = made.Sleeve ?? Plain(suit.Colour), _hose = made.Trousers ?? Plain(suit.Colour),
        _shoe = made.Shoe ?? Plain(suit.Colour);

    readonly Sculpture _clay = new();

    /// <summary>The left hand reaches out, or has closed.</summary>
    public SKImage Hand(SKSizeI size, bool isShut)
    {
        var chest = Place.World with { Origin = new(53, -47, -14) };
        var arm = new StatueBody(_clay, _slim, chest, chest).Arm(-1, default, new(-.3f, -1, .2f), _sleeve);
        var place = Place.Along(arm.Wrist, new(-.62f, 1, .16f), new(.25f, .1f, 1));
        var hand = new StatueHand(_clay, _glove, place, -1, 1.05f);
        if (isShut) hand.Pose(0, (78, 95, 55));
        else hand.Pose(12, (2, 14, 10), (6, 20, 12), (14, 24, 14), (22, 26, 16));
        // a cuff, and on a glove seams from it to the knuckles
        var (cuff, isBare) = (Place.Along(arm.Wrist, arm.Wrist - arm.Elbow, place.Front), _glove.Finish == Finish.Skin);
        var cloth = isBare ? _sleeve(new(.98f, .25f, 9)) : _glove;
        _clay.Tube(at => at.X < .12f ? cloth.Fold : cloth, cuff.Front, [new(cuff.At(0, -10, 0), 5.6f, 5, 5), new(cuff.At(0, -6, 0), 4.9f, 4.4f, 4.4f),
            new(cuff.At(0, -1, 0), 4.3f, 3.9f, 3.9f), new(place.At(0, 1.4f, 0), 3.6f, 2.4f, 2.6f)]);
        foreach (var aside in isBare ? [] : new[] { -1.9f, 0, 1.9f })
            _clay.Tube(_glove.Fold, place.Front, [new(place.At(aside * .7f, 2.4f, 1.9f), .1f), new(place.At(aside, 5, 1.85f), .22f),
                new(place.At(aside * 1.15f, 8, 1.7f), .1f)]);
        return Shoot(size, arm.Wrist + place.Up * 4.4f, 18.5f);
    }

    /// <summary>One foot comes down on its toes, and the other leg is bent.</summary>
    public SKImage Feet(SKSizeI size)
    {
        var hips = Place.World.Turned(-52);
        var body = new StatueBody(_clay, _slim, hips, hips);
        foreach (var (side, ankle, knee, shin, toes) in new (int, Vector3, Vector3, Vector3, Vector3)[]
        {
            (1, new(-12, -78, 8), new(-.7f, .1f, .6f), new(-.62f, .78f, .1f), new(-.7f, -.7f, .25f)),
            (-1, new(24, -52, -12), new(-1, .3f, .5f), new(-.8f, .2f, .1f), new(-.2f, -1, .2f)),
        })
        {
            body.Leg(side, ankle, knee, _hose, .6f);
            _clay.Shoe(Place.Along(ankle, shin, toes), _shoe, _sole, 2);
        }
        return Shoot(size, new(-11, -74, 0), 8.5f);
    }

    static Func<Vector3, Stuff> Plain(SKColor colour)
    {
        var stuff = new Stuff(colour);
        return _ => stuff;
    }

    /// <param name="middle">what the picture shows in its middle</param>
    /// <param name="scale">pixels for a centimetre</param>
    SKImage Shoot(SKSizeI size, Vector3 middle, float scale)
    {
        const int finer = 2, shadows = 1200;
        var lamp = new LampView(SculptLight.Toward(light), middle, size.Width / scale, shadows);
        using Raster dark = new(shadows, shadows, true), seen = new(size.Width * finer, size.Height * finer, false);
        var at = new Vector2(seen.Width, seen.Height) / 2;
        var lens = NearLens.On(middle, at, scale * finer, 110, at);
        dark.Draw(_clay.Forms, lamp);
        seen.Draw(_clay.Forms, lens);
        return new SculptLight(light, at, lens, seen, dark, lamp).Paint().All;
    }
}
