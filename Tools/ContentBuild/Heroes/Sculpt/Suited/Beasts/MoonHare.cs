/*
 * Models a sitting hare from balls and tubes, all measured from the place its caller hands in. Sit
 * lays the trunk, tail and legs, then gives Head a place of its own, raised and turned, for the
 * ears, eyes and muzzle. Both pass Coat along as a function, so the fur is coloured spot by spot.
 * Nothing is kept between calls but the fixed stuffs.
 */
using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>The hare that lives on the moon. It sits up and reaches for what shines, seventeen centimetres high without its ears.</summary>
static class MoonHare
{
    static readonly Stuff _fur = Fur("F4E8FF", .5f), _lit = Fur("FFF6DC", .9f), _shade = Fur("B49AE4", .4f),
        _rose = Stuff.Of("F59ABC", glow: .4f), _eye = Stuff.Of("4A0E3C", glow: .3f) with { Kind = "eye" },
        _ruby = Stuff.Of("E8407A", glow: .7f) with { Kind = "eye" }, _glint = Stuff.Of("FFFFFF", glow: 1);

    static Stuff Fur(string colour, float glow) => Stuff.Of(colour, glow: glow) with { Kind = "hare", IsGlove = true };

    public static void Sit(Sculpture clay, Place at)
    {
        var body = clay.NewGroup();
        clay.Ball(Coat, at.To(0, 5, -2.4f), 4.8f, 5.2f, 5.6f, body);
        clay.Ball(Coat, at.To(0, 7.4f, 1.6f), 3.5f, 5, 3.4f, body);
        clay.Ball(Coat, at.To(0, 4, -8), 2, 2, 2);
        foreach (var side in new[] { -1, 1 })
        {
            clay.Ball(Coat, at.To(side * 3.3f, 3.9f, -1.8f), 2.4f, 3.7f, 4.2f);
            clay.Ball(Coat, at.To(side * 3.6f, .9f, 1.6f), 1.5f, 1, 3.2f);
            // One paw reaches higher than the other: 9.2 - 1.8 * side is 11 for side -1 and 7.4
            // for side 1.
            var paw = at.At(side * 1.9f, 9.2f - 1.8f * side, 10);
            clay.Tube(Coat, at.Up, [new(at.At(side * 1.9f, 8, 3), 1.6f), new(at.At(side * 2.2f, 7.8f, 6), 1.3f), new(paw, 1.25f),
                new(paw + at.Way(0, 1.2f, .9f), .5f)], null, 0, 24, 20);
        }
        Head(clay, at.To(0, 13.6f, 3).Turned(10, -14));
    }

    /// <summary>The star's light lies before it, and ends in strokes of fur as the shade does.</summary>
    static Stuff Coat(Vector3 at)
    {
        // The second term adds 0 to .025, seven times over while X goes from 0 to 1, and so frays
        // the borders. At Y .22, X 0 gives .245 and is lit, but X .0714 gives about .22 and is
        // plain fur.
        var around = at.Y + .05f * MathF.Abs(at.X * 7 % 1 - .5f);
        return around is > .24f and < .6f ? _lit : around is > .08f and < .6f ? _fur : _shade;
    }

    static void Head(Sculpture clay, Place at)
    {
        var group = clay.NewGroup();
        foreach (var side in new[] { -1, 1 })
        {
            var ear = at.To(side * 1.7f, 2.6f, -.8f).Turned(side * 24, -12, side * 9);
            clay.Tube(Coat, ear.Front, [new(ear.At(0, -1, 0), 1.2f, .9f, .9f), new(ear.At(0, 3, 0), 1.9f, .8f, .8f), new(ear.At(0, 7, -.3f), 1.8f, .7f, .7f),
                new(ear.At(0, 11, -1), .3f)], null, group, 32, 24);
            clay.Tube(_rose, ear.Front, [new(ear.At(0, 1.5f, .7f), .6f, .3f, .3f), new(ear.At(0, 5, .6f), 1.1f, .3f, .3f), new(ear.At(0, 9, .1f), .2f)], null,
                0, 16, 16);
            // Turned first and moved afterwards, so each eye lies out to its own side and faces
            // that way.
            var eye = at.Turned(side * 36).To(0, .5f, 3.5f);
            clay.Ball(mark => mark.X < .42f ? _ruby : _eye, eye, 1.1f, 1.5f, .5f);
            // The shift of -.35 is not multiplied by side, so both eyes catch the light on the
            // same side.
            clay.Ball(_glint, eye.To(-.35f, .6f, .4f), .42f, .5f, .2f);
        }
        clay.Ball(Coat, at, 3.7f, 3.6f, 4, group);
        clay.Ball(_lit, at.To(0, -1, 2.6f), 2.3f, 1.8f, 2.1f, group);
        clay.Ball(_rose, at.To(0, -.4f, 4.6f), .6f, .45f, .4f);
        foreach (var side in new[] { -1, 1 }) clay.Ball(Coat, at.To(side * 1.9f, -1.5f, 1.2f), 2.5f, 2.1f, 2.4f, group);
    }
}
