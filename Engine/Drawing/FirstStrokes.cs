namespace Pelso.Engine.Drawing;

/// <summary>
/// Draws the usual kinds of things once, unseen: OpenGL makes a program for each at its first use, for which a fight or a dialog would stand still.
/// </summary>
static class FirstStrokes
{
    public const int Side = 16;

    static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear), Shrunk = new(SKFilterMode.Linear, SKMipmapMode.Linear);

    /// <summary>OpenGL in software makes other programs where a side is a power of two.</summary>
    static readonly SKSizeI[] Sizes = [new(Side, Side), new(Side - 1, Side - 1), new(Side, Side - 1)];

    static readonly SKColor[] White = [SKColors.White], Faint = [SKColors.White.WithAlpha(99)];

    static readonly Place[] Places =
    [
        new(0, 0, 0), new(.5f, 0, 0), new(.5f, 10, 0), new(.5f, 10, .3f),
        new(.5f, 0, 0, Cut.Slant), new(.5f, 10, 0, Cut.Slant), new(.5f, 10, .3f, Cut.Slant),
        new(0, 0, 0, Cut.Turned), new(.5f, 0, 0, Cut.Turned), new(.5f, 10, 0, Cut.Turned),
        new(0, 0, 0, Cut.Upright), new(.5f, 0, 0, Cut.Upright), new(.5f, 10, 0, Cut.Upright),
    ];

    /// <summary>What is seen of a picture: all, or what lies in a parallelogram, a turned or an upright rectangle.</summary>
    enum Cut { None, Slant, Turned, Upright }

    /// <summary>How a picture lies on the screen: on its pixels or between them, upright, turned or leaning.</summary>
    readonly record struct Place(float Shift, float Turn, float Lean, Cut Cut = Cut.None)
    {
        public void Lay(SKCanvas canvas)
        {
            if (Cut == Cut.Turned) canvas.RotateDegrees(5);
            if (Cut is Cut.Turned or Cut.Upright) canvas.ClipRect(new(1.3f, 1.3f, Side - 4.3f, Side - 4.3f), SKClipOperation.Intersect, true);
            if (Cut == Cut.Turned) canvas.RotateDegrees(-5);
            canvas.RotateDegrees(Turn);
            canvas.Skew(Lean, 0);
            if (Cut != Cut.Slant) return;
            using var outline = Geo.Poly(0, new(1, 1), new(Side, 1), new(Side - 4, Side), new(1, Side));
            canvas.ClipPath(outline, SKClipOperation.Intersect, true);
        }
    }

    /// <returns>each to be drawn in a batch of its own: what is drawn in one gets a program for all of it</returns>
    public static IEnumerable<Action<SKCanvas>> All(GRContext context)
    {
        using var sheet = SKSurface.Create(context, true, new SKImageInfo(Side, Side, Pixels.Order));
        foreach (var size in Sizes)
            foreach (var kind in new[] { SKAlphaType.Premul, SKAlphaType.Opaque })
            {
                using var surface = SKSurface.Create(new SKImageInfo(size.Width, size.Height, Pixels.Order, kind));
                using var picture = surface.Snapshot();
                foreach (var stroke in Images(picture).Concat(Meshes(picture))) yield return stroke;
                if (size.Width != size.Height) continue;
                // What is sent ahead has smaller copies of itself.
                using var sent = picture.ToTextureImage(context, true);
                foreach (var stroke in Images(sent).Concat(Meshes(sent))) yield return stroke;
                foreach (var stroke in kind == SKAlphaType.Premul ? Smaller(sent) : []) yield return stroke;
                // A figure in the light of its place is drawn apart first.
                foreach (var stroke in Meshes(sent)) yield return _ => Draw(stroke, sheet.Canvas);
            }
        foreach (var size in Sizes)
            foreach (var stroke in Shrinking(size)) yield return stroke;
        foreach (var stroke in Shapes()) yield return stroke;
    }

    public static void Draw(Action<SKCanvas> stroke, SKCanvas canvas)
    {
        using var restoring = new SKAutoCanvasRestore(canvas);
        canvas.ResetMatrix();
        stroke(canvas);
    }

    static IEnumerable<Action<SKCanvas>> Images(SKImage picture)
    {
        using var tint = SKColorFilter.CreateBlendMode(SKColors.Teal, SKBlendMode.Modulate);
        foreach (var place in Places)
            foreach (var blend in place.Cut is Cut.None or Cut.Slant ? new[] { SKBlendMode.SrcOver, SKBlendMode.Plus } : [SKBlendMode.SrcOver])
                foreach (var filter in new[] { null, tint })
                    foreach (var colors in new[] { White, Faint, [.. White, .. Faint] })
                        yield return canvas =>
                        {
                            using var paint = new SKPaint { IsAntialias = true, BlendMode = blend, ColorFilter = filter };
                            place.Lay(canvas);
                            foreach (var color in colors)
                            {
                                paint.Color = color;
                                canvas.DrawImage(picture, place.Shift, place.Shift, Smooth, paint);
                            }
                        };
        // What a mask cuts to the shape of a picture, itself in another mask.
        foreach (var place in Places.Where(static place => place is { Shift: 0, Turn: 0 }))
            yield return canvas =>
            {
                using var shape = picture.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, Smooth);
                using var keep = new SKPaint { Shader = shape, BlendMode = SKBlendMode.DstIn };
                place.Lay(canvas);
                canvas.SaveLayer();
                canvas.DrawPaint(keep);
                canvas.Restore();
            };
    }

    /// <summary>A large picture that is shown smaller, also so large and turned that none of its edges is seen.</summary>
    static IEnumerable<Action<SKCanvas>> Smaller(SKImage picture)
    {
        foreach (var place in Places.Where(static place => place.Cut != Cut.None || place.Shift == 0))
        {
            foreach (var color in new[] { White[0], Faint[0] })
                yield return canvas =>
                {
                    using var paint = new SKPaint { IsAntialias = true, Color = color };
                    place.Lay(canvas);
                    canvas.DrawImage(picture, SKRect.Create(1, 1, Side - 3, Side - 3), SKRect.Create(.5f, .5f, 4, 4), Shrunk, paint);
                };
            yield return canvas =>
            {
                using var shader = picture.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, Shrunk, SKMatrix.CreateScale(.3f, .3f));
                using var paint = new SKPaint { Shader = shader, Color = SKColors.White };
                place.Lay(canvas);
                canvas.DrawPaint(paint);
            };
        }
    }

    /// <summary>Figures, which may fade or flash, and whose eyes are cut to their rims.</summary>
    static IEnumerable<Action<SKCanvas>> Meshes(SKImage picture)
    {
        SKPoint[] places = [new(0, 0), new(Side, 0), new(0, Side)];
        using var corners = SKVertices.CreateCopy(SKVertexMode.Triangles, places, places, null);
        using var ending = SKVertices.CreateCopy(SKVertexMode.Triangles, places, places, [.. White, .. Faint, .. Faint]);
        using var near = picture.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, Smooth);
        using var far = picture.IsTextureBacked ? picture.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, Shrunk, SKMatrix.CreateScale(2, 2)) : null;
        foreach (var shader in new[] { near, far })
            foreach (var stroke in shader == null ? [] : Meshes(shader, corners, ending, picture.AlphaType == SKAlphaType.Opaque)) yield return stroke;
        if (picture.AlphaType == SKAlphaType.Opaque) yield break;
        foreach (var turn in new[] { 0, 10 })
            foreach (var color in new[] { White[0], Faint[0] })
                yield return canvas =>
                {
                    using var paint = new SKPaint { IsAntialias = true, Color = color };
                    canvas.Scale(.9f);
                    canvas.RotateDegrees(turn);
                    canvas.DrawAtlas(picture, [SKRect.Create(Side, Side)], [SKRotationScaleMatrix.Identity], Faint, SKBlendMode.Modulate, Smooth, paint);
                };
    }

    static IEnumerable<Action<SKCanvas>> Meshes(SKShader shader, SKVertices corners, SKVertices ending, bool isOpaque)
    {
        using var flash = SKColorFilter.CreateBlendMode(SKColors.White, SKBlendMode.SrcATop);
        using var star = Geo.Star(8, 8, 8, 5, .4f);
        foreach (var filter in new[] { null, flash })
            foreach (var color in new[] { White[0], Faint[0] })
                foreach (var rim in new[] { null, star })
                    yield return canvas =>
                    {
                        using var paint = new SKPaint { IsAntialias = true, Shader = shader, ColorFilter = filter, Color = color };
                        canvas.Scale(.9f);
                        if (rim != null) canvas.ClipPath(rim, SKClipOperation.Intersect, true);
                        canvas.DrawVertices(corners, SKBlendMode.Modulate, paint);
                    };
        foreach (var filter in new[] { null, flash })
            foreach (var color in new[] { White[0], Faint[0] })
                yield return canvas =>
                {
                    using var paint = new SKPaint { Shader = shader, ColorFilter = filter, Color = color };
                    canvas.Scale(.9f);
                    canvas.DrawVertices(ending, SKBlendMode.Modulate, paint);
                };
        // Light, and what a figure is cut out of.
        foreach (var (blend, turn) in new[] { (SKBlendMode.Plus, 0), (SKBlendMode.Plus, 10), (SKBlendMode.DstOut, 0) })
            foreach (var color in new[] { White[0], Faint[0] })
                yield return canvas =>
                {
                    using var paint = new SKPaint { Shader = shader, BlendMode = blend, Color = color };
                    canvas.Scale(.9f);
                    canvas.RotateDegrees(turn);
                    canvas.DrawVertices(corners, SKBlendMode.Modulate, paint);
                };
        if (isOpaque) yield break;
        // All of a fight turns when the camera shakes.
        foreach (var (mesh, filter) in new[] { (corners, null), (corners, flash), (ending, null), (ending, flash) })
            foreach (var color in new[] { White[0], Faint[0] })
                yield return canvas =>
                {
                    using var paint = new SKPaint { Shader = shader, ColorFilter = filter, Color = color };
                    canvas.RotateDegrees(10);
                    canvas.DrawVertices(mesh, SKBlendMode.Modulate, paint);
                };
    }

    /// <summary>What shrinks gets smaller copies of the texture that is there already.</summary>
    static IEnumerable<Action<SKCanvas>> Shrinking(SKSizeI size)
    {
        using var surface = SKSurface.Create(new SKImageInfo(size.Width, size.Height));
        using var picture = surface.Snapshot();
        yield return canvas => canvas.DrawImage(picture, 0, 0, Smooth);
        yield return canvas =>
        {
            canvas.Scale(.3f);
            canvas.DrawImage(picture, 0, 0, Shrunk);
        };
    }

    /// <summary>Outlines that turn inwards, such as the eyes of figures and the largest letters, are drawn apart first.</summary>
    static IEnumerable<Action<SKCanvas>> Shapes()
    {
        using var star = Geo.Star(8, 8, 8, 5, .4f);
        using var font = new SKFont(Interface.Fonts.Get(""), Side);
        using var paint = new SKPaint { IsAntialias = true };
        yield return canvas => canvas.DrawPath(star, paint);
        // Those that do not are drawn at once, as are their lines.
        using var chip = Geo.Poly(0, new(1, 1), new(Side - 2, 3), new(Side - 4, Side - 2), new(3, Side - 5));
        using var line = new SKPaint { IsAntialias = true, IsStroke = true, StrokeWidth = 2, StrokeJoin = SKStrokeJoin.Miter };
        foreach (var pen in new[] { paint, line }) yield return canvas => canvas.DrawPath(chip, pen);
        // A place that sinks into the dark.
        using var night = new SKPaint { Color = SKColors.Teal, BlendMode = SKBlendMode.Modulate };
        yield return canvas => canvas.DrawPaint(night);
        // The dark below whoever stands there.
        using var soft = SKShader.CreateRadialGradient(default, 1, [.. White, .. Faint, SKColors.Empty], [0, .5f, 1], SKShaderTileMode.Clamp);
        using var dark = SKColorFilter.CreateBlendMode(SKColors.Teal, SKBlendMode.SrcIn);
        using var shadow = new SKPaint { IsAntialias = true, Shader = soft, ColorFilter = dark, Color = Faint[0] };
        foreach (var turn in new[] { 0, 10 })
            yield return canvas =>
            {
                canvas.RotateDegrees(turn);
                canvas.Translate(8, 8);
                canvas.Scale(6, 2);
                canvas.DrawCircle(0, 0, 1, shadow);
            };
        using var large = new SKFont(font.Typeface, 3 * Side);
        foreach (var place in Places)
        {
            yield return canvas =>
            {
                place.Lay(canvas);
                canvas.DrawText("P", 0, 2 * Side, SKTextAlign.Left, large, paint);
            };
            yield return canvas =>
            {
                place.Lay(canvas);
                canvas.DrawRect(place.Shift, place.Shift, Side, Side, paint);
            };
            yield return canvas =>
            {
                place.Lay(canvas);
                canvas.DrawText("P", 0, Side, SKTextAlign.Left, font, paint);
            };
        }
    }

    /// <summary>A shader has a program of its own for what lies on pixels or between them, and for pictures with smaller copies of themselves.</summary>
    public static IEnumerable<Action<SKCanvas>> Of(Material material, GRContext context)
    {
        using var surface = SKSurface.Create(new SKImageInfo(Side - 1, Side - 1, Pixels.Order));
        using var picture = surface.Snapshot();
        using var sent = picture.ToTextureImage(context, true);
        using var paint = new SKPaint { IsAntialias = true, Color = SKColors.White };
        foreach (var seen in new[] { picture, sent })
        {
            using var shader = seen.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, Smooth, SKMatrix.CreateScale(.5f, .5f));
            material.SetTextures(seen);
            foreach (var shift in new[] { 0, .5f })
                yield return canvas => material.Draw(canvas, paint, SKRect.Create(shift, shift, Side, Side), shader, SKColors.White);
        }
    }
}
