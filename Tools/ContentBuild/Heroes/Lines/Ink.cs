using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>How the cast is drawn: outlined flat parts with one shade crescent and one light crescent.</summary>
static class Ink
{
    static readonly SKPoint DefaultShade = new(-17, -6), DefaultLight = new(4.5f, 3.5f);

    /// <summary>Outline that is heavier below and on the right; it lies under the fill.</summary>
    public static void Rim(this SKCanvas c, SKPath path, SKColor color, float width)
    {
        if (width <= 0) return;
        c.Line(path, color, width * 1.2f);
        using var low = path.Moved(width * .5f, width * .62f);
        c.Line(low, color, width * 1.2f);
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

    public static void Part(this SKCanvas c, FormattableString outline, Shades tone, float depth = .55f)
    {
        using var path = Curve.Closed(outline);
        c.Part(path, tone, 2.2f, depth);
    }

    /// <summary>A piece without any line.</summary>
    public static void Fill(this SKCanvas c, string outline, SKColor color)
    {
        using var path = Curve.Closed(outline);
        c.Fill(path, color);
    }

    /// <summary>A line of even width.</summary>
    public static void Trace(this SKCanvas c, FormattableString points, SKColor color, float width)
    {
        using var path = Curve.Open(points);
        c.Line(path, color, width);
    }

    /// <summary>A wire, cord or strap: a line with an outline.</summary>
    public static void Cord(this SKCanvas c, FormattableString points, Shades tone, float outline, float width)
    {
        c.Trace(points, tone.Line, outline);
        c.Trace(points, tone.Base, width);
    }

    /// <summary>A part with a border of another colour.</summary>
    public static void Trimmed(this SKCanvas c, SKPath path, Shades tone, SKColor trim, float width)
    {
        c.Part(path, tone, 2.4f, 1.3f);
        c.Inside(path, () => c.Line(path, trim, width));
        c.Line(path, tone.Line, 1.6f);
    }

    /// <summary>Stroke of a brush: thin at both ends, widest at the peak.</summary>
    public static void Stroke(this SKCanvas c, FormattableString points, float width, SKColor color, float peak = .5f, float end = .08f)
    {
        using var stroke = Ribbon.Stroke(points, width, peak, end);
        c.Fill(stroke, color);
    }

    /// <summary>Thread that shows in every stitch, and not in the gap before the next.</summary>
    public static void Sew(this SKCanvas c, SKPath seam, SKColor thread, float width, float stitch, float gap)
    {
        using var stitches = SKPathEffect.CreateDash([stitch, gap], 0);
        using var paint = new SKPaint { IsAntialias = true, IsStroke = true, StrokeWidth = width, Color = thread, PathEffect = stitches };
        c.DrawPath(seam, paint);
    }

    /// <summary>Shade through which a print still shows.</summary>
    public static void Shade(this SKCanvas c, SKPath path, Shades tone)
    {
        using var paint = new SKPaint { IsAntialias = true, Color = tone.Darker().Thin(.78f), BlendMode = SKBlendMode.Multiply };
        c.DrawPath(path, paint);
    }

    /// <summary>The dark side of a garment. Dark cloth shows its form by the light on all the rest.</summary>
    public static void Plane(this SKCanvas c, SKPath side, Shades tone)
    {
        using var glow = new SKPaint { Color = PuppetTones.Glowing(tone.Base), BlendMode = SKBlendMode.Screen };
        c.Save();
        c.ClipPath(side, SKClipOperation.Difference, true);
        c.DrawPaint(glow);
        c.Restore();
        c.Shade(side, tone);
    }

    /// <summary>What the base has to be multiplied by to become the shade.</summary>
    public static SKColor Darker(this Shades tone)
    {
        return new(Share(tone.Shade.Red, tone.Base.Red), Share(tone.Shade.Green, tone.Base.Green), Share(tone.Shade.Blue, tone.Base.Blue));

        static byte Share(byte shade, byte lit) => (byte)Math.Min(255, (shade + 1) * 255 / (lit + 1));
    }

    /// <summary>The shadow that a piece throws on the cloth close under it.</summary>
    public static void Throw(this SKCanvas c, SKPath path, float dx = 3, float dy = 7)
    {
        using var moved = path.Moved(dx, dy);
        c.Fill(moved, Tone.Dusk.Fade(.26f));
    }

    /// <summary>The same on whatever lies further away: softer, and its own colours are seen through it.</summary>
    public static void Throw(this SKCanvas c, SKPath path, float dx, float dy, SKColor shade, float blur)
    {
        using var moved = path.Moved(dx, dy);
        c.Layer(SKBlendMode.Multiply, () => c.Fill(moved, shade), blur);
    }

    /// <summary>The shadow that lies around the foot of a thing, in the colour that it gives to a white table.</summary>
    public static void Ground(this SKCanvas c, float x, float y, float wide, float flat, SKColor shade, float core = .5f) =>
        c.Spot(x, y, wide, flat, shade, core, SKBlendMode.Multiply);

    /// <summary>Paints only what lies below a height.</summary>
    public static void Below(this SKCanvas c, float y, Action paint) => c.Cut(y, SKClipOperation.Intersect, paint);

    public static void Above(this SKCanvas c, float y, Action paint) => c.Cut(y, SKClipOperation.Difference, paint);

    static void Cut(this SKCanvas c, float y, SKClipOperation how, Action paint)
    {
        c.Save();
        c.ClipRect(new SKRect(-1000, y, 1000, y + 2000), how, true);
        paint();
        c.Restore();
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

    /// <summary>A thin light along the edges that face it.</summary>
    public static void Edge(this SKCanvas c, SKPath path, Shades tone) => c.Crescent(path, new(4.2f, 3.2f), tone.Lit(15));

    /// <summary>Light that comes back from the surroundings to the edge of the dark side.</summary>
    /// <param name="width">below 0 for an edge on the left</param>
    public static void Bounce(this SKCanvas c, SKPath path, Shades tone, float width = 4.5f) =>
        c.Crescent(path, new(-width, -.5f), tone.Bounce());

    public static SKColor Bounce(this Shades tone) => tone.Light.Mix(new SKColor(0xBC, 0xCC, 0xFF), .45f).Thin(.5f);

    /// <summary>Fills without a hard edge.</summary>
    /// <param name="blur">how far it runs out to either side</param>
    public static void Soft(this SKCanvas c, SKPath path, SKColor color, float blur)
    {
        using var soft = new SKPaint { IsAntialias = true, Color = color, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur) };
        c.DrawPath(path, soft);
    }

    /// <summary>A soft oval spot, for blush, glow and shadow.</summary>
    public static void Spot(this SKCanvas c, float x, float y, float rx, float ry, SKColor color, float core = .15f, SKBlendMode mode = SKBlendMode.SrcOver)
    {
        using var shader = SKShader.CreateRadialGradient(default, 1, [color, color, color.WithAlpha(0)], [0, core, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { IsAntialias = true, Shader = shader, BlendMode = mode };
        c.Save();
        c.Translate(x, y);
        c.Scale(rx, ry);
        c.DrawCircle(0, 0, 1, paint);
        c.Restore();
    }

    /// <summary>The outline of a picture filled with one colour, and grown by some pixels: a rim, if the picture follows.</summary>
    public static void Silhouette(this SKCanvas c, SKImage picture, SKColor color, float grow)
    {
        // glow and steam have no outline
        using var flat =
            SKColorFilter.CreateColorMatrix([0, 0, 0, 0, color.Red / 255f, 0, 0, 0, 0, color.Green / 255f, 0, 0, 0, 0, color.Blue / 255f, 0, 0, 0, 3, -2]);
        using var paint = new SKPaint { ColorFilter = flat };
        if (grow <= 0)
        {
            c.DrawImage(picture, 0, 0, SKSamplingOptions.Default, paint);
            return;
        }
        const int copies = 12;
        var (left, top, right, bottom) = Painted(picture);
        if (right <= left) return;
        using var shape = Picture.Draw(right - left, bottom - top, sheet => sheet.DrawImage(picture, -left, -top, SKSamplingOptions.Default, paint));
        for (var i = 0; i < copies; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / copies);
            c.DrawImage(shape, left + MathF.Round(cos * grow), top + MathF.Round(sin * grow), SKSamplingOptions.Default);
        }
    }

    /// <summary>What of a picture is not empty; most figures fill little of theirs.</summary>
    public static (int Left, int Top, int Right, int Bottom) Painted(SKImage picture)
    {
        using var pixels = picture.PeekPixels();
        var (left, top, right, bottom) = (picture.Width, picture.Height, 0, 0);
        for (var y = 0; y < picture.Height; y++)
        {
            var row = pixels.GetPixelSpan<uint>().Slice(y * picture.Width, picture.Width);
            if (row.IndexOfAnyExcept(0u) is not (>= 0 and var first)) continue;
            (left, top, right, bottom) = (Math.Min(left, first), Math.Min(top, y), Math.Max(right, row.LastIndexOfAnyExcept(0u) + 1), y + 1);
        }
        return (left, top, right, bottom);
    }

    /// <summary>Cloth turns cooler with the way from the light, within the shape that is being painted.</summary>
    public static void Cool(this SKCanvas c, SKPoint lit, SKPoint far)
    {
        SKColor[] light = [SKColors.White, SKColors.White, new(0xD6, 0xD4, 0xEE)];
        using var shader = SKShader.CreateLinearGradient(lit, far, light, [0, .35f, 1], SKShaderTileMode.Clamp);
        using var veil = new SKPaint { Shader = shader, BlendMode = SKBlendMode.Multiply };
        c.DrawPaint(veil);
    }

    /// <summary>Fills as polished metal does: it mirrors the sky above and the dark ground below, with a hard line between them.</summary>
    public static void Metal(this SKCanvas c, SKPath path, Shades tone)
    {
        var (box, dark) = (path.Bounds, tone.Base.Mix(tone.Line, .5f));
        SKColor[] mirror = [tone.Light, tone.Base.Mix(tone.Light, .4f), tone.Base, dark, tone.Base.Mix(tone.Line, .2f), tone.Light];
        using var shader = SKShader.CreateLinearGradient(new(box.Left, box.Top), new(box.Left + box.Width * .25f, box.Bottom), mirror,
            [0, .3f, .54f, .57f, .8f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { IsAntialias = true, Shader = shader };
        c.DrawPath(path, paint);
    }

    /// <summary>Fills with colours that run down the figure, wherever the shape lies.</summary>
    public static void Down(this SKCanvas c, SKPath path, float top, float bottom, params SKColor[] colors) =>
        c.Fill(path, new SKPoint(0, top), new SKPoint(0, bottom), colors);
}
