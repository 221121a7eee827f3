using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A smith's hammer: a forged block with eight sides on a handle of ash, whose face is ground as bright as a mirror.</summary>
static class Hammer
{
    static readonly Stuff _wood = Stuff.Of("C87A3E", Finish.Leather), _grain = Stuff.Of("94502E", Finish.Leather) with { Kind = _wood.Kind },
        _rim = Steel("FFFFFF", .5f), _ground = Steel("B4C4EC", .4f), _gleam = Steel("F6FAFF", .7f), _worn = Steel("8898CC", .3f);

    /// <summary>Of each side of the block, from the rear one over the upper to the lower ones.</summary>
    static readonly Stuff[] _sides = [Steel("6A78B0"), Steel("DCE6FF", .4f), Steel("F0F6FF", .4f), Steel("DCE6FF", .5f), Steel("5C6CB8"),
        Steel("5A68A6", .1f), Steel("5A68A6", .1f), Steel("6674B2", .1f)];

    static Stuff Steel(string colour, float glow = 0) => Stuff.Of(colour, Finish.Leather, glow) with { Kind = "steel" };

    /// <param name="hold">where a hand closes round it, with its head above and the face of that at the left</param>
    public static void Lay(Sculpture clay, Place hold)
    {
        clay.Tube(at => MathF.Abs(MathF.Sin(at.Y * 19 + MathF.Sin(at.X * 9))) < .16f ? _grain : _wood, hold.Front,
            [new(hold.At(0, -11, 0), 1.7f), new(hold.At(0, -8, 0), 1.9f), new(hold.At(0, 0, 0), 1.5f), new(hold.At(0, 8, 0), 1.4f),
                new(hold.At(0, 18, 0), 1.5f)],
            null, 0, 50, 32);
        var head = Place.Along(hold.At(0, 12.6f, 0), hold.Way(-.8f, 0, .6f), hold.Up);
        // narrower round the eye, and at the edges of both faces
        Block(-9.6f, 3.6f, -8.6f, 4.4f);
        Block(-8.6f, 4.4f, -4.4f, 4.4f);
        Block(-4.4f, 4.4f, -3, 3.5f);
        Block(-3, 3.5f, 3, 3.5f);
        Block(3, 3.5f, 4.6f, 5);
        Block(4.6f, 5, 9, 5);
        Block(9, 5, 10, 4.3f, _rim);
        clay.Plate(Face, _ground, Place.Along(head.At(0, 9.9f, 0), hold.Up, head.Up), Outlines.Star(16, 4.3f, 4.3f), .3f, .2f, 0, false);

        // the side that looks at us mirrors the horizon in one bright line
        void Block(float from, float wide, float to, float end, Stuff? edge = null) => clay.Spike(
            (side, at) => edge ?? (side == 4 && at.Y is > .2f and < .38f ? _gleam : _sides[side]), _ => head.Front,
            [new(head.At(0, from, 0), wide), new(head.At(0, to, 0), end)], 8);
    }

    /// <summary>Light lies across it in two bands, and its rim is worn by blows.</summary>
    static Stuff Face(Vector3 at) => new Vector2(at.X, at.Y).Length() > 3.6f ? _worn
        : at.X + at.Y * .6f is > -.6f and < 1.3f or > 1.9f and < 2.4f ? _gleam : _ground;
}
