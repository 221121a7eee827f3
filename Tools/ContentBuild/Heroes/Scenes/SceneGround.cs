using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Paints the place of a scene softer and simpler than those before it; it may be of one colour.</summary>
sealed class SceneGround(Scenery.Atlas places)
{
    public void Paint(SKCanvas c, SceneLayer layer, SceneView view, SceneLight light)
    {
        var (width, height) = (view.Size.Width, view.Size.Height);
        var place = places.Picture(layer.Words.Select(word => int.TryParse(word, out var number) ? number : 0).Append(view.Place).First(number => number > 0));
        var fit = MathF.Max(width / Space.Width, height / Space.Height) * 1.04f * layer.Size;
        // what is out of focus needs no fine drawing
        var coarse = layer.Blur < 4 ? 1 : 2;
        var seen = SKMatrix.CreateTranslation(-Space.Width / 2 - (width < height ? place.Shift : 0) - layer.X, -Space.Height / 2 - layer.Y)
            .PostConcat(SKMatrix.CreateScale(fit, fit)).PostConcat(SKMatrix.CreateRotationDegrees(layer.Turn))
            .PostConcat(SKMatrix.CreateTranslation(width / 2f, height / 2f));
        using var picture = Picture.Draw(width / coarse, height / coarse, scene =>
        {
            scene.Scale(1f / coarse);
            scene.Concat(seen);
            place.Paint(scene, view.Hour);
        });
        // light areas grow over the thin lines between them, as in a painted ground
        using var wider = Grown(picture, 1, 0);
        using var plain = Grown(wider, 0, 1);
        var spread = layer.Blur * .5f / coarse;
        using var soft = layer.Blur > 0 ? SKImageFilter.CreateBlur(spread, spread, SKShaderTileMode.Clamp) : null;
        using var far = new SKPaint { ImageFilter = soft };
        using var ground = Picture.Draw(picture.Width, picture.Height, sheet => sheet.DrawImage(plain, 0, 0, SKSamplingOptions.Default, far));
        using var tone = GroundTone.Filter(layer.Or(light.Far).Mix(Tone.White, .3f), light.Sunlit);
        using var toned = new SKPaint { ColorFilter = tone };
        c.DrawImage(ground, SKRect.Create(width, height), new SKSamplingOptions(SKFilterMode.Linear), toned);
        if (layer.Has("legible")) Signs();
        // what is far lies in the scene's own light
        var haze = light.Far.Mix(light.Key, .5f).Mix(Tone.White, .35f);
        c.Wash(SKBlendMode.SrcOver, seen.MapPoint(Space.Width / 2 + place.Shift, Scenery.Stage.Horizon), 300 * fit, haze.Fade(.05f), haze.Fade(.04f),
            haze.Fade(.02f), haze.Fade(0));
        // lightest behind the head, and deep towards the edges
        c.Wash(SKBlendMode.Multiply, view.Face, 1050, Tone.White, Sunk(.16f), Sunk(.4f), Sunk(.62f));
        var glow = light.Key.Mix(Tone.White, .35f);
        // and plainer there, so that hair stands out
        var air = light.Far.Mix(glow, .55f);
        c.Wash(SKBlendMode.SrcOver, view.Face, 620, air.Fade(.07f), air.Fade(.05f), air.Fade(0));
        c.Wash(SKBlendMode.Overlay, view.Face, 560, glow.Fade(.18f), glow.Fade(.08f), glow.Fade(0));
        c.Wash(SKBlendMode.SoftLight, light.Lamp, 1000 * light.Strength, light.Key.Fade(.5f), light.Key.Fade(.14f), light.Key.Fade(0));

        SKColor Sunk(float depth) => Tone.White.Mix(light.Deep, depth);

        // letters out of focus look like a fault of the eye
        void Signs()
        {
            using var outlines = new SKPathBuilder();
            using var sharp = Picture.Draw(width, height, scene =>
            {
                scene.Concat(seen);
                place.Paint(scene, view.Hour, outlines);
            });
            using var signs = outlines.Detach();
            // though not as sharp as who stands before them
            using var slight = SKImageFilter.CreateBlur(.9f, .9f);
            using var readable = new SKPaint { ColorFilter = tone, ImageFilter = slight, Color = Tone.White.Fade(.78f) };
            c.Inside(signs, () => c.DrawImage(sharp, 0, 0, SKSamplingOptions.Default, readable));
        }
    }

    /// <summary>The lightest of three neighbours wins. Skia's filter for this takes half a second.</summary>
    static SKImage Grown(SKImage picture, int across, int down) => Picture.Draw(picture.Width, picture.Height, c =>
    {
        using var lighter = new SKPaint { BlendMode = SKBlendMode.Lighten };
        c.DrawImage(picture, 0, 0, SKSamplingOptions.Default);
        c.DrawImage(picture, across, down, SKSamplingOptions.Default, lighter);
        c.DrawImage(picture, -across, -down, SKSamplingOptions.Default, lighter);
    });
}
