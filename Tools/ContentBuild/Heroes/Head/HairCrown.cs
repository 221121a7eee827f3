namespace Pelso.ContentBuild.Heroes;

/// <summary>The top of smooth hair: its strands part at one whorl, follow the skull, and run on into the locks of the fringe.</summary>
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
        var whorl = Whorl;
        Seam[] seams = [.. Seams().OrderBy(static s => s.At.X)];
        var first = tone(_locks.MinBy(static l => l.Band.Point(.5f, 0).X)!);
        c.SaveLayer();
        c.Inside(cut.Scalp, () =>
        {
            c.Fill(cut.Scalp, first.Base);
            foreach (var seam in seams) Beyond(c, whorl, seam, first.Base);
            Fan(c, whorl, seams, first);
            foreach (var seam in seams) Strand(c, whorl, seam);
        });
        volume();
        using var falling = SKShader.CreateRadialGradient(default, High, [SKColors.Transparent, SKColors.White], [Low / High, 1], SKShaderTileMode.Clamp);
        using var mask = new SKPaint { Shader = falling, BlendMode = SKBlendMode.DstIn };
        c.DrawPaint(mask);
        c.Restore();
    }

    /// <summary>A tail on the crown gathers them all.</summary>
    SKPoint Whorl
    {
        get
        {
            if (tie is { } held && held.Y < -High) return held;
            var x = _locks.Average(static l => l.Band.Beside(0, 0).X);
            var top = Enumerable.Range(100, 120).Last(y => cut.Scalp.Contains(x, -y));
            return new(x, 7 - top);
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

    /// <summary>The way from the whorl over the skull.</summary>
    static SKPoint[] Way(SKPoint whorl, SKPoint to)
    {
        var middle = Curve.Mix(whorl, to, .5f);
        return [whorl, middle + middle.Unit().Times(.2f * MathF.Abs(to.X - whorl.X)), to];
    }

    /// <summary>Right of a strand the hair takes on the colour of the lock there, the more the further it is from the whorl.</summary>
    static void Beyond(SKCanvas c, SKPoint whorl, Seam seam, SKColor first)
    {
        using var builder = new SKPathBuilder();
        var band = new Ribbon(Way(whorl, seam.At), static _ => 0);
        var way = Enumerable.Range(0, 31).Select(i => band.Point(i / 30f, 0));
        builder.AddPoly([new(whorl.X, -300), .. way, new(seam.At.X, 0), new(300, 0), new(300, -300)], true);
        using var beyond = builder.Detach();
        using var shader = SKShader.CreateRadialGradient(whorl, 70, [first, seam.Right.Base], [.15f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { IsAntialias = true, Shader = shader };
        c.DrawPath(beyond, paint);
    }

    /// <summary>Finer strands between the seams, none as long as the next.</summary>
    static void Fan(SKCanvas c, SKPoint whorl, Seam[] seams, Shades first)
    {
        for (var i = -4; i <= 4; i++)
        {
            var uneven = MathF.Abs(MathF.Sin(i * 2.3f + .6f));
            var to = SKMatrix.CreateRotation(i * .31f).MapPoint(whorl.X * .3f, -High);
            if (seams.Any(s => SKPoint.Distance(s.At, to) < 20)) continue;
            var tone = seams.LastOrDefault(s => s.At.X < to.X) is { Right: { } right } ? right : first;
            var (from, end) = (.12f + .2f * uneven, .8f + .2f * uneven);
            using var strand = new Ribbon(Way(whorl, to), t => 2.4f * MathF.Max(0, MathF.Sin((t - from) / (end - from) * MathF.PI))).Outline;
            c.Fill(strand, tone.Shade.Thin(.7f));
        }
    }

    static void Strand(SKCanvas c, SKPoint whorl, Seam seam)
    {
        var way = Way(whorl, seam.At);
        if (seam.IsDark)
        {
            using var shade = new Ribbon(way, static t => 6 * MathF.Pow(t, 1.5f)).Outline;
            c.Fill(shade, seam.Lock.Shade.Thin(.8f));
        }
        using var line = new Ribbon(way, static t => 1.3f * MathF.Pow(t, .8f)).Outline;
        c.Fill(line, seam.Lock.Shade.Mix(seam.Lock.Line, .45f));
    }
}
