using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A rope of three strands, on which somebody swings.</summary>
static class SwingRope
{
    /// <summary>It hangs from somewhere above the picture.</summary>
    const float Above = 72, Below = 26;

    static readonly Stuff _hemp = Stuff.Of("F0C07A", glow: .2f), _worn = Stuff.Of("FFE6B0", glow: .3f) with { Kind = _hemp.Kind }, _groove = Stuff.Of("8A4E3A");

    public static void Lay(Sculpture clay, Vector3 grip, Vector3 up)
    {
        clay.Tube(at => Twisted(at.Y * 3 + at.X * 25), Vector3.UnitZ, [new(grip - up * Below, 1.5f), new(grip + up * 30, 1.5f), new(grip + up * Above, 1.5f)],
            null, 0, 340, 36);
        // a knot keeps its end from coming apart
        clay.Ball(at => Twisted(at.Y * 2 + at.X * 2), Place.Along(grip - up * Below, up, Vector3.UnitZ), 2.7f, 2.6f, 2.6f);
    }

    static Stuff Twisted(float turn) => turn % 1 is var at && at < .2f ? _groove : at < .55f ? _hemp : _worn;
}
