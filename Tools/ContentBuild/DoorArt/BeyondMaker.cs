using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.DoorArt;

/// <summary>What of a hero reaches beyond the picture of the rarest cards, to be laid over the frame: a blade, a scarf, a wing.</summary>
public sealed class BeyondMaker : IMaker
{
    /// <summary>Of the card's full picture on each side.</summary>
    const int Margin = GloryPainter.Margin;

    /// <summary>Pixels of this picture for one of the card's.</summary>
    const float Scale = .44f;

    /// <summary>By how much the game shows the card's picture larger than its frame.</summary>
    const float Closer = 1.26f;

    /// <summary>How much of the card's picture lies under the frame, and over how much the hero fades out towards this picture's own edge.</summary>
    const float Edge = 60, Fade = 90, Soft = 12;

    /// <summary>The frame's seal reaches farther into the card: how far above its middle it is, and half its width.</summary>
    const float SealAbove = 537, Seal = 112;

    public IReadOnlyList<string> Sources => ["Tools/ContentBuild/DoorArt/BeyondMaker.cs", .. new CardMaker().Sources];

    public IEnumerable<Product> Products(string root)
    {
        var book = LookBook.Of(root);
        var painter = new GloryPainter(book);
        return book.Cards.Where(static card => card.Rarity == Rarity.Ssr).Select(card => new Product(
            $"Application/Resource/UI/Scene/Gasha/Img/IconGasha/Beyond_{card.Hero:0000}.png",
            card.Source + book.SourceOf(card.Hero, card.Costume, card.Pose, card.Face), () => Paint(painter, card)));
    }

    static byte[] Paint(GloryPainter painter, CardLook card)
    {
        const int width = CardPainter.Width + 2 * Margin, height = CardPainter.Height + 2 * Margin;
        using var hero = painter.Lit(card, Scale);
        return Picture.Photo(hero.Width, hero.Height, c =>
        {
            using var vivid = FilmPrint.Vivid();
            using var print = new SKPaint { ColorFilter = vivid };
            // it falls on the frame
            c.Layer(SKBlendMode.SrcOver, () => c.Move(-14 * Scale, 26 * Scale, () => c.Silhouette(hero, Tone.Ink.Fade(.6f), 0)), 12 * Scale);
            c.DrawImage(hero, 0, 0, SKSamplingOptions.Default, print);
            c.Bloom(hero, .16f, Scale);
            c.Scale(Scale);
            var (wide, high) = (CardPainter.Width / Closer - 2 * Edge, CardPainter.Height / Closer - 2 * Edge);
            // one runs into the other
            using var soft = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, Soft);
            using var clear = new SKPaint { BlendMode = SKBlendMode.DstOut, MaskFilter = soft };
            using var card = Geo.Round(SKRect.Create((width - wide) / 2, (height - high) / 2, wide, high), 0);
            using var seal = Geo.Disc(width / 2f, height / 2f - SealAbove, Seal);
            using var inside = card.Op(seal, SKPathOp.Difference);
            c.DrawPath(inside, clear);
            Fades(new(0, 0), new(Fade, 0));
            Fades(new(width, 0), new(width - Fade, 0));
            Fades(new(0, 0), new(0, Fade));
            Fades(new(0, height), new(0, height - Fade));

            void Fades(SKPoint from, SKPoint to) => c.Wash(SKBlendMode.DstIn, from, to, Tone.White.Fade(0), Tone.White);
        });
    }
}
