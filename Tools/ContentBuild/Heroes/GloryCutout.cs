namespace Pelso.ContentBuild.Heroes;

/// <summary>Cuts a hero in the suit out of the light of the rarest card, for posters.</summary>
static class GloryCutout
{
    public static CardLook CardOf(LookBook book, int hero) => book.Cards.First(card => card.Hero == hero && card.Rarity == Rarity.Ssr);

    /// <param name="face">where the face is in the picture</param>
    public static SKImage Shoot(LookBook book, Studio studio, CardLook card, SKSizeI size, SKPoint face, float scale) =>
        SculptPainter.Of(book, studio, card, size, face, scale, static (glory, suit) => glory.Poster(suit)).Paint();
}
