using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Light from behind that draws the edges of a figure.</summary>
/// <param name="Key">falls from behind on the right and draws a rim</param>
/// <param name="Fill">what is left of white near the face</param>
/// <param name="Shade">the same, far from it</param>
/// <param name="Bounce">a second rim, from the left</param>
sealed record Lighting(SKColor Key, SKColor Fill, SKColor Shade, SKColor Bounce)
{
    /// <param name="scale">pixels per unit of the figure</param>
    public SKImage On(SKImage figure, SKPoint face, float scale) => Picture.Draw(figure.Width, figure.Height, c =>
    {
        c.DrawImage(figure, 0, 0, SKSamplingOptions.Default);
        c.Wash(SKBlendMode.Modulate, face, 660 * scale, Fill, Fill, Fill.Mix(Shade, .4f), Shade);
        c.Wash(SKBlendMode.SrcATop, face + new SKPoint(190, -190).Times(scale), 250 * scale, Key.Thin(.3f), Key.Thin(.07f), Key.Thin(0));
        Rim(c, figure, new SKPoint(-.85f, .55f).Times(scale), 9.5f, Key);
        Rim(c, figure, new SKPoint(1, -.1f).Times(scale), 7, Bounce);
    });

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
