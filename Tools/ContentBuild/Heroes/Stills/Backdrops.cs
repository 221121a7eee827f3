using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Scenery;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Places out of focus, as far away as they are behind somebody who is looked at.</summary>
sealed class Backdrops(Scenery.Atlas places)
{
    readonly Kept<(int Place, Hour Hour, int Width, int Height), SKImage> _pictures = new(view =>
    {
        var (place, width, height) = (places.Picture(view.Place), view.Width, view.Height);
        using var scene = Picture.Draw(width / 2, height / 2, c =>
        {
            var fit = MathF.Max(width / Space.Width, height / Space.Height) * 1.06f / 2;
            c.Translate(width / 4f - (Space.Width / 2 + (width < height ? place.Shift : 0)) * fit, -height * .015f);
            c.Scale(fit);
            place.Paint(c, view.Hour);
        });
        using var blur = SKImageFilter.CreateBlur(1.5f, 1.5f, SKShaderTileMode.Clamp);
        using var soft = new SKPaint { ImageFilter = blur };
        using var far = Picture.Draw(width / 2, height / 2, c => c.DrawImage(scene, 0, 0, SKSamplingOptions.Default, soft));
        return Picture.Draw(width, height, c => c.DrawImage(far, SKRect.Create(width, height), new SKSamplingOptions(SKCubicResampler.Mitchell)));
    });

    public SKImage Get(int place, Hour hour, int width, int height) => _pictures.Get((place, hour, width, height));

    /// <summary>What the sheets say about a place, to tell whether a picture is out of date.</summary>
    public string SourceOf(int place) => places.Picture(place).Source;
}
