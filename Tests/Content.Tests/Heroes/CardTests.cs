/*
 * Paints just the weapon of each of the rarest cards and counts how much of it falls inside the
 * card. Cards are measured in parallel, each with a Studio of its own, and those below the limit
 * are named in the failure.
 */
using Pelso.ContentBuild.Heroes;
using SkiaSharp;

namespace Pelso.Content.Tests.Heroes;

public sealed class CardTests
{
    /// <summary>
    /// An eighth of the size in each direction, so a sixty-fourth of the pixels to paint and count.
    /// </summary>
    const int Coarse = 8, Width = CardPainter.Width / Coarse, Height = CardPainter.Height / Coarse;

    [Fact]
    public void The_weapons_of_the_rarest_cards_are_not_cut_off()
    {
        const float whole = .8f;
        var book = new LookBook(Checkout.Find());

        Assert.Empty(
            from shown in book.Cards.Where(card => card.Rarity == Rarity.Ssr).AsParallel()
                .Select(card => (card.Hero, Share: Inside(book, card))).ToList()
            where shown.Share < whole
            select $"{book.Hero(shown.Hero).Name} shows {shown.Share:P0}");
    }

    /// <summary>The share of the weapon that lies within the picture.</summary>
    static float Inside(LookBook book, CardLook card)
    {
        // The canvas is three cards wide and high with the card in the middle, so that what sticks
        // out is painted and can be counted. The face moves along by one card.
        var (studio, face) = (new Studio(book), new SKPoint(Width + CardPainter.Face(card).X / Coarse, Height + CardPainter.Face(card).Y / Coarse));
        using var shape = SculptPainter.Of(book, studio, card, new(Width * 3, Height * 3), face, CardPainter.Scale(card) / Coarse,
            static (glory, suit) => glory.OnCard(suit)).Shape(FigurePart.Weapon);
        // Each clearly opaque pixel counts 1 inside the middle field and 0 outside; their average
        // is the share. With 790 of 1000 inside it is .79, which fails. No pixels at all give 1.
        using var bitmap = SKBitmap.FromImage(shape);
        // one who rides on a weapon holds none
        return bitmap.Pixels.Index().Where(pixel => pixel.Item.Alpha > 128)
            .Select(pixel => (X: pixel.Index % (Width * 3), Y: pixel.Index / (Width * 3)))
            .Select(at => at.X is >= Width and < Width * 2 && at.Y is >= Height and < Height * 2 ? 1f : 0).DefaultIfEmpty(1).Average();
    }
}
