/*
 * Paints the things of a scene, one layer at a time. Paint goes through Thing, which checks the
 * layer's word against SetPieces and lays the piece down with its tint, blur and blending; an
 * animal is then painted again by Light, shaded by the scene's light. Both place the piece through
 * Draw, so the two passes lie on each other. Float, Loupe and Reflect are entrances of their own,
 * and Loupe enlarges what is already on the surface, so it has to come after that.
 */
using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Paints all of a scene that is neither its place nor one of its people.</summary>
static class SceneThings
{
    public static void Paint(SKCanvas c, SceneLayer layer, SceneView view, SceneLight light, Crowd? crowd)
    {
        // Goes first, because it turns an unknown word into a ContentException before anything
        // else looks that word up.
        Thing(c, layer, light);
        if (!SetPieces.IsShadow(layer.What)) crowd?.Hide(() => Draw(crowd.Behind, layer));
        if (SetPieces.IsAnimal(layer.What)) Light(c, layer, view, light);
    }

    public static void Float(SKCanvas c, SceneLayer layer, SceneView view)
    {
        if (!RowWords.TryWord<Drift>(layer.Word(0), out var kind)) throw new ContentException($"scenes.tsv, {layer.Scene}: no '{layer.Word(0)}' float there");
        c.Layer(SKBlendMode.SrcOver, () => c.Drift(kind, view.Size.Width, view.Size.Height, layer.Or(view.Colour), view.Seed, layer.Has("near")), layer.Blur);
    }

    /// <summary>Shows what is painted at its middle larger, within 46 units.</summary>
    public static void Loupe(SKCanvas c, SceneLayer layer)
    {
        const float power = 1.6f;
        var radius = 46 * CardPainter.HeadToHips * layer.Size;
        // Taken before the glass is painted, from a canvas that must have a surface. The copy is
        // in surface pixels, so layer.X and layer.Y fit it only while the canvas is untransformed.
        using var seen = c.Surface!.Snapshot();
        var middle = new SKPoint(layer.X, layer.Y) + layer.Aside;
        using var glass = Geo.Disc(middle.X, middle.Y, radius);
        c.Inside(glass, () =>
        {
            c.Translate(middle.X, middle.Y);
            c.Scale(power);
            // The point at layer.X, layer.Y lands on the middle of the glass, even where Aside
            // moves the glass away from it. What is 10 to the right of that point shows 16 to the
            // right.
            c.DrawImage(seen, -layer.X, -layer.Y, new SKSamplingOptions(SKCubicResampler.Mitchell));
        });
    }

    /// <summary>The hollow of a spoon shows whoever looks into it, up to its rim.</summary>
    public static void Reflect(SKCanvas c, SceneLayer layer, Action paint)
    {
        var silver = Shades.Of(Tone.Silver);
        using var hollow = Curve.Closed("0,-92 44,-76 68,-34 66,8 48,48 20,82 0,92 -20,82 -48,48 -66,8 -68,-34 -44,-76");
        // Doubled and turned about its own middle before it is moved: the top at 0,-92 ends about
        // 22 to the right of the layer's point and 143 above it.
        hollow.Transform(SKMatrix.CreateScale(2, 2).PostConcat(SKMatrix.CreateRotationDegrees(7))
            .PostConcat(SKMatrix.CreateTranslation(layer.X, layer.Y + 40)));
        c.Fill(hollow, Tone.Hex("C8B8F8"), Tone.Hex("8A6AD8"));
        c.Inside(hollow, () =>
        {
            paint();
            c.Wash(SKBlendMode.SoftLight, new SKPoint(layer.X - 140, layer.Y - 140), new SKPoint(layer.X + 140, layer.Y + 200), Tone.White.Fade(.5f),
                Tone.White.Fade(0), silver.Line.Fade(.6f));
        });
        c.Line(hollow, silver.Line, 5);
    }

