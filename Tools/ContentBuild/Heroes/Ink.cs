/*
 * Draws flat parts, lines, glows and stickers on a Skia canvas. Part is the centre: it lays
 * outline, fill, shade and light over each other through Outline, Fill and Crescent. Helpers that
 * clip or move the canvas save it first and restore it afterwards, so a caller's state is
 * unchanged. Sticker works in two steps: Render makes an image, and Draw stamps its silhouette for
 * shadow and border before showing it.
 */
namespace Pelso.ContentBuild.Heroes;

/// The house style in a few calls: outlined flat parts with one shade and one light, brush lines, soft spots.
static class Ink
{
    /// <summary>
    /// Expects t from 0 to 1, as nothing limits it before the cast. Casting cuts off fractions:
    /// halfway from 100 to 201 gives 150.
    /// </summary>
    public static SKColor Mix(SKColor a, SKColor b, float t) => new(
        (byte)(a.Red + (b.Red - a.Red) * t), (byte)(a.Green + (b.Green - a.Green) * t),
        (byte)(a.Blue + (b.Blue - a.Blue) * t), (byte)(a.Alpha + (b.Alpha - a.Alpha) * t));
    /// <summary>
    /// White leaves a as it is and black turns it black; 200 by 128 gives 100. The alpha is that of
    /// a alone.
    /// </summary>
    public static SKColor Multiply(SKColor a, SKColor b) =>
        new((byte)(a.Red * b.Red / 255), (byte)(a.Green * b.Green / 255), (byte)(a.Blue * b.Blue / 255), a.Alpha);
    /// <summary>
    /// Scales the alpha the colour already has: 128 at .5 becomes 64.
    /// </summary>
    public static SKColor Alpha(SKColor c, float a) => c.WithAlpha((byte)(c.Alpha * a));

    /// <summary>
    /// With a shader, color counts only through its alpha.
    /// </summary>
    public static void Fill(SKCanvas c, SKPath path, SKColor color, SKShader? shader = null)
    {
        using var p = new SKPaint { IsAntialias = true, Color = color, Shader = shader };
        c.DrawPath(path, p);
    }

    public static void Stroke(SKCanvas c, SKPath path, SKColor color, float width, SKStrokeCap cap = SKStrokeCap.Round)
    {
        using var p = new SKPaint { IsAntialias = true, Color = color, StrokeWidth = width, IsStroke = true, StrokeJoin = SKStrokeJoin.Round, StrokeCap = cap };
        c.DrawPath(path, p);
    }

    /// Outline that is heavier below and on the right, drawn under the fill.
    public static void Outline(SKCanvas c, SKPath path, SKColor color, float width)
    {
        // Skia draws a stroke of width 0 as a hairline, so no outline has to mean no call.
        if (width <= 0) return;
        Stroke(c, path, color, width * 1.6f);
        // The second, shifted stroke makes the weight: at width 2.6 both are 4.16 wide, and this
        // one lies .73 to the right and 1.09 lower.
        Stroke(c, Curve.Moved(path, width * 0.28f, width * 0.42f), color, width * 1.6f);
    }

    /// One part: outline, base, a shade crescent (moved by shade) and a light crescent (moved by light).
    public static void Part(SKCanvas c, SKPath path, Tone tone, float line = 2.6f, SKPoint? shade = null, SKPoint? light = null, SKShader? shader = null)
    {
        Outline(c, path, tone.Line, line);
        Fill(c, path, tone.Base, shader);
        if (shade is { } s) Crescent(c, path, s, tone.Shade);
        if (light is { } l) Crescent(c, path, l, Alpha(tone.Light, 0.6f));
    }

    /// What remains of a shape when a copy, moved by `move`, is cut away.
    public static void Crescent(SKCanvas c, SKPath path, SKPoint move, SKColor color)
    {
        c.Save();
        // The crescent appears on the side the copy moves away from: a move up and to the left
        // leaves a shade at the lower right.
        c.ClipPath(Curve.Moved(path, move.X, move.Y), SKClipOperation.Difference, true);
        Fill(c, path, color);
        c.Restore();
    }

    public static void Inside(SKCanvas c, SKPath clip, Action draw, bool smooth = true)
    {
        c.Save();
        c.ClipPath(clip, antialias: smooth);
        draw();
        c.Restore();
    }

    public static void At(SKCanvas c, float x, float y, Action draw, float scaleX = 1, float scaleY = 1, float degrees = 0)
    {
        c.Save();
        // In this order a point is scaled first, then turned, then moved. With scaleX 2, 90
        // degrees and x = 10, the point 1,0 goes to 2,0, then 0,2, then 10,2.
        c.Translate(x, y);
        if (degrees != 0) c.RotateDegrees(degrees);
        c.Scale(scaleX, scaleY);
        draw();
        c.Restore();
    }

    /// A soft round spot (blush, glow).
    public static void Glow(SKCanvas c, float x, float y, float rx, float ry, SKColor color, float core = 0.15f)
    {
        // The gradient is made for a circle of radius 1, which At stretches to rx by ry. The last
        // stop keeps the hue and loses only its alpha, so the edge does not darken.
        using var shader = SKShader.CreateRadialGradient(new(0, 0), 1, [color, color, color.WithAlpha(0)], [0, core, 1], SKShaderTileMode.Clamp);
        using var p = new SKPaint { IsAntialias = true, Shader = shader };
        At(c, x, y, () => c.DrawCircle(0, 0, 1, p), rx, ry);
    }

    public static SKShader Vertical(float y0, float y1, params SKColor[] colors) =>
        SKShader.CreateLinearGradient(new(0, y0), new(0, y1), colors, null, SKShaderTileMode.Clamp);
    public static SKShader Slanted(float x0, float y0, float x1, float y1, params SKColor[] colors) =>
        SKShader.CreateLinearGradient(new(x0, y0), new(x1, y1), colors, null, SKShaderTileMode.Clamp);
}

/// Draws a picture once to a texture and shows it with a sticker outline of even width.
static class Sticker
{
    public static SKImage Render(int width, int height, Action<SKCanvas> draw)
    {
        using var surface = SKSurface.Create(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        draw(surface.Canvas);
        return surface.Snapshot();
    }

    public static void Draw(SKCanvas c, SKImage image, SKRect at, float border, SKColor color, SKPoint shadow = default)
    {
        // SrcIn keeps the alpha of the image and replaces its colours, which gives a silhouette;
        // an image without transparency would become a plain rectangle.
        using var white = new SKPaint { ColorFilter = SKColorFilter.CreateBlendMode(color, SKBlendMode.SrcIn) };
        using var dark = new SKPaint { ColorFilter = SKColorFilter.CreateBlendMode(Ink.Alpha(Palette.Ink, 0.35f), SKBlendMode.SrcIn) };
        var sampling = new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear);
        var rough = new SKSamplingOptions(SKFilterMode.Linear);
        if (shadow != default) c.DrawImage(image, Offset(at, shadow.X, shadow.Y), rough, dark);
        // Copies at every 15 degrees form the border. At a border of 10 they stand about 2.6
        // apart, and the gaps grow with its width.
        if (border > 0)
            for (int i = 0; i < 24; i++)
            {
                float a = i * MathF.Tau / 24;
                c.DrawImage(image, Offset(at, MathF.Cos(a) * border, MathF.Sin(a) * border), rough, white);
            }
        c.DrawImage(image, at, sampling, null);
    }

    static SKRect Offset(SKRect r, float x, float y) => new(r.Left + x, r.Top + y, r.Right + x, r.Bottom + y);
}
