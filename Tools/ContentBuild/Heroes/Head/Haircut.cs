using System.Collections.Concurrent;

namespace Pelso.ContentBuild.Heroes;

/// <summary>The outlines of all hair, lock by lock and joined. To join them takes long, so a hero has the same ones in every costume.</summary>
sealed class Haircut
{
    const string RoundCap = "-106,14! -126,-40 -118,-99 -70,-147 0,-175 70,-147 118,-99 126,-40 106,14! 88,-50 50,-110 0,-125 -50,-110 -88,-50";

    /// <summary>What lies above belongs to the crown.</summary>
    const float Crowned = -114;

    static readonly ConcurrentDictionary<string, Lazy<Haircut>> _known = [];

    public SKPath Cap { get; }
    public SKPath? Mass { get; }
    public HairLock[] Front { get; }
    public HairLock[] Back { get; }

    /// <summary>What surely lies behind each lock of the back, however they swing.</summary>
    public SKPath[] Behind { get; }

    /// <summary>The cap with the fringe.</summary>
    public SKPath Scalp { get; }

    /// <summary>All that lies on the head, and so over the face.</summary>
    public SKPath OverFace { get; }

    /// <summary>All but what hangs behind.</summary>
    public SKPath Crown { get; }

    /// <summary>What surely lies within that, however its locks swing.</summary>
    public SKPath Within { get; }

    /// <summary>Where light from behind falls on the right edge of all hair, from broad to narrow. Every lock shows its share.</summary>
    public SKPath?[] Lit { get; }

    public static Haircut Of(HairLook look, params float[] lit) =>
        _known.GetOrAdd($"{look.Shine} {string.Join(' ', lit)} {string.Join('\n', look.Parts)}", _ => new(() => new(look, lit))).Value;

    Haircut(HairLook look, float[] lit)
    {
        Cap = Curve.Closed(look.Of(HairLayer.Cap).FirstOrDefault()?.Line ?? RoundCap);
        Front = [.. new[] { HairLayer.Side, HairLayer.Fringe, HairLayer.Top }.SelectMany(look.Of).Select(p => new HairLock(p, look.Shine))];
        Cap = Rounded(Cap, Front.Where(l => l.Part is { Layer: HairLayer.Fringe, Width: > 34, End: not LockEnd.Curl }).Select(l => l.Outline));
        Back = [.. look.Of(HairLayer.Back).Select(p => new HairLock(p, look.Shine))];
        Behind = [.. Back.Select((_, i) => Core(Together(new SKPath(), Back.Take(i).Select(l => l.Outline))))];
        Mass = look.Of(HairLayer.Mass).FirstOrDefault() is { } mass ? Curve.Closed(mass.Line) : null;
        var lying = Front.Where(l => l.Part is { Layer: not HairLayer.Top, End: not LockEnd.Spike }).ToArray();
        Scalp = Together(Cap, lying.Where(l => l.Part.Layer == HairLayer.Fringe).Select(l => l.Outline));
        OverFace = Together(Scalp, lying.Select(l => l.Outline));
        Crown = Together(OverFace, Front.Except(lying).Select(l => l.Outline));
        Within = Core(Crown);
        using var whole = Closed(Together(Crown, Back.Select(l => l.Outline).Append(Mass).OfType<SKPath>()));
        Lit = Array.ConvertAll(lit, width =>
        {
            using var hole = whole.Moved(-width, width * .45f);
            return whole.Op(hole, SKPathOp.Difference);
        });
    }

    /// <summary>The crown in one bow over all the locks that grow from it, so that no root stands out of the outline.</summary>
    static SKPath Rounded(SKPath cap, IEnumerable<SKPath> locks)
    {
        SKPoint[] points = [.. locks.Append(cap).SelectMany(Dots).Where(p => p.Y < Crowned).OrderBy(p => p.X)];
        var bow = new List<SKPoint>();
        foreach (var p in points)
        {
            while (bow.Count > 1 && Turns(bow[^2], bow[^1], p) <= 0) bow.RemoveAt(bow.Count - 1);
            bow.Add(p);
        }
        // a little higher, or a corner that the bow rounds off would stand out of it
        using var round = Curve.Arch([.. bow.Where((p, i) => i == 0 || i == bow.Count - 1 || i % 3 == 0)
            .Select((p, i) => p + new SKPoint(0, i == 0 || p == bow[^1] ? 0 : -1.6f))]);
        return cap.Op(round, SKPathOp.Union) ?? cap;

        static float Turns(SKPoint a, SKPoint b, SKPoint c) => (b.X - a.X) * (c.Y - a.Y) - (b.Y - a.Y) * (c.X - a.X);
    }

    /// <summary>Without its outermost rim.</summary>
    static SKPath Core(SKPath path)
    {
        const float swing = 7;
        foreach (var aside in new[] { -swing, swing })
        {
            using var moved = path.Moved(aside, 0);
            path = path.Op(moved, SKPathOp.Intersect) ?? path;
        }
        return path;
    }

    /// <summary>Without the narrow gaps between locks, where light on an edge would be a scrap.</summary>
    static SKPath Closed(SKPath hair)
    {
        const float narrow = 9;
        using var left = hair.Moved(-narrow, 0);
        using var right = hair.Moved(narrow, 0);
        using var between = left.Op(right, SKPathOp.Intersect);
        return hair.Op(between, SKPathOp.Union) ?? hair;
    }

    static IEnumerable<SKPoint> Dots(SKPath path)
    {
        using var measure = new SKPathMeasure(path);
        for (var at = 0f; at < measure.Length; at += 5) yield return measure.GetPosition(at);
    }

    static SKPath Together(SKPath first, IEnumerable<SKPath> others) => others.Prepend(first).United();
}
