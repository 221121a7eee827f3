using System.Numerics;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Things to sit on and stand at.</summary>
static class Furniture
{
    static readonly Stuff _edge = Stuff.Of("9A5A3A"), _rim = Stuff.Of("FFD4BC"), _riser = Stuff.Of("6A5CA8"), _steel = Stuff.Of("6A70A8", Finish.Leather),
        _plank = Stuff.Of("D08A52", Finish.Wood), _joint = Stuff.Of("8A4A38");
    static readonly Stuff[] _wood = Stuff.Run("EBA868", "B4683A", Finish.Leather),
        _granite = [.. Stuff.Run("3A2C68", "D4B0D4", Finish.Cloth).Select(static stuff => stuff with { Glow = .3f })],
        _fading = [.. Stuff.Run("A884BC", "C4A4CC", Finish.Cloth).Select(static (stuff, i) => stuff with { Glow = .3f, Clear = i / 23f })];

    public static void Plank(this Sculpture clay, Stuff stuff, Stuff edge, Place place, float half, float high, float thick) =>
        clay.Plate(_ => stuff, edge, place, [(-half, -high), (half, -high), (half, high), (-half, high)], thick, .5f);

    /// <summary>Of granite blocks. They run down and away from us, to a street.</summary>
    /// <param name="edge">the middle of the front edge of the step that lies nearest</param>
    /// <param name="foot">where on that somebody treads, from its left end and its far edge</param>
    public static void Stairs(this Sculpture clay, Place edge, Vector2 foot)
    {
        const float high = 13, deep = 36, wide = 460, street = 110;
        const int steps = 12;
        for (var i = -2; i < steps; i++)
        {
            var (step, number) = (edge.To(0, -i * high, -i * deep), i);
            clay.Sheet(at => Granite(at.Y * wide, at.X * deep, number, number == 0 ? foot : null),
                (u, v) => step.At((v - .5f) * wide, 0, -deep + u * deep), 0, null, 6, 4);
            clay.Sheet(_ => _riser, (u, v) => step.At((v - .5f) * wide, -u * high, 0), 0, null, 4, 4);
        }
        var end = edge.To(0, -steps * high, -steps * deep);
        clay.Sheet(at => Stuff.Of(_fading, 1 - at.X), (u, v) => end.At((v - .5f) * wide * 2, 0, (u - 1) * street), 0, null, 24, 4);
    }

    /// <param name="z">from the edge over which the step below is seen</param>
    static Stuff Granite(float x, float z, int step, Vector2? foot)
    {
        const float block = 62;
        var along = x + 1000 + step * 27;
        var (number, within) = (MathF.Floor(along / block), along % block);
        if (within < .6f) return _granite[7];
        // feet have rounded the edge
        if (z < 3.2f) return _rim;
        var tone = .78f + .14f * Grit.At(number, step, 1) - (z > 25 + MathF.Sin(along * .09f) ? .25f : 0);
        if (foot is { } at)
            tone -= .4f * Vectors.Step(1.3f, .4f, new Vector2((x - at.X) / 17, (z - at.Y) / 13).Length())
                + .6f * Vectors.Step(1.1f, .8f, new Vector2((x - at.X + 1) / 10, (z - at.Y + 6) / 5.4f).Length());
        return Stuff.Of(_granite, tone + Grit.Speck(along, z, 1.7f) + Grit.Speck(along + 50, z, .9f));
    }

    /// <summary>A wooden rail on iron bars, from edge to edge; its place is on the middle of its top.</summary>
    public static void Railing(this Sculpture clay, Place top)
    {
        clay.Tube(at => Grain(at.X * 280, at.Y * 16, 3), top.Up, [new(top.At(-140, -3, 0), 3), new(top.At(140, -3, 0), 3)], null, 0, 120, 48);
        for (var x = -100; x <= 100; x += 20) clay.Tube(_steel, top.Front, [new(top.At(x, -4, 0), 1.2f), new(top.At(x, -80, 0), 1.2f)], null, 0, 20, 16);
    }

    /// <param name="edge">the middle of the edge that is nearest to whoever sits at it; it reaches to the front</param>
    public static void Table(this Sculpture clay, Place edge, Stuff top, Stuff side, float half, float deep) =>
        clay.Plank(top, side, new(edge.At(0, -1.5f, deep / 2), edge.Right, -edge.Front, edge.Up), half, deep / 2, 1.4f);

    /// <summary>A floor of long planks that run towards us.</summary>
    /// <param name="from">how far behind its place it begins</param>
    public static void Planks(this Sculpture clay, Place floor, float from) => clay.Sheet(static at => at.Y * 13 % 1 < .03f ? _joint : _plank,
        (u, v) => floor.At((v - .5f) * 420, 0, u * 190 - from), 0, null, 120, 200);

    /// <summary>Whoever sits astride it looks over its back.</summary>
    /// <param name="seat">the middle of its top; the back stands in front</param>
    /// <param name="back">how high that is</param>
    public static void Chair(this Sculpture clay, Place seat, float back)
    {
        const float half = 21, legs = 46;
        Board(new(seat.At(0, -2, 0), seat.Right, -seat.Front, seat.Up), half, 20, 1.6f);
        foreach (var side in new[] { -1, 1 })
        {
            Pole(seat.At(side * (half - 2), -legs, 18), seat.At(side * (half - 2), back, 22), 2);
            Pole(seat.At(side * (half - 2), -legs, -17), seat.At(side * (half - 2), -3, -17), 1.9f);
            Pole(seat.At(side * (half - 2), -26, 18), seat.At(side * (half - 2), -26, -17), 1.2f);
        }
        foreach (var (y, high) in new[] { (back - 4, 5f), (back - 22, 3.4f), (back - 36, 3.4f) })
            Board(seat.To(0, y, 21).Turned(0, 5), half - 2, high, 1.3f);
        Pole(seat.At(2 - half, -22, 18), seat.At(half - 2, -22, 18), 1.2f);

        void Board(Place place, float wide, float high, float thick) => clay.Plate(at => Grain(at.X, at.Y, place.Origin.Y), _edge, place,
            [(-wide, -high), (wide, -high), (wide, high), (-wide, high)], thick, .5f);

        void Pole(Vector3 from, Vector3 to, float thick) => clay.Tube(at => Grain(at.X * Vector3.Distance(from, to), at.Y * 6, from.X),
            seat.Way(.3f, .2f, .1f + MathF.Abs(to.Y - from.Y)), [new(from, thick), new(to, thick)], null, 0, 24, 24);
    }

    /// <summary>Years that lie side by side, and swing round a knot here and there.</summary>
    static Stuff Grain(float along, float across, float board)
    {
        var year = across * 1.1f + .9f * MathF.Sin(along * .11f + board) + .35f * MathF.Sin(along * .31f + board * 3);
        var line = MathF.Pow(.5f + .5f * MathF.Sin(year * 3.4f), 5);
        return Stuff.Of(_wood, .18f + .12f * MathF.Sin(year * .9f + board) + .5f * line);
    }
}
