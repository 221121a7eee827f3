namespace Pelso.ContentBuild.Heroes;

/// <summary>Light from behind that draws the edges of a figure.</summary>
static class Lighting
{
    /// <summary>Lights the edge that faces a lamp, just inside the figure's outline.</summary>
    /// <param name="way">one unit along the lamp's rays</param>
    /// <param name="line">width of the dark outline, which stays</param>
    public static void Rim(SKCanvas c, SKImage figure, SKPoint way, float width, SKColor color, float line = 3.6f,
        SKBlendMode blend = SKBlendMode.Screen) => c.Layer(blend, () =>
    {
        using var flat = SKColorFilter.CreateBlendMode(color, SKBlendMode.SrcIn);
        using var lit = new SKPaint { ColorFilter = flat };
        using var within = new SKPaint { BlendMode = SKBlendMode.DstIn };
        using var unlit = new SKPaint { BlendMode = SKBlendMode.DstOut };
        // the picture's own border is no edge of the figure
        c.ClipRect(SKRect.Create(way.Times(width), new(figure.Width, figure.Height)).Grow(-1));
        c.DrawImage(figure, way.Times(line), SKSamplingOptions.Default, lit);
        c.DrawImage(figure, 0, 0, SKSamplingOptions.Default, within);
        c.DrawImage(figure, new SKPoint(way.X * line, -way.Y * line * .55f), SKSamplingOptions.Default, within);
        c.DrawImage(figure, way.Times(width), SKSamplingOptions.Default, unlit);
    });
}
