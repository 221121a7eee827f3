using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Chitose's hair arches over from its band, and falls in three locks.</summary>
static class HighTail
{
    static readonly Stuff[] _hair = Stuff.Run("085250", "5CC896", Finish.Cloth, kind: "tail"),
        _ends = Stuff.Run("2CA06A", "C4F07A", Finish.Cloth, kind: "tail");

    /// <summary>How much lighter one strand is than the next.</summary>
    static readonly float[] _tones = [0, .16f, -.1f, .05f, .2f, -.06f, .1f];

    /// <summary>Each seen from the eyes, the hindmost first.</summary>
    static readonly (float Wide, Vector3[] Way)[] _locks =
    [
        (1, [new(6, 21, -8), new(12, 27, -9), new(19, 26.5f, -10), new(23.5f, 20, -10), new(24, 11, -10), new(24, 3, -10), new(27.5f, -5, -10)]),
        (1.05f, [new(6, 20.5f, -7), new(11.5f, 25, -7), new(16.5f, 23, -8), new(19.5f, 16, -8), new(19, 7, -8), new(18, -2, -8), new(20, -11, -8)]),
        (.8f, [new(6, 20, -6), new(10.5f, 22.5f, -5), new(14, 19, -6), new(15.5f, 12, -6), new(15, 5, -6), new(14, -3, -6), new(15, -10, -6)]),
    ];

    static readonly float[] _thick = [2, 3.9f, 4.6f, 4.4f, 3.8f, 2.4f, .1f];

    public static void Lay(Sculpture clay, Vector3 eyes) => clay.As(FigurePart.Loose, () =>
    {
        foreach (var (wide, way) in _locks)
            clay.Tube(Strands, Vector3.UnitZ, [.. way.Select((at, i) => new Ring(eyes + at, _thick[i] * wide, _thick[i] * wide * .6f, _thick[i] * wide * .6f))],
                null, 0, 90, 64);
    });

    /// <summary>Strands of several tones run from the band to the pale ends; light with teeth lies where it bends over.</summary>
    static Stuff Strands(Vector3 at)
    {
        var strand = MathF.Abs(at.Y * 12 % 1 - .5f);
        var isLit = at.X > .3f - .08f * strand && at.X < .36f + .12f * strand;
        var tone = _tones[(int)(at.Y * 22 + .8f * at.X) % _tones.Length];
        return isLit ? Stuff.Of(_hair, .66f + tone)
            : at.X > .62f + .5f * strand - tone ? Stuff.Of(_ends, (at.X - .6f) * 2.4f) : Stuff.Of(_hair, .16f + .3f * at.X + tone);
    }
}
