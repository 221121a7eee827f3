namespace Pelso.ContentBuild.Heroes;

/// <summary>What lids add to an open eye, around its middle with x towards the ear: their shadow, both lines of lashes, and the fold above.</summary>
sealed class Lashes(EyeLook eyes, Shades skin)
{
    const int Steps = 24;

    readonly EyeShape _lids = new(eyes, eyes.Lids);
    readonly SKColor _color = eyes.Ink;

    /// <summary>A lid stands out from the eye: its shadow has an edge.</summary>
    public void Shadow(SKCanvas c)
    {
        var lid = _lids.Lid;
        foreach (var (deep, thin) in new[] { (5.5f, .24f), (9, .26f) })
        {
            SKPoint[] low = [.. Along(lid, 0, 1).Select((p, i) => new SKPoint(p.X, p.Y + deep * MathF.Sin(MathF.PI * (.12f + .7f * i / Steps))))];
            using var band = Ring([new(lid[0].X - 6, -40), new(lid[4].X + 6, -40), .. low.Reverse()]);
            c.Fill(band, new SKColor(0x3C, 0x24, 0x70).Fade(thin));
        }
    }

    /// <summary>Thin at the nose, heavy outside, and run out in a wing; above it the fold of the lid.</summary>
    public void Upper(SKCanvas c)
    {
        var (lid, warm) = (_lids.Lid, skin.Line.Mix(new SKColor(0x8A, 0x2A, 0x3A), .5f));
        var ends = _color.Mix(warm, .5f);
        // under a heavy lid the line is most of what is seen
        var (thick, wing) = ((eyes.Kind == EyeKind.Sleepy ? 10.5f : 8.2f) * eyes.Lash, Wing);
        Fold(c, lid, thick);
        SKPoint[] under = [.. Along(lid, 0, 1)], above = [.. under.Select((p, i) => p + Outwards(lid, p.X).Times(thick * Weight((float)i / Steps) * Inner(i)))];
        var hook = new SKPoint(lid[4].X - 3.5f, lid[4].Y + 5.5f * eyes.Lash);
        var tip = lid[4] + wing;
        SKPoint upper = Curve.Mix(above[^1], tip, .55f) + new SKPoint(0, 1.2f), lower = Curve.Mix(hook, tip, .35f) + new SKPoint(0, -.8f);
        // it lies over the edge of the eye, or a pale gap would show
        using var line = Ring([.. above, upper, tip, lower, hook, .. under.Select((p, i) => p - Outwards(lid, p.X).Times(1.3f * Inner(i))).Reverse()]);
        c.Fill(line, new SKPoint(lid[0].X, 0), new SKPoint(tip.X, 0), warm, _color.Mix(warm, .2f), _color, _color, _color, ends);
        foreach (var (from, x, y) in Single)
        {
            var (before, root) = (EyeShape.At(lid, from - 7) - 1, EyeShape.At(lid, from));
            using var lash = Ribbon.Stroke($"{from - 7},{before} {from + x * .55f},{root - 3 + y * .35f} {from + x},{root + y}", 5.2f, .3f, .02f);
            c.Fill(lash, new SKPoint(from, root), new SKPoint(from + x, root + y), _color, ends);
        }
    }

    /// <summary>Beside the nose the lid of a round eye is so steep that its line would run down like a tear.</summary>
    float Inner(int step) => eyes.Kind == EyeKind.Round ? Math.Clamp(step / 4f, .1f, 1) : 1;

    /// <summary>How heavy the line is on its way outwards.</summary>
    static float Weight(float t) => .16f + .84f * MathF.Pow(MathF.Sin(MathF.Min(1, t / .80f) * MathF.PI / 2), 1.5f) - .28f * MathF.Max(0, (t - .80f) / .2f)
        + .10f * MathF.Sin(MathF.PI * MathF.Max(0, t - .4f) / .6f);

