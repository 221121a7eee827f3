namespace Pelso.Engine.Drawing;

/// <summary>
/// Draws once, unseen, what the great moments are made of: OpenGL makes a program for each kind at its first use, for which a fight or a dialog would
/// stand still. Each program keeps its memory, so that what is seldom drawn is not among them.
/// </summary>
static class FirstStrokes
{
    const int Side = 16;

    static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear), Shrunk = new(SKFilterMode.Linear, SKMipmapMode.Linear);

    /// <summary>
    /// OpenGL in software makes other programs where a side is a power of two, and for what has smaller copies of itself, as pictures that are sent
    /// ahead may have. The first two are by far the most usual.
    /// </summary>
    static readonly Kind[] Kinds =
    [
        new(Side - 1, Side - 1, false), new(Side - 1, Side - 1, true), new(Side, Side, false), new(Side, Side, true),
        new(Side, Side - 1, false), new(Side - 1, Side, false),
    ];

    static readonly SKColor[] White = [SKColors.White], Faint = [SKColors.White.WithAlpha(99)];

    static readonly Place Whole = new(0, 0, 0, Cut.None), Between = new(.5f, 0, 0, Cut.None), Turned = new(.5f, 10, 0, Cut.None),
        Tilted = new(.5f, 10, 0, Cut.Tilted);

    static readonly Place[] CutPlaces =
    [
        new(.5f, 0, 0, Cut.Shape), new(.5f, 0, 0, Cut.Corners), new(.5f, 10, 0, Cut.Window), new(.5f, 10, 0, Cut.Shape), new(.5f, 10, .3f, Cut.None), Tilted,
    ];

    readonly record struct Kind(int Width, int Height, bool CanShrink);

    /// <summary>What a mask leaves: all, an upright rectangle, a tilted one, one with a leaning end, or one without two corners.</summary>
    enum Cut { None, Window, Tilted, Shape, Corners }

    /// <summary>How a thing lies on the screen: on its pixels or between them, upright, turned or leaning, whole or cut.</summary>
    readonly record struct Place(float Shift, float Turn, float Lean, Cut Cut)
    {
        public void Lay(SKCanvas canvas)
        {
            var window = new SKRect(1.3f, 1.3f, Side - 1.3f, Side - 1.3f);
            if (Cut == Cut.Window) canvas.ClipRect(window, SKClipOperation.Intersect, true);
            canvas.RotateDegrees(Turn);
            canvas.Skew(Lean, 0);
            if (Cut == Cut.Tilted) canvas.ClipRect(window, SKClipOperation.Intersect, true);
            if (Cut is not (Cut.Shape or Cut.Corners)) return;
            using var outline = Cut == Cut.Shape
                ? Geo.Poly(0, new(1, 1), new(Side, 1), new(Side - 4, Side), new(1, Side))
                : Geo.Poly(0, new(4, 1), new(Side, 1), new(Side, Side - 4), new(Side - 4, Side), new(1, Side), new(1, 4));
            canvas.ClipPath(outline, SKClipOperation.Intersect, true);
        }
    }

    /// <returns>each to be drawn in a batch of its own: what is drawn in one gets a program for all of it</returns>
    public static IEnumerable<Action<SKCanvas>> All(GRContext context)
    {
        using var sheet = SKSurface.Create(context, true, new SKImageInfo(Side, Side, Pixels.Order));
        foreach (var stroke in Shapes()) yield return stroke;
        foreach (var kind in Kinds)
        {
            using var picture = Picture(context, kind);
            foreach (var stroke in Images(picture, [Whole, Between, Turned]).Concat(Meshes(picture, kind.CanShrink ? Shrunk : Smooth))) yield return stroke;
        }
        foreach (var kind in Kinds[..2])
        {
            using var picture = Picture(context, kind);
            foreach (var stroke in CutImages(picture).Concat(Shrinking(kind)).Concat(Materials(picture))) yield return stroke;
            // A figure in the light of its place is drawn apart first, and so is what a mask cuts to a shape.
            foreach (var stroke in Meshes(picture, kind.CanShrink ? Shrunk : Smooth).Concat(Images(picture, [Between])))
                yield return _ => Draw(stroke, sheet.Canvas);
        }
    }

    static SKImage Picture(GRContext context, Kind kind)
    {
        using var surface = SKSurface.Create(new SKImageInfo(kind.Width, kind.Height, Pixels.Order));
        using var picture = surface.Snapshot();
        return picture.ToTextureImage(context, kind.CanShrink);
    }

    public static void Draw(Action<SKCanvas> stroke, SKCanvas canvas)
    {
        using var restoring = new SKAutoCanvasRestore(canvas);
        canvas.ResetMatrix();
        stroke(canvas);
    }

    static IEnumerable<Action<SKCanvas>> Images(SKImage picture, Place[] places)
    {
        using var tint = SKColorFilter.CreateBlendMode(SKColors.Teal, SKBlendMode.Modulate);
        foreach (var place in places)
            foreach (var blend in new[] { SKBlendMode.SrcOver, SKBlendMode.Plus })
                foreach (var filter in new[] { null, tint })
                    foreach (var colors in new[] { White, Faint, [.. White, .. Faint] })
                        yield return canvas => Draw(canvas, picture, place, blend, filter, colors);
        foreach (var colors in new[] { White, Faint })
        {
            yield return canvas => Draw(canvas, picture, Whole, SKBlendMode.SrcOver, null, colors, false);
            // What is turned and larger than the screen.
            yield return canvas =>
            {
                using var shader = picture.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, Smooth, SKMatrix.CreateScale(2, 2));
                using var paint = new SKPaint { IsAntialias = true, Shader = shader, Color = colors[0] };
                canvas.RotateDegrees(10);
                canvas.DrawPaint(paint);
            };
        }
    }

    static IEnumerable<Action<SKCanvas>> CutImages(SKImage picture)
    {
        using var tint = SKColorFilter.CreateBlendMode(SKColors.Teal, SKBlendMode.Modulate);
        foreach (var place in CutPlaces)
            foreach (var filter in place.Turn == 0 ? [null] : new[] { null, tint })
                foreach (var colors in place.Turn == 0 ? [White] : new[] { White, Faint })
                    yield return canvas => Draw(canvas, picture, place, SKBlendMode.SrcOver, filter, colors);
        // What a mask cuts to the shape of a picture.
        yield return canvas =>
        {
            using var shape = picture.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, Smooth);
            using var keep = new SKPaint { Shader = shape, BlendMode = SKBlendMode.DstIn };
            canvas.SaveLayer();
            canvas.DrawPaint(keep);
            canvas.Restore();
        };
    }

    static void Draw(SKCanvas canvas, SKImage picture, Place place, SKBlendMode blend, SKColorFilter? filter, SKColor[] colors, bool isScaled = true)
    {
        using var paint = new SKPaint { IsAntialias = true, BlendMode = blend, ColorFilter = filter };
        place.Lay(canvas);
        // What has its own size lies on its very pixels.
        var size = place == Whole && !isScaled ? picture.Width : Side - 4;
        foreach (var color in colors)
        {
            paint.Color = color;
            canvas.DrawImage(picture, picture.Info.Rect, SKRect.Create(place.Shift, place.Shift, size, size), Smooth, paint);
        }
    }

    /// <summary>Figures, which may fade or flash, whose eyes are cut to their rims, and which turn when the camera shakes; and sparks.</summary>
    static IEnumerable<Action<SKCanvas>> Meshes(SKImage picture, SKSamplingOptions sampling)
    {
        using var flash = SKColorFilter.CreateBlendMode(SKColors.White, SKBlendMode.SrcATop);
        SKPoint[] places = [new(0, 0), new(Side, 0), new(0, Side)];
        using var corners = SKVertices.CreateCopy(SKVertexMode.Triangles, places, places, null);
        using var ending = SKVertices.CreateCopy(SKVertexMode.Triangles, places, places, [.. White, .. Faint, .. Faint]);
        using var shader = picture.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, sampling);
        using var star = Geo.Star(8, 8, 8, 5, .4f);
        foreach (var (mesh, filter, colors, turns) in new[]
        {
            (corners, null, [.. White, .. Faint], [0, 10]), (corners, flash, White, [0]),
            (ending, null, White, [10]), (ending, flash, new[] { White[0], Faint[0] }, new[] { 0, 10 }),
        })
            foreach (var color in colors)
                foreach (var turn in turns)
                    yield return canvas =>
                    {
                        using var paint = new SKPaint { Shader = shader, ColorFilter = filter, Color = color };
                        canvas.Scale(.9f);
                        canvas.RotateDegrees(turn);
                        canvas.DrawVertices(mesh, SKBlendMode.Modulate, paint);
                    };
        yield return canvas =>
        {
            using var paint = new SKPaint { Shader = shader };
            canvas.Scale(.9f);
            canvas.ClipPath(star, SKClipOperation.Intersect, true);
            canvas.DrawVertices(corners, SKBlendMode.Modulate, paint);
        };
        foreach (var (colors, turn) in new[] { (Faint, 10), ([.. White, .. Faint], 0) })
            yield return canvas =>
            {
                using var paint = new SKPaint { IsAntialias = true };
                var (part, place) = (SKRect.Create(Side, Side), SKRotationScaleMatrix.Create(1, .2f, 0, 0, 0, 0));
                canvas.Scale(.9f);
                canvas.RotateDegrees(turn);
                canvas.DrawAtlas(picture, [.. colors.Select(_ => part)], [.. colors.Select(_ => place)], colors, SKBlendMode.Modulate, Smooth, paint);
            };
    }

    /// <summary>Each shader over a picture, and each light over a figure, which it sees point by point.</summary>
    static IEnumerable<Action<SKCanvas>> Materials(SKImage picture)
    {
        using var tint = SKColorFilter.CreateBlendMode(SKColors.Teal, SKBlendMode.Modulate);
        foreach (var name in Material.Names.ToArray())
        {
            var isLight = name.EndsWith("Light", StringComparison.Ordinal);
            using var seen = picture.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp,
                new(isLight ? SKFilterMode.Nearest : SKFilterMode.Linear), SKMatrix.CreateScaleTranslation(.9f, .9f, .5f, .5f));
            using var shader = Material.Sample(name, seen, SKMatrix.CreateTranslation(.5f, .5f));
            var last = isLight ? (Between, Faint[0]) : (Tilted, White[0]);
            foreach (var (place, color) in new[] { (Whole, White[0]), (Whole, Faint[0]), (Between, White[0]), last })
                yield return canvas =>
                {
                    using var paint = new SKPaint { IsAntialias = true, Shader = shader, ColorFilter = tint, Color = color };
                    place.Lay(canvas);
                    canvas.DrawRect(place.Shift, place.Shift, Side, Side, paint);
                };
        }
    }

    /// <summary>What shrinks gets smaller copies of the texture that is there already.</summary>
    static IEnumerable<Action<SKCanvas>> Shrinking(Kind kind)
    {
        using var surface = SKSurface.Create(new SKImageInfo(kind.Width, kind.Height));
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
        using var glow = new SKPaint { IsAntialias = true, BlendMode = SKBlendMode.Plus };
        // Letters come first, as the sheet on which OpenGL keeps them takes four megabytes.
        yield return canvas => canvas.DrawText("P", 0, Side, SKTextAlign.Left, font, paint);
        yield return canvas => canvas.DrawPath(star, paint);
        yield return canvas => canvas.DrawRect(0, 0, Side, Side, glow);
        foreach (var place in CutPlaces[2..].Prepend(new(.5f, 0, 0, Cut.Window)).Prepend(Between).Prepend(Whole))
        {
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
        // The shadow of a fighter.
        using var soft = SKShader.CreateRadialGradient(default, 1, [SKColors.White, Faint[0], SKColors.Empty], [0, .5f, 1], SKShaderTileMode.Clamp);
        using var dark = SKColorFilter.CreateBlendMode(SKColors.Black, SKBlendMode.SrcIn);
        yield return canvas =>
        {
            using var shadow = new SKPaint { IsAntialias = true, Shader = soft, ColorFilter = dark, Color = Faint[0] };
            canvas.Scale(Side, Side / 4f);
            canvas.DrawCircle(0, 0, 1, shadow);
        };
    }
}
