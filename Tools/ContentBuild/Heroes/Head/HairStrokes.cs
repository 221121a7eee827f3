namespace Pelso.ContentBuild.Heroes;

/// <summary>The strokes that make a lock of hair, in colours that run down the whole head.</summary>
sealed class HairStrokes(Shades tone, SKColor[] run, float top, float bottom)
{
    public const float Outline = 1.5f;

    /// <param name="start">how far along the edge begins to show</param>
    public void Strand(SKCanvas c, Ribbon band, float start, float line)
    {
        using var halo = band.Halo(start, line);
        c.Fill(halo, tone.Line.Mix(tone.Shade, .25f));
        using var shape = band.Outline;
        c.Down(shape, top, bottom, run);
        // it is round: the side away from the light falls off in steps
        var dark = band.DarkEdge;
        foreach (var (from, wide, thin) in new[] { (.16f, .74f, .40f), (.30f, .36f, .56f) })
        {
            using var shade = band.Slice(from, 1, _ => dark, t => dark * (1 - wide * MathF.Sin(MathF.Min(1, (t - from) / .56f) * MathF.PI / 2)));
            c.Fill(shade, tone.Shade.Thin(thin));
        }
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
            var count = (int)(one.Part.Width / 11);
            for (var i = 1; i < count; i++)
            {
                var (u, uneven) = (-1 + 2f * (i + .3f * MathF.Sin(i * 5)) / count, MathF.Abs(MathF.Sin(i * 2.3f)));
                var root = .90f - .5f * uneven;
                using var strand = band.Slice(root, 1, _ => u, t => u + .10f * uneven * MathF.Max(0, t - root));
                c.Fill(strand, tone.Shade.Mix(tone.Line, .35f).Thin(.75f));
            }
        });
    }

    /// <summary>A lock parts into strands towards its tip, and a few hairs catch the light.</summary>
    public void Furrows(SKCanvas c, Ribbon band, bool isWide)
    {
        var dark = band.DarkEdge;
        foreach (var (from, to, u, width) in isWide ? new[] { (.38f, .98f, .10f, .13f), (.56f, .99f, -.40f, .10f) }
            : [(.46f, .97f, .05f, .13f)])
        {
            using var furrow = band.Slice(from, to, _ => dark * u, t => dark * (u - width * MathF.Pow((t - from) / (to - from), 1.5f) * 1.4f));
            c.Fill(furrow, tone.Shade.Mix(tone.Line, .35f).Thin(.62f));
        }
        foreach (var (from, to, u) in isWide ? new[] { (.30f, .92f, -.62f), (.42f, .88f, -.10f) } : [(.34f, .9f, -.5f)])
        {
            using var hair = band.Slice(from, to, _ => dark * u, t => dark * (u - .05f * MathF.Sin((t - from) / (to - from) * MathF.PI)));
            c.Fill(hair, tone.Light.Thin(.55f));
        }
    }
}