    /// <summary>Over a heavy lid the skin between fold and lash lies in shade.</summary>
    void Fold(SKCanvas c, SKPoint[] lid, float thick)
    {
        var isHeavy = eyes.Lids < .86f || eyes.Kind == EyeKind.Sleepy;
        var (high, from) = (thick * .8f + (isHeavy ? 6.5f : 4.5f), isHeavy ? .08f : .30f);
        SKPoint[] fold = [.. Along(lid, from, .97f).Select((p, i) => p + Outwards(lid, p.X).Times(high * (.72f + .28f * MathF.Sin(MathF.PI * i / Steps))
            * (isHeavy ? MathF.Sqrt(MathF.Min(1, 5f * i / Steps)) : 1)))];
        if (isHeavy)
        {
            using var bulge = Ring([.. fold, .. Along(lid, from, .97f).Reverse()]);
            c.Fill(bulge, skin.Shade.Thin(.55f));
        }
        using var crease = new Ribbon([.. fold.Where((_, i) => i % 4 == 0)], t => 1.05f * MathF.Sin(MathF.PI * MathF.Min(1, .08f + t * .9f))).Outline;
        c.Fill(crease, skin.Line.Thin(.7f));
    }

    static IEnumerable<SKPoint> Along(SKPoint[] lid, float from, float to) => Enumerable.Range(0, Steps + 1).Select(i =>
    {
        var x = lid[0].X + (lid[4].X - lid[0].X) * (from + (to - from) * i / Steps);
        return new SKPoint(x, EyeShape.At(lid, x));
    });

    static SKPoint Outwards(SKPoint[] lid, float x)
    {
        var slope = Math.Clamp((EyeShape.At(lid, x + 1.5f) - EyeShape.At(lid, x - 1.5f)) / 3, -1, 1);
        return new SKPoint(slope, -1).Unit();
    }

    static SKPath Ring(SKPoint[] points)
    {
        using var builder = new SKPathBuilder();
        builder.AddPoly(points, true);
        return builder.Detach();
    }

    /// <summary>Where the line of the upper lid runs out, from its corner.</summary>
    public SKPoint Wing => eyes.Wing switch
    {
        WingKind.Flick => new(9, -8),
        WingKind.Long => new(10, -5),
        WingKind.Low => new(9.5f, 4.5f),
        WingKind.Fan => new(9, -3),
        _ => new(4.5f, .5f),
    };

    /// <summary>Single lashes that stand off, by their root and where they end.</summary>
    (float From, float X, float Y)[] Single => eyes.Wing switch
    {
        WingKind.Fan => [(20, 14, -13), (12, 12, -15)],
        WingKind.Flick => [(17, 14, -12)],
        WingKind.Low => [(19, 15, -3)],
        WingKind.Long => [(19, 16, -11)],
        _ => [],
    };

    /// <summary>Strong only at the outer corner, and broken in the middle unless the eye is round.</summary>
    public void Lower(SKCanvas c)
    {
        var (l, isLong) = (_lids.Low, eyes.Lash >= .9f);
        if (eyes.Kind == EyeKind.Round)
        {
            using var whole = new Ribbon([.. Along(l, .02f, .99f).Where((_, i) => i % 3 == 0).Select(static p => p + new SKPoint(0, .6f))],
                Ribbon.Widths(.4f, .75f, .6f, .75f, 1.4f, .4f)).Outline;
            c.Fill(whole, new SKPoint(l[0].X, 0), new SKPoint(l[4].X, 0), skin.Line.Thin(.85f), skin.Line.Thin(.7f), _color.Mix(skin.Line, .3f));
            return;
        }
        using var line = Ribbon.Stroke(
            $"{l[4].X + 1.5f},{l[4].Y + .6f} {l[3].X + 2},{EyeShape.At(l, l[3].X + 2) + .8f} {l[2].X + 7},{EyeShape.At(l, l[2].X + 7) + .8f}",
            isLong ? 2.2f : 1.8f, .3f, .02f);
        c.Fill(line, _color.Mix(skin.Line, .6f));
        using var rim = Ribbon.Stroke(
            $"{l[2].X - 3},{l[2].Y + .8f} {l[1].X + 2},{EyeShape.At(l, l[1].X + 2) + .9f} {l[0].X + 3},{EyeShape.At(l, l[0].X + 3) + .9f}", 1.5f, .4f, .05f);
        c.Fill(rim, skin.Line.Thin(.5f));
        if (!isLong || eyes.Kind == EyeKind.Cat) return;
        using var lash = Ribbon.Stroke($"{l[3].X},{l[3].Y} {l[3].X + 4},{l[3].Y + 3} {l[3].X + 8},{l[3].Y + 4}", 2.2f, .25f, .02f);
        c.Fill(lash, _color.Mix(skin.Line, .3f));
    }
}
