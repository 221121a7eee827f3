using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Cloth over the lap of somebody who sits aslant: it lies on both thighs, sinks between them, and falls in folds round the knees.</summary>
/// <param name="near">the limb on the left of the picture, from the hip on</param>
/// <param name="seat">where somebody small sits on it, seen from above</param>
sealed class LapCloth(Ring[] near, Ring[] far, Vector2 seat)
{
    /// <summary>Where it leaves the lap, from the belt (0) to the hem (1).</summary>
    public const float Edge = .5f;

    public const int Folds = 8;

    /// <summary>How much of a limb is thigh, with the cap of the knee.</summary>
    const float Thigh = .58f;

    /// <summary>Seen from above: along the near thigh, round its knee and the other one. They are equally far from each other.</summary>
    static readonly Ring[] _edge = [.. new (float X, float Z)[] { (-11, 9), (-5.5f, 17), (0, 25), (6, 32.5f), (13, 39), (20.5f, 38), (24.5f, 30),
        (31.5f, 27.5f), (36, 21) }.Select(static at => new Ring(new(at.X, 0, at.Z), 1))];

    readonly Ring[][] _thighs = [.. new[] { near, far }.Select(static limb =>
        Enumerable.Range(0, 40).Select(i => Sculpture.Between(limb, i * Thigh / 39)).ToArray())];

    /// <summary>A place on it, seen from above.</summary>
    public Vector3 On(float x, float z)
    {
        const float pulled = 2.4f;
        var (a, b) = (High(_thighs[0]), High(_thighs[1]));
        // between the thighs it is taut, and it gives way under a guest
        var (both, sinks) = (MathF.Max(0, pulled - MathF.Abs(a - b)) / pulled, 2 * StatueBody.Bump(Vector2.Distance(new(x, z), seat), 0, 5));
        return new(x, MathF.Max(a, b) + both * both * pulled / 4 + .8f - sinks, z);

        float High(Ring[] thigh)
        {
            var high = float.MinValue;
            foreach (var ring in thigh)
            {
                var off = MathF.Sqrt((x - ring.At.X) * (x - ring.At.X) + (z - ring.At.Z) * (z - ring.At.Z)) / (ring.Wide * 1.2f);
                high = MathF.Max(high, ring.At.Y + (off < .95f ? ring.Front * MathF.Sqrt(1 - off * off) : ring.Front * (.31f - 2 * (off - .95f))));
            }
            return high;
        }
    }

    /// <param name="hangs">how far it falls from the lap, in centimetres</param>
    public void Lay(Sculpture clay, Func<Vector3, Stuff> look, float hangs) => clay.Sheet(at => IsFold(at) ? look(at).Folded(.85f) : look(at), (u, back) =>
    {
        // woven from the far side to the near one, it turns its outer side to us
        var v = 1 - back;
        var (edge, belt) = (Sculpture.Between(_edge, v).At, Vector3.Lerp(new(-5, 0, 3), new(8, 0, -6), v));
        if (u < Edge) return On(belt.X + (edge.X - belt.X) * u / Edge, belt.Z + (edge.Z - belt.Z) * u / Edge);
        var falls = (u - Edge) / (1 - Edge);
        var along = Sculpture.Between(_edge, MathF.Min(1, v + .02f)).At - Sculpture.Between(_edge, MathF.Max(0, v - .02f)).At;
        var fold = MathF.Abs(MathF.Sin(StatueWear.Folded(back, Folds) * MathF.PI + .3f * u));
        // it rounds the edge before it falls
        var off = 1.6f * MathF.Sin(MathF.Min(1, falls * 3) * MathF.PI / 2) + (3.4f * fold - 2) * falls;
        return On(edge.X, edge.Z) + new Vector3(-along.Z, 0, along.X).Unit() * off - Vector3.UnitY * (hangs * MathF.Pow(falls, 1.2f) + 1.2f * fold * falls);
    }, .5f, null, 90, 160);

    /// <summary>Where each fold begins: some of them on the lap, as a knee draws them.</summary>
    static readonly float[] _begins = [.5f, .44f, .56f, .4f, .52f, .38f, .6f, .47f];

    /// <summary>It is pulled down between the thighs, and falls in folds.</summary>
    static bool IsFold(Vector3 at) => at.X < Edge ? MathF.Abs(at.Y - .25f - .1f * (Edge - at.X)) < .05f * (at.X - .1f)
        : StatueWear.Pleat(at, Folds) is > -.03f and var off
            && off < .5f * (at.X - _begins[(int)MathF.Round(StatueWear.Folded(at.Y, Folds) + .16f * at.X) % Folds]);
}
