/*
 * Extension methods that paint paths and simple effects on a Skia canvas. Paint makes the
 * smooth-edged base and Stroke adds the outline settings; the drawing methods put a colour,
 * gradient or blur on top and release these native objects before they return. Inside and Move run
 * a callback between Save and Restore, so clip and transform end with it. Dots and Stripes build
 * on Inside to cover a path's bounds with a pattern and keep only what lies in the path.
 */
namespace Pelso.Engine.Drawing;

using static Geo;

/// <summary>Flat fills, tinted outlines, halftone and stripes.</summary>
public static class Brush
{
    /// <summary>
    /// The caller owns the paint and has to dispose of it.
    /// </summary>
    static SKPaint Paint(SKColor color) => new() { IsAntialias = true, Color = color };

    public static void Fill(this SKCanvas c, SKPath p, SKColor color)
    {
        using var k = Paint(color);
        c.DrawPath(p, k);
    }

    public static void Fill(this SKCanvas c, SKPath p, params SKColor[] topToBottom)
    {
        // The gradient spans the bounds of the path, so the same colours stretch with its height.
        var b = p.Bounds;
        c.Fill(p, P(b.Left, b.Top), P(b.Left, b.Bottom), topToBottom);
    }

    public static void Fill(this SKCanvas c, SKPath p, SKPoint from, SKPoint to, params SKColor[] colors)
    {
        using var k = Paint(SKColors.White);
        // Without positions the colours are spread evenly: three of them stand at 0, .5 and 1.
        // Beyond both points the end colours go on.
        using var s = SKShader.CreateLinearGradient(from, to, colors, null, SKShaderTileMode.Clamp);
        k.Shader = s;
        c.DrawPath(p, k);
    }

    public static void Glow(this SKCanvas c, float x, float y, float radius, SKColor color)
    {
        using var k = Paint(SKColors.White);
        // The last stop keeps the hue and only loses its alpha, so the rim does not turn grey as
        // it would toward transparent black.
        using var s = SKShader.CreateRadialGradient(P(x, y), radius,
            [color, color.Fade(color.Alpha / 255f * .4f), color.WithAlpha(0)], [0, .45f, 1], SKShaderTileMode.Clamp);
        k.Shader = s;
        c.DrawCircle(x, y, radius, k);
    }

    public static void Line(this SKCanvas c, SKPath p, SKColor color, float width)
    {
        using var k = Stroke(color, width);
        c.DrawPath(p, k);
    }

    /// <summary>Line that changes colour on its way.</summary>
    public static void Line(this SKCanvas c, SKPath p, SKPoint from, SKPoint to, SKColor first, SKColor last, float width)
    {
        using var k = Stroke(SKColors.White, width);
        using var s = SKShader.CreateLinearGradient(from, to, [first, last], null, SKShaderTileMode.Clamp);
        k.Shader = s;
        c.DrawPath(p, k);
    }

    static SKPaint Stroke(SKColor color, float width)
    {
        var k = Paint(color);
        k.Style = SKPaintStyle.Stroke;
        k.StrokeWidth = width;
        k.StrokeJoin = SKStrokeJoin.Round;
        k.StrokeCap = SKStrokeCap.Round;
        return k;
    }

    public static void Shadow(this SKCanvas c, SKPath p, float drop = 6, float blur = 5, float alpha = .38f)
    {
        // Falls under the whole path and not just around it, so it has to be drawn before the
        // shape that casts it.
        using var k = Paint(Tints.Ink.Fade(alpha));
        using var f = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur);
        k.MaskFilter = f;
        c.Save();
        c.Translate(0, drop);
        c.DrawPath(p, k);
        c.Restore();
    }

    public static void Inside(this SKCanvas c, SKPath clip, Action draw)
    {
        c.Save();
        c.ClipPath(clip, SKClipOperation.Intersect, true);
        // Runs at once, so paints that the caller releases afterwards are still alive here.
        draw();
        c.Restore();
    }

    /// <summary>Draws in a frame of its own: moved, turned, scaled, mirrored.</summary>
    public static void Move(this SKCanvas c, float x, float y, Action draw, float scale = 1, float turn = 0, bool mirror = false)
    {
        c.Save();
        // A point is scaled and mirrored first, then turned, then moved. With x 100, y 50, scale
        // 2, turn 90 and mirror, (10, 0) becomes (-20, 0), then (0, -20), and lands at (100, 30).
        c.Translate(x, y);
        if (turn != 0) c.RotateDegrees(turn);
        c.Scale(mirror ? -scale : scale, scale);
        draw();
        c.Restore();
    }

    /// <summary>Halftone: dots grow from nothing at one point to full size at the other.</summary>
    public static void Dots(this SKCanvas c, SKPath clip, SKPoint from, SKPoint to, SKColor color, float pitch = 9)
    {
        var b = clip.Bounds;
        var d = to - from;
        // The squared length, which makes the division below a share of the way without a root.
        var length = d.X * d.X + d.Y * d.Y;
        using var k = Paint(color);
        c.Inside(clip, () =>
        {
            var row = 0;
            // Odd rows are shifted by half a dot distance. With pitch 9, rows lie 6.3 apart and
            // dots 12.6, so neighbours are about 8.9 away and full dots, 8.3 wide, do not touch.
            // The pitch must be above zero or the loops never end.
            for (var y = b.Top; y < b.Bottom + pitch; y += pitch * .7f, row++)
            {
                for (var x = b.Left + row % 2 * pitch * .7f; x < b.Right + pitch; x += pitch * 1.4f)
                {
                    // From (0, 0) to (0, 100), a dot at y 25 gets 2500 / 10000 = .25. If both
                    // points are equal this is NaN, which fails the next test, and nothing is
                    // drawn.
                    var t = Math.Clamp(((x - from.X) * d.X + (y - from.Y) * d.Y) / length, 0, 1);
                    if (t > .05f) c.DrawCircle(x, y, t * pitch * .46f, k);
                }
            }
        });
    }

    /// <summary>Leaning stripes over a shape.</summary>
    public static void Stripes(this SKCanvas c, SKPath clip, SKColor color, float width, float gap)
    {
        var b = clip.Bounds;
        // How far a stripe's top lies to the side of its bottom over the full height.
        var s = b.Height * Space.Slant * 3;
        c.Inside(clip, () =>
        {
            // Starts s before the left edge, so that the first stripe's top begins at that edge
            // and the upper left corner is reached. Width and gap together must be above zero for
            // the loop to end.
            for (var x = b.Left - s; x < b.Right + s; x += width + gap)
            {
                using var stripe = Poly(0, P(x + s, b.Top), P(x + s + width, b.Top), P(x + width, b.Bottom), P(x, b.Bottom));
                c.Fill(stripe, color);
            }
        });
    }
}
