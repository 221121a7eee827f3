using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.Finale;

/// <summary>The hero in the suit from head to foot, in the pose of the rarest card. What is lowest touches the picture's lower edge.</summary>
/// <param name="Tip">of the weapon, if one sees it</param>
sealed record WholeHero(SKImage Picture, SKPoint Eye, SKPoint? Tip)
{
    public const int Width = 1200, Height = 800;

    /// <summary>Of the sheet on which the figure finds room, whatever it reaches out with.</summary>
    const int Sheet = 1800;

    /// <summary>Pixels per unit of the head on that sheet, and how much larger the figure may become.</summary>
    const float Scale = .6f, Most = 1.15f;

    const float Edge = 6;

    /// <summary>From the middle of the face, in its units.</summary>
    const float EyeAside = 26;

    public static WholeHero Paint(LookBook book, Studio studio, CardLook card)
    {
        var (look, face) = (card with { Face = book.Suit(card.Hero).Face }, new SKPoint(Sheet / 2f, Sheet * .4f));
        using var figure = SculptPainter.Of(book, studio, look, new(Sheet, Sheet), face, Scale).Paint();
        var painted = GloryLight.Painted(GloryLight.Small(figure))!.Value;
        var larger = MathF.Min(Most, MathF.Min((Width - 2 * Edge) / painted.Width, (Height - 2 * Edge) / painted.Height));
        var view = SKMatrix.CreateTranslation(-painted.MidX, -painted.Bottom)
            .PostConcat(SKMatrix.CreateScaleTranslation(larger, larger, Width / 2f, Height - Edge));
        using var vivid = FilmPrint.Vivid();
        using var print = new SKPaint { ColorFilter = vivid };
        var picture = Brushes.Picture.Draw(Width, Height, c =>
        {
            c.Concat(view);
            c.DrawImage(figure, 0, 0, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear), print);
        });
        var tip = FarthestOfWeapon(book, studio, look, face);
        return new(picture, view.MapPoint(face + new SKPoint(EyeAside * Scale, 0)), tip is { } at ? view.MapPoint(at) : null);
    }

    public byte[] Shining() => Brushes.Picture.Photo(Width, Height, c =>
    {
        c.DrawImage(Picture, 0, 0, SKSamplingOptions.Default);
        c.Bloom(Picture, .14f);
    });

    static SKPoint? FarthestOfWeapon(LookBook book, Studio studio, CardLook card, SKPoint face)
    {
        const int coarse = 4;
        using var weapon = SculptPainter.Of(book, studio, card, new(Sheet / coarse, Sheet / coarse), face.Times(1f / coarse), Scale / coarse)
            .Shape(FigurePart.Weapon);
        using var pixels = weapon.PeekPixels();
        return Enumerable.Range(0, pixels.Width * pixels.Height).Where(i => pixels.GetPixelColor(i % pixels.Width, i / pixels.Width).Alpha > 128)
            .Select(i => (SKPoint?)new SKPoint(i % pixels.Width, i / pixels.Width).Times(coarse)).MaxBy(at => SKPoint.Distance(at!.Value, face));
    }
}
