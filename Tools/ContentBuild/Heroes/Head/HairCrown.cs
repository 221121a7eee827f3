namespace Pelso.ContentBuild.Heroes;

/// <summary>The top of smooth hair: broad strands begin side by side at a short parting, follow the skull, and run on into the locks of the fringe.</summary>
/// <param name="tone">the colours of a lock, darker on the side without lamp</param>
/// <param name="tie">the middle of what holds a tail</param>
sealed class HairCrown(Haircut cut, Func<HairLock, Shades> tone, SKPoint? tie)
{
    /// <summary>Seen from the front the skull is round about the place between the eyes: so far from there the crown goes over into the fringe.</summary>
    const float Low = 118, High = 133;

    /// <summary>At the temples it lies so much further out, or it would cut off the light that goes round the head.</summary>
    const float Temples = 1.25f;

    /// <summary>Half of a skull's width with its hair, and a little more.</summary>
    const float Wide = 165;

    /// <summary>The strands in which a shade begins: how wide they are, and how far from the parting each has its point, as angles on the skull.</summary>
    static readonly (float Wide, float Start)[] _strands = [(.42f, .2f), (.6f, .42f), (.5f, .3f)];

    /// <summary>Where a strand of the crown runs into the edge of a lock.</summary>
    /// <param name="Edge">how that goes on</param>
    /// <param name="Right">the colours beyond</param>
    readonly record struct Seam(SKPoint At, SKPoint[] Edge, Shades Lock, Shades Right, bool IsDark);

    readonly HairLock[] _locks = [.. cut.Front.Where(static l => l.Part is { Layer: HairLayer.Fringe, Width: > 30 })];

    /// <summary>Whether the crown begins to cover what lies at a place.</summary>
    public static bool Covers(SKPoint place) => new SKPoint(place.X / Temples, place.Y).Length > Low;

    /// <summary>How far along a lock it does so, at a place across.</summary>
    public static float End(Ribbon band, float u) => Enumerable.Range(1, 50).Select(static i => i * .02f).FirstOrDefault(t => !Covers(band.Point(t, u)));

    public void Draw(SKCanvas c, Action volume)
    {
        var parting = Parting;
        Seam[] seams = [.. Seams().OrderBy(static s => s.At.X)];
        var first = tone(_locks.MinBy(static l => l.Band.Point(.5f, 0).X)!);
        c.SaveLayer();
        c.Inside(cut.Scalp, () =>
        {
            c.Fill(cut.Scalp, first.Base);
            var left = first.Base;
            foreach (var seam in seams.Where(s => s.Right.Base != left))
            {
                Beyond(c, parting.Back, seam);
                left = seam.Right.Base;
            }
            Sweep(c, parting, seams, first);
            if (parting.Back == parting.Front) Drawn(c, parting, first);
        });
        volume();
        using var falling = SKShader.CreateRadialGradient(default, High, [SKColors.Transparent, SKColors.White], [Low / High, 1], SKShaderTileMode.Clamp,
            SKMatrix.CreateScale(Temples, 1));
        using var mask = new SKPaint { Shader = falling, BlendMode = SKBlendMode.DstIn };
        c.DrawPaint(mask);
        c.Restore();
        c.Inside(cut.Scalp, () =>
        {
            foreach (var seam in seams) Strand(c, Way(parting, seam.At), seam);
        });
    }

    /// <summary>From the back of the crown to the front. A tail on the crown gathers all strands at one place.</summary>
    (SKPoint Back, SKPoint Front) Parting
    {
        get
        {
            if (tie is { } held && held.Y < -High) return (held, held);
            var x = _locks.Average(static l => l.Band.Beside(0, 0).X);
            var top = Enumerable.Range(100, 120).Last(y => cut.Scalp.Contains(x, -y));
            return (new(x, 4 - top), new(x - 3, 4 - top + (top - Low) * .5f));
        }
    }

    IEnumerable<Seam> Seams()
    {
        for (var i = 0; i < _locks.Length; i++)
            foreach (var side in new[] { -1, 1 })
            {
                var band = _locks[i].Band;
                var t = Enumerable.Range(6, 70).Select(static n => n / 100f).FirstOrDefault(t => band.Point(t, side).Length < Low - 5);
                var at = band.Point(t, side);
                if (t == 0 || _locks[(i + 1)..].Any(l => l.Outline.Contains(at.X, at.Y))) continue;
                var right = _locks.LastOrDefault(l => l.Outline.Contains(at.X + 5, at.Y + .04f * at.X)) ?? _locks[i];
                SKPoint[] edge = [.. new[] { .07f, .14f, .21f }.Select(further => band.Point(t + further, side))
                    .TakeWhile(p => !_locks[(i + 1)..].Any(l => l.Outline.Contains(p.X, p.Y)))];
                yield return new(at, edge, tone(_locks[i]), tone(right), side == band.DarkEdge);
            }
    }

    /// <summary>The way over the skull: the further aside it leads, the further back it begins.</summary>
    /// <param name="bow">how far it bends out, as a share of the way aside</param>
    static SKPoint[] Way((SKPoint Back, SKPoint Front) parting, SKPoint to, float bow = .2f)
    {
        var from = Curve.Mix(parting.Front, parting.Back, MathF.Min(1, MathF.Abs(to.X - parting.Front.X) / 70));
        var middle = Curve.Mix(from, to, .5f);
        return [from, middle + middle.Unit().Times(bow * MathF.Abs(to.X - from.X)), to];
    }

