namespace Pelso.ContentBuild.Heroes;

/// <summary>The strokes that make a lock of hair, in colours that run down the whole head.</summary>
sealed class HairStrokes(Shades tone, SKColor[] run, float top, float bottom)
{
    public const float Outline = 1.3f, Silhouette = 2.8f;

    /// <param name="start">how far along the edge begins to show</param>
    /// <param name="isParted">its middle stays free for what parts it</param>
    public void Strand(SKCanvas c, Ribbon band, float start, float line, bool isParted = false)
    {
        Plain(c, band, start, line);
        Shade(c, band, isParted);
    }

    void Plain(SKCanvas c, Ribbon band, float start, float line)
    {
        using var halo = band.Halo(start, line, full: start > .2f ? .6f : .25f);
        c.Fill(halo, tone.Line.Mix(tone.Shade, .25f));
        using var shape = band.Outline;
        c.Down(shape, top, bottom, run);
    }

    /// <summary>A lock of the fringe is one clump: a lit side and a shaded one, with a single border that runs from the parting to the tip.</summary>
    public void Clump(SKCanvas c, Ribbon band, float start)
    {
        const float from = .06f;
        Plain(c, band, start, Outline);
        var dark = band.DarkEdge;
        using (var side = band.Slice(from, 1, _ => dark, t => dark * (1 - .98f * Far((t - from) / (1 - from))))) c.Fill(side, tone.Shade.Thin(.9f));
        using var strand = Sliver(band, .5f, .96f, -dark * .3f, .1f);
        c.Fill(strand, tone.Shade.Thin(.8f));

        static float Far(float t) => t * t * (3 - 2 * t) * .55f + t * .45f;
    }

    /// <summary>
    /// One clear shade on the side that turns away from the lamp. It begins below the root, and its edge runs out in points that follow the hair.
    /// </summary>
    void Shade(SKCanvas c, Ribbon band, bool isParted)
    {
        var (dark, color) = (band.DarkEdge, tone.Shade.Thin(.86f));
        using (var plane = band.Slice(.10f, 1, _ => dark, t => dark * (1 - .74f * MathF.Pow(MathF.Sin(MathF.Min(1, (t - .10f) / .66f) * MathF.PI / 2), 1.5f))))
            c.Fill(plane, color);
        if (!isParted)
        {
            using var strand = Sliver(band, .34f, .92f, dark * .14f, .22f);
            c.Fill(strand, color);
        }
        using var edge = band.Slice(.30f, 1, _ => dark, t => dark * (1 - .26f * MathF.Sin(MathF.Min(1, (t - .30f) / .5f) * MathF.PI / 2)));
        c.Fill(edge, tone.Shade.Mix(tone.Line, .34f).Thin(.7f));
    }

    /// <summary>A stroke that runs with the hair and is pointed at both ends.</summary>
    static SKPath Sliver(Ribbon band, float from, float to, float u, float wide)
    {
        return band.Slice(from, to, t => u - wide / 2 * Swell(t), t => u + wide / 2 * Swell(t));

        float Swell(float t) => MathF.Pow(MathF.Max(0, MathF.Sin((t - from) / (to - from) * MathF.PI)), 1.3f);
    }

    /// <summary>On a curl light and shade follow its outline.</summary>
    public void Curl(SKCanvas c, HairLock one)
    {
        var (band, width) = (one.Band, one.Part.Width);
        var whole = one.Outline;
        c.Rim(whole, tone.Line.Mix(tone.Shade, .15f), one.Part.Layer == HairLayer.Side ? Silhouette : Outline);
        c.Down(whole, top, bottom, run);
        c.Crescent(whole, new(-width * .24f, -width * .21f), tone.Shade.Thin(.86f));
        c.Crescent(whole, new(-width * .06f, -width * .06f), tone.Shade.Mix(tone.Line, .34f).Thin(.6f));
        c.Inside(whole, () =>
        {
            foreach (var (from, to, u, wide) in new[] { (.2f, .9f, .2f, .2f), (.34f, 1, -.34f, .1f) })
            {
                using var strand = Sliver(band, from, to, u * band.DarkEdge, wide);
                c.Fill(strand, tone.Shade.Mix(tone.Line, .35f).Thin(.75f));
            }
        });
    }

