using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Cuts a hero in the suit out of the light of the rarest card.</summary>
static class GloryCutout
{
    const float Outline = 5;

    public static CardLook CardOf(LookBook book, int hero) => book.Cards.First(card => card.Hero == hero && card.Rarity == Rarity.Ssr);

    /// <param name="face">where the face is in the picture</param>
    /// <param name="rim">width of the white rim that posters have; without one there is only an outline</param>
    public static SKImage Shoot(LookBook book, Studio studio, CardLook card, SKSizeI size, SKPoint face, float scale, float rim)
    {
        using var figure = SculptPainter.Of(book, studio, card, size, face, scale, rim > 0).Paint();
        return Picture.Draw(size.Width, size.Height, c =>
        {
            if (rim > 0) c.Silhouette(figure, Tone.White, rim);
            c.Silhouette(figure, Tone.Ink, rim > 0 ? rim / 3 : Outline);
            c.DrawImage(figure, 0, 0, SKSamplingOptions.Default);
        });
    }
}
