using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>How the cast is drawn: outlined flat parts with one shade crescent and one light crescent.</summary>
static class Ink
{
    static readonly SKPoint DefaultShade = new(-9, -4), DefaultLight = new(4.5f, 3.5f);

    /// <summary>Outline that is heavier below and on the right; it lies under the fill.</summary>
    public static void Rim(this SKCanvas c, SKPath path, SKColor color, float width)
    {
        if (width <= 0) return;
        c.Line(path, color, width * 1.6f);
        using var low = path.Moved(width * .28f, width * .42f);
        c.Line(low, color, width * 1.6f);
    }

    /// <param name="depth">how wide the crescents are</param>
    public static void Part(this SKCanvas c, SKPath path, Shades tone, float line = 2.4f, float depth = 1, bool lit = true)
    {
        c.Rim(path, tone.Line, line);
        c.Fill(path, tone.Base);
        if (depth <= 0) return;
        c.Crescent(path, DefaultShade.Times(depth), tone.Shade);
        if (lit) c.Crescent(path, DefaultLight.Times(depth), tone.Light.Thin(.6f));
    }

    /// <summary>What remains of a shape when a moved copy is cut away.</summary>
    public static void Crescent(this SKCanvas c, SKPath path, SKPoint move, SKColor color)
    {
        c.Save();
        using var hole = path.Moved(move.X, move.Y);
        c.ClipPath(hole, SKClipOperation.Difference, true);
        c.Fill(path, color);
        c.Restore();
    }

    /// <summary>A soft oval spot, for blush and glow.</summary>
    public static void Spot(this SKCanvas c, float x, float y, float rx, float ry, SKColor color, float core = .15f)
    {
        using var shader = SKShader.CreateRadialGradient(default, 1, [color, color, color.WithAlpha(0)], [0, core, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { IsAntialias = true, Shader = shader };
        c.Save();
        c.Translate(x, y);
        c.Scale(rx, ry);
        c.DrawCircle(0, 0, 1, paint);
        c.Restore();
    }

    /// <summary>The outline of a picture filled with one colour, and grown by some pixels: a rim, if the picture follows.</summary>
    /// <param name="shade">of the shadow that it throws</param>
    public static void Silhouette(this SKCanvas c, SKImage picture, SKColor color, float grow, SKColor shade = default)
    {
        using var wide = SKImageFilter.CreateDilate(grow, grow);
        using var flat = SKColorFilter.CreateBlendMode(color, SKBlendMode.SrcIn);
        using var shape = SKImageFilter.CreateColorFilter(flat, wide);
        using var thrown = shade.Alpha == 0 ? null : SKImageFilter.CreateDropShadow(10, 14, 9, 9, shade, shape);
        using var paint = new SKPaint { ImageFilter = thrown ?? shape };
        c.DrawImage(picture, 0, 0, SKSamplingOptions.Default, paint);
    }

    /// <summary>Fills with colours that run down the figure, wherever the shape lies.</summary>
    public static void Down(this SKCanvas c, SKPath path, float top, float bottom, params SKColor[] colors) =>
        c.Fill(path, new SKPoint(0, top), new SKPoint(0, bottom), colors);
}
