using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.DoorArt;

/// <summary>What of a hero reaches beyond the picture of the rarest cards, to be laid over the frame: a blade, a scarf, a wing.</summary>
public sealed class BeyondMaker : IMaker
{
    /// <summary>Of the card's full picture on each side.</summary>
    const int Margin = GloryPainter.Margin;

    /// <summary>Pixels of this picture for one of the card's.</summary>
    const float Scale = .4625f;

    /// <summary>How much of the card's edge lies under the frame, and where the hero's feet stay within it.</summary>
    const float Edge = 10, Above = .5f, Below = .66f;

    public IReadOnlyList<string> Sources => ["Tools/ContentBuild/DoorArt/BeyondMaker.cs", .. HeroMaker.Paints];

    public IEnumerable<Product> Products(string root)
    {
        var book = new LookBook(root);
        var painter = new GloryPainter(book, new Studio(book));
        return book.Cards.Where(static card => card.Rarity == Rarity.Ssr).Select(card => new Product(
            $"Application/Resource/UI/Scene/Gasha/Img/IconGasha/Beyond_{card.Hero:0000}.png",
            card.Source + book.SourceOf(card.Hero, card.Costume, card.Pose, card.Face), () => Paint(painter, card)));
    }

    static byte[] Paint(GloryPainter painter, CardLook card)
    {
        const int width = CardPainter.Width + 2 * Margin, height = CardPainter.Height + 2 * Margin;
        return Picture.Photo((int)(width * Scale), (int)(height * Scale), c =>
        {
            using var vivid = FilmPrint.Of((1.13f, -.09f, -.03f), (-.04f, 1.08f, -.03f), (-.04f, -.07f, 1.13f));
            using var print = new SKPaint { ColorFilter = vivid };
            c.DrawImage(painter.Alone(card), SKRect.Create(width * Scale, height * Scale), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear), print);
            c.Scale(Scale);
            using var clear = new SKPaint { BlendMode = SKBlendMode.Clear, IsAntialias = true };
            c.DrawRect(SKRect.Create(Margin + Edge, Margin + Edge, CardPainter.Width - 2 * Edge, height), clear);
            c.Wash(SKBlendMode.DstIn, new SKPoint(0, Margin + CardPainter.Height * Above), new SKPoint(0, Margin + CardPainter.Height * Below), Tone.White,
                Tone.White.Fade(0));
        });
    }
}
