using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.DoorArt;

/// <summary>The hero of a rarest card alone, who steps out of its frame: a blade, a scarf or a wing does not end where the card does.</summary>
public sealed class BeyondMaker : IMaker
{
    const int Margin = GloryPainter.Margin;

    /// <summary>Of the card's picture with the room round it.</summary>
    public const int Width = CardPainter.Width + 2 * Margin, Height = CardPainter.Height + 2 * Margin;

    /// <summary>Pixels of this picture for one of the card's.</summary>
    const float Scale = .54f;

    /// <summary>By how much the game shows the card's picture larger than its frame.</summary>
    const float Closer = 1.26f;

    /// <summary>How far the frame reaches over the card and beyond it, and over how much the hero fades out towards this picture's own edge.</summary>
    const float Edge = 60, Beyond = 30, Fade = 60, Soft = 12;

    public IReadOnlyList<string> Sources => ["Tools/ContentBuild/DoorArt/BeyondMaker.cs", .. new CardMaker().Sources];

    public IEnumerable<Product> Products(string root)
    {
        var book = LookBook.Of(root);
        var painter = new GloryPainter(book);
        return book.Cards.Where(static card => card.Rarity == Rarity.Ssr).Select(card => new Product(
            $"Application/Resource/UI/Scene/Gasha/Img/IconGasha/Beyond_{card.Hero:0000}.png",
            card.Source + book.SourceOf(card.Hero, card.Costume, card.Pose, card.Face), () => Paint(painter, card)));
    }

    /// <summary>Where the face is on the card's picture with the room round it.</summary>
    internal static SKPoint Face(CardLook card) => CardPainter.Face(card) + new SKPoint(Margin, Margin);

    static byte[] Paint(GloryPainter painter, CardLook card)
    {
        using var hero = painter.Lit(card, Scale);
        return Picture.Photo(hero.Width, hero.Height, c =>
        {
            Shadow(c, hero);
            using var vivid = FilmPrint.Vivid();
            using var print = new SKPaint { ColorFilter = vivid };
            c.DrawImage(hero, 0, 0, SKSamplingOptions.Default, print);
            c.Layer(SKBlendMode.SrcOver, () => Free(c, hero, vivid, Face(card).Times(Scale)));
            c.Bloom(hero, .16f, Scale);
            c.Scale(Scale);
            Fades(new(0, 0), new(Fade, 0));
            Fades(new(Width, 0), new(Width - Fade, 0));
            Fades(new(0, 0), new(0, Fade));
            Fades(new(0, Height), new(0, Height - Fade));

            void Fades(SKPoint from, SKPoint to) => c.Wash(SKBlendMode.DstIn, from, to, Tone.White.Fade(0), Tone.White);
        });
    }

    /// <summary>The dusk that lies in the card's corners stays there.</summary>
    static void Free(SKCanvas c, SKImage hero, SKColorFilter vivid, SKPoint face)
    {
        using var light = SKColorFilter.CreateColorMatrix([1.7f, 0, 0, 0, .02f, 0, 1.6f, 0, 0, .01f, 0, 0, 1.6f, 0, .02f, 0, 0, 0, 1, 0]);
        using var lit = SKColorFilter.CreateCompose(light, vivid);
        using var paint = new SKPaint { ColorFilter = lit };
        c.DrawImage(hero, 0, 0, SKSamplingOptions.Default, paint);
        c.Wash(SKBlendMode.DstIn, face, 1000 * Scale, Tone.White.Fade(0), Tone.White.Fade(0), Tone.White.Fade(.4f), Tone.White, Tone.White);
    }

    /// <summary>It falls on the frame, and not on the sky behind that.</summary>
    static void Shadow(SKCanvas c, SKImage hero)
    {
        c.Layer(SKBlendMode.SrcOver, () => c.Move(-14 * Scale, 26 * Scale, () => c.Silhouette(hero, Tone.Ink.Fade(.6f), 0)), 12 * Scale);
        Cut(SKBlendMode.DstIn, Beyond);
        Cut(SKBlendMode.DstOut, -Edge);

        void Cut(SKBlendMode mode, float further) => c.Layer(mode, () =>
        {
            var card = SKRect.Create(Width * Scale / 2, Height * Scale / 2, 0, 0);
            card.Inflate((CardPainter.Width / Closer / 2 + further) * Scale, (CardPainter.Height / Closer / 2 + further) * Scale);
            using var part = Geo.Round(card, 0);
            c.Fill(part, Tone.White);
        }, Soft * Scale);
    }
}