    /// <summary>Hair that was cut straight: one plane with an edge only where it ends, and strands that rise from there.</summary>
    public void Sheet(SKCanvas c, HairLock one)
    {
        var (band, isFringe) = (one.Band, one.Part.Layer == HairLayer.Fringe);
        c.Save();
        var (from, side) = isFringe ? (.76f, .985f) : (.3f, 1.3f);
        using (var edge = band.Slice(from, 1.02f, _ => -side, _ => side)) c.ClipPath(edge, SKClipOperation.Intersect, true);
        c.Line(one.Outline, tone.Line, Outline * 2);
        c.Restore();
        c.Down(one.Outline, top, bottom, run);
        c.Inside(one.Outline, () =>
        {
            // each lock is a little round: dark where the next one begins
            var dark = band.DarkEdge;
            using (var side = band.Slice(.44f, 1.02f, _ => dark * 1.3f, t => dark * (1 - .62f * MathF.Pow((t - .44f) / .58f, .7f))))
                c.Fill(side, tone.Shade.Mix(tone.Line, .2f));
            if (!isFringe)
            {
                // light along its front, or dark hair would be lost before what hangs behind it
                using var front = band.Slice(.34f, 1.02f, _ => -dark * 1.3f, t => -dark * (1 - .2f * MathF.Min(1, (t - .34f) * 4)));
                c.Fill(front, tone.Base.Mix(tone.Light, .5f));
            }
            var count = (int)(one.Part.Width / 22);
            for (var i = 1; i < count; i++)
            {
                var (u, uneven) = (-1 + 2f * (i + .3f * MathF.Sin(i * 5)) / count, MathF.Abs(MathF.Sin(i * 2.3f)));
                var root = .90f - .5f * uneven;
                using var strand = band.Slice(root, 1, _ => u, t => u + .10f * uneven * MathF.Max(0, t - root));
                c.Fill(strand, tone.Shade.Mix(tone.Line, .35f).Thin(.75f));
            }
        });
    }

    /// <summary>A shade comes from below the next lock, lies against the dark edge of this one, and runs out towards its tip.</summary>
    /// <param name="from">where it comes out</param>
    public static void Rising(SKCanvas c, Ribbon band, Shades tone, float from)
    {
        const float to = .92f;
        var dark = band.DarkEdge;
        using var wedge = band.Slice(from, to, _ => dark, t => dark * (1 - .68f * MathF.Sin(MathF.PI * MathF.Pow((t - from) / (to - from), .5f))));
        c.Fill(wedge, tone.Shade.Mix(tone.Line, .12f));
    }

    /// <summary>The dye of a lock begins softly, and long strands that kept the colour of the other hair run through it.</summary>
    public static void Undyed(SKCanvas c, Ribbon band, SKColor color)
    {
        foreach (var (to, u) in new[] { (.72f, -.3f), (.5f, .36f) })
        {
            using var strand = Sliver(band, .04f, to, u, .3f);
            c.Fill(strand, color);
        }
        using var begins = SKShader.CreateLinearGradient(band.Beside(.08f, 0), band.Beside(.42f, 0),
            [SKColors.Transparent, SKColors.White], SKShaderTileMode.Clamp);
        using var mask = new SKPaint { Shader = begins, BlendMode = SKBlendMode.DstIn };
        c.DrawPaint(mask);
    }

    /// <summary>The colour of the tip comes softly and ends clean; a warm shade and one light run out before it.</summary>
    public static void Leading(SKCanvas c, HairLock one, SKColor color, SKColor tip)
    {
        var (band, dark) = (one.Band, one.Band.DarkEdge);
        c.Fill(one.Outline, band.Point(.3f, 0), band.Point(.86f, 0), tip.WithAlpha(0), tip.Thin(.55f), tip);
        using var shade = band.Slice(.3f, .9f, _ => dark, t => dark * (1 - .62f * MathF.Sin(MathF.PI * (t - .3f) / .6f)));
        c.Fill(shade, band.Point(.3f, 0), band.Point(.9f, 0), color.WithAlpha(0), color.Thin(.8f), color.Mix(tip, .5f).Thin(.7f));
        using var light = Sliver(band, .4f, .94f, -dark * .45f, .34f);
        c.Fill(light, tip.Mix(SKColors.White, .5f).Thin(.85f));
    }

