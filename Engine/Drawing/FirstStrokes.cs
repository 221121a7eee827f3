namespace Pelso.Engine.Drawing;

/// <summary>
/// Draws the usual kinds of things once, unseen: OpenGL makes a program for each at its first use, for which the first dialogs would stand still.
/// </summary>
static class FirstStrokes
{
    static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear), Shrunk = new(SKFilterMode.Linear, SKMipmapMode.Linear);

    /// <summary>OpenGL in software makes other programs for smaller copies where a side is a power of two, each in more than a frame's time.</summary>
    static readonly SKSizeI[] Sizes = [new(15, 15), new(16, 15), new(16, 16)];

    /// <param name="flush">ends a batch: what is drawn in one gets a program for all of it</param>
    public static void Draw(SKCanvas canvas, Action flush)
    {
        using var tint = SKColorFilter.CreateBlendMode(SKColors.Teal, SKBlendMode.Modulate);
        using var cut = Geo.Cut(SKRect.Create(40, 40), 8, 0);
        foreach (var kind in new[] { SKAlphaType.Opaque, SKAlphaType.Premul })
        {
            using var surface = SKSurface.Create(new SKImageInfo(16, 16, SKImageInfo.PlatformColorType, kind));
            using var picture = surface.Snapshot();
            using var shader = picture.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, Smooth);
            using var paint = new SKPaint { IsAntialias = true };
            // Between two pixels it is smoothed, and its rim too.
            foreach (var place in new[] { 0, .5f })
            {
                Stroke([SKColors.White], null);
                Stroke([SKColors.White.WithAlpha(99)], null);
                Stroke([SKColors.White, SKColors.White.WithAlpha(99)], null);
                Stroke([SKColors.White], tint);
                canvas.DrawRect(place, place, 16, 16, paint);
                flush();
                canvas.Save();
                canvas.ClipPath(cut, SKClipOperation.Intersect, true);
                Stroke([SKColors.White], null);
                canvas.Restore();

                void Stroke(SKColor[] colors, SKColorFilter? filter)
                {
                    paint.ColorFilter = filter;
                    foreach (var color in colors)
                    {
                        paint.Color = color;
                        canvas.DrawImage(picture, place, place, Smooth, paint);
                    }
                    flush();
                }
            }
            paint.Shader = shader;
            paint.ColorFilter = null;
            using var corners = SKVertices.CreateCopy(SKVertexMode.Triangles, [new(0, 0), new(16, 0), new(0, 16)], [new(0, 0), new(16, 0), new(0, 16)], null);
            canvas.DrawVertices(corners, SKBlendMode.Modulate, paint);
            flush();
            // Figures that flash.
            using var flash = SKColorFilter.CreateBlendMode(SKColors.White, SKBlendMode.SrcATop);
            paint.ColorFilter = flash;
            canvas.DrawVertices(corners, SKBlendMode.Modulate, paint);
            flush();
            Slant(canvas, picture, tint, flush);
        }
        foreach (var size in Sizes) Shrink(canvas, size, flush);
        // Outlines that turn inwards, such as the eyes of figures and the largest letters, are drawn apart first.
        using var star = Geo.Star(8, 8, 8, 5, .4f);
        using var ink = new SKPaint { IsAntialias = true };
        canvas.DrawPath(star, ink);
        flush();
    }

    /// <summary>Light in a band that lies aslant.</summary>
    static void Slant(SKCanvas canvas, SKImage picture, SKColorFilter tint, Action flush)
    {
        canvas.Save();
        canvas.RotateDegrees(10);
        canvas.ClipRect(SKRect.Create(1, 1, 12, 12), SKClipOperation.Intersect, true);
        foreach (var blend in new[] { SKBlendMode.SrcOver, SKBlendMode.Plus })
            foreach (var filter in new[] { null, tint })
            {
                using var paint = new SKPaint { IsAntialias = true, Color = SKColors.White, BlendMode = blend, ColorFilter = filter };
                canvas.DrawImage(picture, .5f, .5f, Smooth, paint);
                flush();
            }
        canvas.Restore();
    }

    /// <summary>What shrinks gets smaller copies of the texture that is there already.</summary>
    static void Shrink(SKCanvas canvas, SKSizeI size, Action flush)
    {
        using var surface = SKSurface.Create(new SKImageInfo(size.Width, size.Height));
        using var picture = surface.Snapshot();
        canvas.DrawImage(picture, 0, 0, Smooth);
        flush();
        canvas.Save();
        canvas.Scale(.3f);
        canvas.DrawImage(picture, 0, 0, Shrunk);
        canvas.Restore();
        flush();
    }
}
