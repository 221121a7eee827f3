using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>A rope of three strands, on which somebody swings.</summary>
static class SwingRope
{
    static readonly Stuff _hemp = Stuff.Of("F0C07A", glow: .2f), _worn = Stuff.Of("FFE6B0", glow: .3f) with { Kind = _hemp.Kind }, _groove = Stuff.Of("8A4E3A");

    public static void Lay(Sculpture clay, Vector3 grip, Vector3 up)
    {
        const float step = 8;
        // its loose end swings away from the arm
        var (end, way) = (grip + new Vector3(9.4f, -22, 5), new Vector3(.34f, -1, .1f).Unit());
        // it hangs from somewhere above the picture
        clay.Tube(at => Twisted(at.Y * 3 + at.X * 24), Vector3.UnitZ, [new(end, 1.5f), new(end - way * step, 1.5f),
            .. Enumerable.Range(0, 10).Select(i => new Ring(grip + up * (i * step - 4), 1.5f))], null, 0, 340, 36);
        // a knot keeps it from coming apart, and below that its strands spread
        clay.Ball(at => Twisted(at.Y * 2 + at.X * 2), Place.Along(end, way, Vector3.UnitZ), 2.6f, 2.2f, 2.5f);
        foreach (var aside in new[] { -1.6f, 0, 1.6f })
            clay.Tube(_worn, Vector3.UnitZ, [new(end + way * 1.5f, 1.1f), new(end + way * 4.4f + new Vector3(aside * .7f, 0, 0), 1.1f),
                new(end + way * 7 + new Vector3(aside * 1.6f, 0, 0), .1f)], null, 0, 20, 16);
    }

    static Stuff Twisted(float turn) => turn % 1 is var at && at < .2f ? _groove : at < .55f ? _hemp : _worn;
}
