using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>The street before a railway, with its line to stop at and its barrier.</summary>
static class RailCrossing
{
    static readonly Stuff _street = Stuff.Of("9A94C8"), _line = Stuff.Of("FFF8F0"), _gravel = Stuff.Of("7A6E9E"), _steel = Stuff.Of("D8DCF4", Finish.Metal),
        _yellow = Stuff.Of("FFC531", Finish.Leather), _night = Stuff.Of("2B2750", Finish.Leather), _lamp = Stuff.Of("FF4A58", Finish.Crystal, .8f);

    /// <param name="edge">on the ground below the barrier, which lies across; we stand in front</param>
    public static void Crossing(this Sculpture clay, Place edge)
    {
        clay.Sheet(at => at.X < .5f ? _gravel : at.X is > .56f and < .62f ? _line : _street,
            (u, v) => edge.At((v - .5f) * 560, 0, -130 + u * 260), 0, null, 60, 4);
        foreach (var back in new[] { -42, -96 })
            clay.Tube(_steel, edge.Up, [new(edge.At(-280, 3, back), 2.4f), new(edge.At(280, 3, back), 2.4f)], null, 0, 4, 12);
        clay.Tube(at => (at.X * 19 + .12f * MathF.Sin(at.Y * MathF.Tau)) % 1 < .5f ? _yellow : _night, edge.Up,
            [new(edge.At(-260, 88, 0), 4.4f), new(edge.At(260, 88, 0), 4.4f)], null, 0, 240, 24);
        foreach (var x in new[] { -62, 70 }) clay.Ball(_lamp, edge.To(x, 80, 3), 4, 4, 4);
    }
}