    static void Thing(SKCanvas c, SceneLayer layer, SceneLight light)
    {
        if (!SetPieces.Knows(layer.What)) throw new ContentException($"scenes.tsv, {layer.Scene}: there is no thing '{layer.What}'");
        var isShadow = SetPieces.IsShadow(layer.What);
        // "lit" wins over "dark", and a shadow is not tinted, whatever else its row says.
        using var tint = layer.Has("lit") || isShadow ? null : light.OnThings(layer.Has("dark") ? .85f : .16f);
        using var soft = layer.Blur > 0 ? SKImageFilter.CreateBlur(layer.Blur, layer.Blur) : null;
        using var how = new SKPaint { ColorFilter = tint, ImageFilter = soft, BlendMode = Mode(layer, isShadow) };
        Lay(how);
        if (!layer.Has("sunny")) return;
        using var sun = light.Sunny();
        using var bright = new SKPaint { ColorFilter = sun, BlendMode = SKBlendMode.Overlay };
        Lay(bright);

        void Lay(SKPaint paint)
        {
            // Tint, blur and blending act on the finished thing when the layer is restored, not on
            // each stroke, so overlapping parts don't show through.
            c.SaveLayer(paint);
            Draw(c, layer);
            c.Restore();
        }
    }

    static SKBlendMode Mode(SceneLayer layer, bool isShadow) =>
        isShadow ? SKBlendMode.Multiply : layer.Has("shines") ? SKBlendMode.Overlay : SKBlendMode.SrcOver;

    static void Draw(SKCanvas c, SceneLayer layer) =>
        c.Move(layer.X, layer.Y, () => SetPieces.Draw(c, layer), layer.Size * CardPainter.HeadToHips, layer.Turn, layer.Has("mirrored"));

    /// <summary>An animal has its lit side and its shade like the people beside it.</summary>
    static void Light(SKCanvas c, SceneLayer layer, SceneView view, SceneLight light)
    {
        var (at, scale) = (new SKPoint(layer.X, layer.Y - 130 * CardPainter.HeadToHips * layer.Size), layer.Size * CardPainter.HeadToHips);
        // without the soft shadow on the ground
        using var body = SKColorFilter.CreateColorMatrix([1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 3, -1.765f]);
        // New alpha is 3 * alpha - 1.765: .5 falls below 0 and vanishes, while all above about .92
        // becomes solid.
        using var alone = new SKPaint { ColorFilter = body };
        using var animal = Picture.Draw(view.Size.Width, view.Size.Height, sheet =>
        {
            sheet.SaveLayer(alone);
            Draw(sheet, layer);
            sheet.Restore();
        });
        var cast = light.Falling(at) with { IsOnLimb = true, Depth = .85f };
        using var shaded = Picture.Draw(view.Size.Width, view.Size.Height, sheet => cast.Draw(sheet, animal, scale, null));
        using var lit = light.On(shaded, at, scale);
        using var soft = layer.Blur > 0 ? SKImageFilter.CreateBlur(layer.Blur, layer.Blur) : null;
        using var how = new SKPaint { ImageFilter = soft };
        // what it stands on is dark close by its feet
        c.Layer(SKBlendMode.Multiply, () =>
        {
            // Two shadows, 2.5 and 7 units down and shifted aside in proportion; both values grow
            // with the animal.
            foreach (var near in new[] { 2.5f, 7 })
                SceneLight.Below(c, animal, SKMatrix.CreateTranslation(light.Aside(at) * near * scale, near * scale), near * .8f * scale);
            // Keeps the shadow only near the ground: nothing 44 units up, half at 27, all of it at
            // 10. DstIn would erase the scene itself if this were not in a layer of its own.
            c.Wash(SKBlendMode.DstIn, new SKPoint(layer.X, layer.Y - 44 * scale), new SKPoint(layer.X, layer.Y - 10 * scale), Tone.White.Fade(0), Tone.White);
        });
        // Covers the body that Thing painted, but leaves its soft ground shadow visible, since
        // that was filtered out of this picture.
        c.DrawImage(lit, 0, 0, SKSamplingOptions.Default, how);
    }
}
