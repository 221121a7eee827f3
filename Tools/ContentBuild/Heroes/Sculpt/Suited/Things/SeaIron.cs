using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Forged iron that has been in the sea for years: dented, rusty where water stays, and with barnacles on it.</summary>
static class SeaIron
{
    /// <summary>No line runs round its rust.</summary>
    public const string Kind = "sea iron";

    static readonly Stuff _steel = Stuff.Of("8E9AC8", Finish.Metal) with { Kind = Kind },
        _brown = Stuff.Of("C4683A", Finish.Leather, .1f) with { Kind = Kind }, _rust = Stuff.Of("E88440", Finish.Leather, .2f) with { Kind = Kind },
        _shell = Stuff.Of("F4ECE4", glow: .2f) with { Kind = "barnacle" }, _groove = Stuff.Of("A890B8") with { Kind = "barnacle" },
        _mouth = Stuff.Of("3A2848");

    /// <summary>Of a chain: rust begins where one link rubs on the next.</summary>
    public static Stuff Link(Vector3 at)
    {
        var end = MathF.Abs(MathF.Abs(at.X % 1 - .43f) - .215f) * 4.6f;
        return Rusty(at.X * 11, at.Y * 5, .25f + .75f * end) ?? _steel;
    }

    /// <summary>Rust in patches with a darker heart.</summary>
    /// <param name="much">from 0 to 1</param>
    /// <returns>none where the metal is bare</returns>
    public static Stuff? Rusty(float x, float y, float much)
    {
        var patch = MathF.Sin(x * 1.3f + 1.4f * MathF.Sin(y * .9f)) + MathF.Sin(y * 1.7f + 1.2f * MathF.Sin(x * .8f + 2))
            + .5f * MathF.Sin(x * 4.1f + y * 3.3f) + .4f * MathF.Sin(x * 3.1f - y * 5.3f + 1);
        var deep = patch - 2.3f + 2.2f * much;
        return deep > .7f ? _brown : deep > 0 ? _rust : null;
    }

    /// <summary>How far the hammer has left the surface up or down.</summary>
    public static float Dent(float along, float around) =>
        .22f * MathF.Sin(along * 31 + 2 * MathF.Sin(around * 12.57f)) * MathF.Sin(around * 25.13f + along * 17);

    /// <summary>A cone of plates with a hole in its top.</summary>
    public static void Barnacle(this Sculpture clay, Place on, float size)
    {
        clay.Tube(at => at.Y * 6 % 1 < .14f && at.X < .8f ? _groove : _shell, on.Front,
            [new(on.At(0, -.3f * size, 0), size), new(on.At(0, .35f * size, 0), .84f * size),
                new(on.At(0, .9f * size, 0), .56f * size), new(on.At(0, .95f * size, 0), .4f * size)], null, 0, 16, 24);
        clay.Ball(_mouth, on.To(0, .86f * size, 0), .36f * size, .2f * size, .36f * size);
    }
}