    /// <summary>
    /// Right of a seam the hair has the colour of the lock there. It begins in pointed strands that fall from the parting.
    /// </summary>
    static void Beyond(SKCanvas c, SKPoint from, Seam seam)
    {
        var fall = MathF.Acos(Math.Clamp(seam.At.Y / from.Y, 0, .99f));
        var first = MathF.Asin(Math.Clamp((seam.At.X - from.X * MathF.Cos(fall)) / (Wide * MathF.Sin(fall)), -1, 1));
        var round = first;
        for (var i = 0; round < MathF.PI / 2; i++)
        {
            var (wide, start) = _strands[i % _strands.Length];
            using var strand = Pointed(from, round, wide, start);
            c.Fill(strand, seam.Right.Base);
            round += wide;
        }
    }

    /// <summary>What falls over the skull from a point on, between two lines that part at its top.</summary>
    /// <param name="round">where it lies round the skull, as an angle from its front</param>
    static SKPath Pointed(SKPoint top, float round, float wide, float from)
    {
        const int steps = 24;
        const float end = 1.5f, closed = .5f;
        var (left, right) = (new SKPoint[steps + 1], new SKPoint[steps + 1]);
        for (var i = 0; i <= steps; i++)
        {
            var fall = from + (end - from) * i / steps;
            var half = wide / 2 * MathF.Pow(MathF.Min(1, (fall - from) / closed), 1.3f);
            (left[i], right[i]) = (On(fall, round + wide / 2 - half), On(fall, round + wide / 2 + half + .01f));
        }
        using var builder = new SKPathBuilder();
        builder.AddPoly([.. left, .. right.Reverse()], true);
        return builder.Detach();

        SKPoint On(float fall, float round) => new(top.X * MathF.Cos(fall) + Wide * MathF.Sin(fall) * MathF.Sin(round), top.Y * MathF.Cos(fall));
    }

    /// <summary>Broad calm shades lie between the seams, pointed at both ends, none as long as the next.</summary>
    static void Sweep(SKCanvas c, (SKPoint, SKPoint) parting, Seam[] seams, Shades first)
    {
        foreach (var (angle, wide, end) in new[] { (-1.44f, 2.4f, .86f), (-1.26f, 1.4f, .96f), (-1.12f, 3.4f, .92f), (-.96f, 1.4f, .8f), (-.8f, 5.2f, .98f),
            (-.64f, 1.6f, .94f), (-.5f, 3, .86f), (-.36f, 1.4f, .94f), (.36f, 1.4f, .94f), (.5f, 3, .86f), (.66f, 1.6f, .94f), (.8f, 4.6f, .96f) })
        {
            var to = SKMatrix.CreateRotation(angle).MapPoint(0, -Low - 6);
            if (seams.Any(s => SKPoint.Distance(s.At, to) < 20)) continue;
            var tone = seams.LastOrDefault(s => s.At.X < to.X) is { Right: { } right } ? right : first;
            using var strand = new Ribbon(Way(parting, to), t => wide * MathF.Max(0, MathF.Sin((t - .1f) / (end - .1f) * MathF.PI))).Outline;
            c.Fill(strand, tone.Base.Mix(tone.Shade, .6f));
        }
    }

    /// <summary>What is drawn back to a tail lies in long strands over the whole skull, dark ones beside light ones.</summary>
    static void Drawn(SKCanvas c, (SKPoint, SKPoint) held, Shades tone)
    {
        foreach (var (angle, bow, wide, isLight) in new[]
        {
            (-1.5f, .44f, 2.6f, false), (-1.44f, .4f, 4, true), (-1.36f, .35f, 3.4f, false), (-1.26f, .3f, 1.4f, false), (-1.18f, .27f, 3, true),
        })
        {
            using var strand = new Ribbon(Way(held, SKMatrix.CreateRotation(angle).MapPoint(0, -Low - 14), bow),
                t => wide * MathF.Max(0, MathF.Sin((t - .06f) / .9f * MathF.PI))).Outline;
            c.Fill(strand, isLight ? tone.Base.Mix(tone.Light, .3f) : tone.Base.Mix(tone.Shade, .7f));
        }
    }

    /// <summary>What parts two locks runs up the crown nearly to the parting, with its shade beside it.</summary>
    void Strand(SKCanvas c, SKPoint[] way, Seam seam)
    {
        // a tie holds them all
        var from = tie == null ? .06f + .16f * MathF.Abs(MathF.Sin(seam.At.X * .37f)) : 0;
        if (seam.Edge.Length > 1) way = [.. Joined(way[0], seam.Edge), .. seam.Edge];
        using var shade = new Ribbon(way, t => (seam.IsDark ? 4.4f : 2.8f) * Swell(t)).Outline;
        c.Fill(shade, seam.Lock.Base.Mix(seam.Lock.Shade, .8f));
        using var line = new Ribbon(way, t => .8f * Swell(t)).Outline;
        c.Fill(line, seam.Lock.Shade.Mix(seam.Lock.Line, .35f));

        float Swell(float t) => MathF.Pow(MathF.Max(0, MathF.Sin(MathF.PI * MathF.Max(0, t - from) / (1 - from))), tie == null ? 1 : .6f);
    }

    /// <summary>The way from the parting into the edge of a lock, without a kink.</summary>
    static IEnumerable<SKPoint> Joined(SKPoint from, SKPoint[] edge)
    {
        const int steps = 6;
        var to = edge[0];
        var reach = SKPoint.Distance(from, to) * .4f;
        var (leave, arrive) = (Curve.Mix(from, to, .3f) + to.Unit().Times(reach * .4f), to - (edge[1] - to).Unit().Times(reach));
        return Enumerable.Range(0, steps).Select(i =>
        {
            var (t, u) = ((float)i / steps, 1 - (float)i / steps);
            return from.Times(u * u * u) + leave.Times(3 * t * u * u) + arrive.Times(3 * t * t * u) + to.Times(t * t * t);
        });
    }
}
