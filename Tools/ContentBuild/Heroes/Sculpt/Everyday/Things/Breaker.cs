using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>The hollow of a breaking wave, seen from within: it rears up on the right and curls over to the left.</summary>
static class Breaker
{
    const int Claws = 36;
    const float Foot = -115, Lip = 205, Length = 620, Streaks = 32, Shore = 70;

    static readonly Stuff _deep = Water("1458C0"), _sea = Water("1E7CE0"), _thin = Water("3CA8F4"), _pale = Water("8CDCFF"), _foam = Stuff.Of("FFFFFF", glow: 1),
        _light = Water("D8F4FF"),
        _shade = Stuff.Of("8CCCFA", glow: 1);

    static readonly (float X, float Y)[] _claw = [(10, 7), (5, 9.4f), (0, 10), (-5.5f, 8), (-10, 3), (-13, -3), (-15, -9), (-10.5f, -6.5f), (-5, -5), (-4.5f, -9.5f),
        (-2, -13), (1.5f, -9), (5, -6), (9, 0)];

    static Stuff Water(string colour) => Stuff.Of(colour, glow: .75f) with { Kind = "water" };

    /// <param name="axis">the middle of its open end; it runs away from us</param>
    public static void Wave(this Sculpture clay, Place axis, float radius)
    {
        clay.Sheet(Look, (u, v) => On(axis, radius, u, v), 0, null, 160, 200);
        clay.Ball(_light, axis.To(0, 0, -Length), radius, radius, 1);
        // foam breaks from its near edge and from the lip in claws that hang down
        for (var i = 0; i <= Claws; i++)
        {
            var t = i / (float)Claws;
            var (u, v) = (MathF.Max(0, t - .6f) * .9f, .42f + .58f * MathF.Min(1, t / .6f));
            var size = radius * (.0095f + .0035f * MathF.Sin(i * 2.4f));
            var place = (axis with { Origin = On(axis, radius, u, v) }).Turned(0, 0, -30 * v + 14 * MathF.Sin(i * 1.7f));
            clay.Plate(_ => _shade, _shade, place.To(0, 0, 1), [.. _claw.Select(at => (at.X * size * 1.2f, at.Y * size * 1.2f))], .3f, .2f);
            clay.Plate(_ => _foam, _foam, place.To(size, 2 * size, 7), [.. _claw.Select(at => (at.X * size, at.Y * size))], .3f, .2f);
        }
        var dice = new Random(5);
        for (var i = 0; i < 22; i++)
        {
            var (size, at) = (.5f + 1.2f * dice.NextSingle(), On(axis, radius * (1 + .25f * dice.NextSingle()), 0, .6f + .45f * dice.NextSingle()));
            clay.Ball(_foam, axis with { Origin = at + axis.Front * (30 * dice.NextSingle()) }, size, size * 1.2f, size);
        }
    }

    /// <summary>Open water up to the horizon, with light on its ripples.</summary>
    /// <param name="shore">the middle of its near edge</param>
    public static void Sea(this Sculpture clay, Place shore) => clay.Sheet(
        at => (at.X * 24 + .4f * MathF.Sin(at.Y * 90)) % 1 < .22f && MathF.Sin(at.Y * 60 + (int)(at.X * 24) * 2.3f) > .2f ? _thin : at.X < .2f ? _sea : _deep,
        (u, v) => shore.At((v - .5f) * 2600, 0, -900 * u * u), 0, null, 100, 240);

    /// <param name="u">how far away, from 0 to 1</param>
    /// <param name="v">from the foot to the lip, which hangs further in</param>
    static Vector3 On(Place axis, float radius, float u, float v)
    {
        var (sin, cos) = MathF.SinCos((Foot + (Lip - Foot) * v) * MathF.PI / 180);
        var far = radius * (1.06f - .16f * v * v);
        return axis.At(cos * far, sin * far, -Length * u - Shore * Vectors.Step(.45f, .3f, v) * (1 - u));
    }

    /// <summary>Water is drawn up and over in long streaks, and is lightest where it is thin.</summary>
    static Stuff Look(Vector3 at)
    {
        var across = MathF.Pow(at.X, .7f) * Streaks + at.Y * 3;
        var streak = (int)across;
        var (middle, start) = (MathF.Abs(across - streak - .5f) * 2, streak * .618f % 1 * .5f);
        var wide = MathF.Sin(Math.Clamp((at.Y - start) / .55f, 0, 1) * MathF.PI);
        var plain = at.Y > .62f ? _thin : at.Y > .2f ? _sea : _deep;
        return middle > wide * .8f ? plain : (streak % 3) switch { 0 => _pale, 1 => _deep, _ => _thin };
    }
}
