/*
 * Describes surfaces by colour, finish and glow, and gives their tones as vectors from 0 to 1,
 * with helpers for vector maths.
 */
using System.Numerics;
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

enum Finish { Cloth, Leather, Metal, Skin, Crystal }

/// <summary>What a surface is made of.</summary>
sealed record Stuff(SKColor Colour, Finish Finish = Finish.Cloth, float Glow = 0)
{
    public static Stuff Of(string colour, Finish finish = Finish.Cloth, float glow = 0) => new(Tone.Hex(colour), finish, glow);

    /// <summary>
    /// This is worked out once, on construction, and a copy made by with takes it over. For another
    /// colour, call Of.
    /// </summary>
    readonly Shades _shades = Finish == Finish.Skin ? Shades.Skin(Colour) : Shades.Of(Colour);

    public Vector3 Base => Colour.ToVector();
    public Vector3 Shade => _shades.Shade.ToVector();
    public Vector3 Light => _shades.Light.ToVector();
    public Vector3 Line => _shades.Line.ToVector();
}

static class Vectors
{
    public static Vector3 ToVector(this SKColor c) => new(c.Red / 255f, c.Green / 255f, c.Blue / 255f);
    /// <summary>
    /// A vector shorter than about a millionth comes back as it is, because normalizing zero would
    /// give NaN.
    /// </summary>
    public static Vector3 Unit(this Vector3 v) => v.LengthSquared() > 1e-12f ? Vector3.Normalize(v) : v;
    /// <summary>
    /// Eases from 0 to 1 and stays there outside the range: Step(0, 10, 2.5) has t = .25 and gives
    /// about .156. From and to must differ; swapped, they make it fall.
    /// </summary>
    public static float Step(float from, float to, float x)
    {
        var t = Math.Clamp((x - from) / (to - from), 0, 1);
        return t * t * (3 - 2 * t);
    }
}