    /// <summary>One large shadow that winds through a tail from where it is tied almost to its end.</summary>
    public static void Fold(SKCanvas c, Ribbon band, Shades tone)
    {
        using var fold = Sliver(band, .16f, .94f, band.DarkEdge * .2f, .42f);
        c.Fill(fold, tone.Shade.Thin(.85f));
    }

    /// <summary>What holds a tail draws its strands together.</summary>
    public void Gathered(SKCanvas c, Ribbon band)
    {
        foreach (var (to, u) in new[] { (.34f, -.5f), (.46f, 0), (.28f, .5f) })
        {
            using var strand = Sliver(band, .02f, to, u, .24f);
            c.Fill(strand, tone.Shade.Mix(tone.Line, .3f));
        }
    }

    /// <summary>A lock parts into strands only towards its tip.</summary>
    public void Furrows(SKCanvas c, Ribbon band, bool isWide)
    {
        var dark = band.DarkEdge;
        foreach (var (from, u, width) in isWide ? new[] { (.56f, .30f, .15f), (.70f, -.34f, .12f) } : [(.66f, .12f, .14f)])
        {
            using var furrow = band.Slice(from, 1, _ => dark * u, t => dark * (u - width * MathF.Pow((t - from) / (1 - from), 1.2f) * 1.6f));
            c.Fill(furrow, tone.Shade.Mix(tone.Line, .45f).Thin(.8f));
        }
    }

    /// <summary>A broad lock is of two that fall side by side: the first has a side in the shade, then come a dark gap and the light on the second.</summary>
    /// <param name="below">how far along the crown covers it</param>
    public void Parted(SKCanvas c, Ribbon band, float below = 0)
    {
        const float border = .04f, wide = .6f;
        var (dark, from) = (band.DarkEdge, MathF.Max(below, .2f));
        tone.Base.ToHsl(out _, out _, out var fair);
        Between(t => border - wide * Swell(t), _ => border, tone.Shade.Thin(.9f));
        Between(_ => border + .06f, t => border + .06f + .5f * wide * Swell(t), tone.Base.Mix(tone.Light, fair < 45 ? .6f : .42f));
        Between(t => border - .05f * Swell(t), t => border + .11f * Swell(t), tone.Shade.Mix(tone.Line, .5f));

        void Between(Func<float, float> left, Func<float, float> right, SKColor color)
        {
            using var plane = band.Slice(from, 1, t => dark * left(t), t => dark * right(t));
            c.Fill(plane, color);
        }

        float Swell(float t) => MathF.Sin(MathF.PI * MathF.Pow((t - from) / (1 - from), .8f));
    }

    /// <summary>A long lock is broad enough for three values: this is the light one, towards the lamp.</summary>
    public void LightSide(SKCanvas c, Ribbon band)
    {
        const float from = .1f, to = .92f;
        var lit = -band.DarkEdge;
        using var plane = band.Slice(from, to, _ => lit, t => lit * (1 - .74f * Swell(t)));
        c.Fill(plane, tone.Base.Mix(tone.Light, .36f));
        Hairs(c, band);

        float Swell(float t) => MathF.Max(0, MathF.Sin((t - from) / (to - from) * MathF.PI));
    }

    /// <summary>Where the light side ends, single hairs leave it.</summary>
    public void Hairs(SKCanvas c, Ribbon band)
    {
        foreach (var (start, end, u) in new[] { (.16f, .7f, .2f), (.34f, .88f, .08f) })
        {
            using var hair = Sliver(band, start, end, -band.DarkEdge * u, .07f);
            c.Fill(hair, tone.Base.Mix(tone.Light, .5f));
        }
    }
}
