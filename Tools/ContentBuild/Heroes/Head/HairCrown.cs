namespace Pelso.ContentBuild.Heroes;

/// <summary>The top of smooth hair: broad strands begin side by side at a short parting, follow the skull, and run on into the locks of the fringe.</summary>
/// <param name="tone">the colours of a lock, darker on the side without lamp</param>
/// <param name="tie">the middle of what holds a tail</param>
sealed class HairCrown(Haircut cut, Func<HairLock, Shades> tone, SKPoint? tie)
{
    /// <summary>Seen from the front the skull is round about the place between the eyes: so far from there the crown goes over into the fringe.</summary>
    const float Low = 118, High = 133;

    /// <summary>Where a strand of the crown runs into the edge of a lock.</summary>
    /// <param name="Right">the colours beyond</param>
    readonly record struct Seam(SKPoint At, Shades Lock, Shades Right, bool IsDark);

    readonly HairLock[] _locks = [.. cut.Front.Where(static l => l.Part is { Layer: HairLayer.Fringe, Width: > 30 })];

    public void Draw(SKCanvas c, Action volume)
    {
        var parting = Parting;
        Seam[] seams = [.. Seams().OrderBy(static s => s.At.X)];
        var first = tone(_locks.MinBy(static l => l.Band.Point(.5f, 0).X)!);
        c.SaveLayer();
        c.Inside(cut.Scalp, () =>
        {
            c.Fill(cut.Scalp, first.Base);
            foreach (var seam in seams) Beyond(c, Way(parting, seam.At), seam, first.Base);
            Sweep(c, parting, seams, first);
            foreach (var seam in seams) Strand(c, Way(parting, seam.At), seam);
        });
        volume();
        using var falling = SKShader.CreateRadialGradient(default, High, [SKColors.Transparent, SKColors.White], [Low / High, 1], SKShaderTileMode.Clamp);
        using var mask = new SKPaint { Shader = falling, BlendMode = SKBlendMode.DstIn };
        c.DrawPaint(mask);
        c.Restore();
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
                yield return new(at, tone(_locks[i]), tone(right), side == band.DarkEdge);
            }
    }

    /// <summary>The way over the skull: the further aside it leads, the further back it begins.</summary>
    static SKPoint[] Way((SKPoint Back, SKPoint Front) parting, SKPoint to)
    {
        var from = Curve.Mix(parting.Front, parting.Back, MathF.Min(1, MathF.Abs(to.X - parting.Front.X) / 70));
        var middle = Curve.Mix(from, to, .5f);
        return [from, middle + middle.Unit().Times(.2f * MathF.Abs(to.X - from.X)), to];
    }

    /// <summary>Right of a strand the hair takes on the colour of the lock there, the more the further it is from the parting.</summary>
    static void Beyond(SKCanvas c, SKPoint[] strand, Seam seam, SKColor first)
    {
        using var builder = new SKPathBuilder();
        var (band, from) = (new Ribbon(strand, static _ => 0), strand[0]);
        var way = Enumerable.Range(0, 31).Select(i => band.Point(i / 30f, 0));
        builder.AddPoly([new(from.X, -300), .. way, new(seam.At.X, 0), new(300, 0), new(300, -300)], true);
        using var beyond = builder.Detach();
        using var shader = SKShader.CreateRadialGradient(from, 70, [first, seam.Right.Base], [.15f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { IsAntialias = true, Shader = shader };
        c.DrawPath(beyond, paint);
    }

    /// <summary>Calm shades between the seams, pointed at both ends, none as long as the next.</summary>
    static void Sweep(SKCanvas c, (SKPoint, SKPoint) parting, Seam[] seams, Shades first)
    {
        for (var i = -5; i <= 5; i++)
        {
            var uneven = MathF.Abs(MathF.Sin(i * 2.3f + .6f));
            var to = SKMatrix.CreateRotation(i * .24f).MapPoint(0, -Low);
            var way = Way(parting, to);
            // in front they would be dots
            if (SKPoint.Distance(way[0], to) < 44 || seams.Any(s => SKPoint.Distance(s.At, to) < 13)) continue;
            var tone = seams.LastOrDefault(s => s.At.X < to.X) is { Right: { } right } ? right : first;
            var (from, end) = (.12f + .2f * uneven, .9f + .1f * uneven);
            using var strand = new Ribbon(way, t => (2 + 1.6f * uneven) * MathF.Max(0, MathF.Sin((t - from) / (end - from) * MathF.PI))).Outline;
            c.Fill(strand, tone.Shade.Thin(.75f));
        }
    }

    /// <summary>The shade between two locks runs up the crown in a point, and none reaches the parting.</summary>
    static void Strand(SKCanvas c, SKPoint[] way, Seam seam)
    {
        var from = .2f + .3f * MathF.Abs(MathF.Sin(seam.At.X * .37f));
        using var shade = new Ribbon(way, t => (seam.IsDark ? 7 : 3.5f) * MathF.Pow(MathF.Max(0, t - from) / (1 - from), 1.2f)).Outline;
        c.Fill(shade, seam.Lock.Shade.Thin(.9f));
        using var line = new Ribbon(way, t => 1.3f * MathF.Max(0, t - from) / (1 - from)).Outline;
        c.Fill(line, seam.Lock.Shade.Mix(seam.Lock.Line, .45f));
    }
}
