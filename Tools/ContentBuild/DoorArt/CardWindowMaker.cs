using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.DoorArt;

/// <summary>The place on a rarest card, which lies far behind the frame once the hero has stepped out of it: see <see cref="BeyondMaker"/>.</summary>
public sealed class CardWindowMaker : IMaker
{
    /// <summary>Pixels of this picture for one of the card's. What is far away is not quite sharp.</summary>
    const float Scale = .45f;

    public IReadOnlyList<string> Sources => ["Tools/ContentBuild/DoorArt/CardWindowMaker.cs", .. new CardMaker().Sources];

    public IEnumerable<Product> Products(string root) => LookBook.Of(root).Cards.Where(static card => card.Rarity == Rarity.Ssr).Select(static card =>
        new Product($"Application/Resource/UI/Scene/Gasha/Img/IconGasha/Window_{card.Hero:0000}.png", card.Source, () => Paint(card)));

    static byte[] Paint(CardLook card)
    {
        var (face, scale) = (CardPainter.Face(card), CardPainter.Scale(card));
        var glory = Glory.Of(card, face);
        using var place = Picture.Draw((int)(CardPainter.Width * Scale), (int)(CardPainter.Height * Scale), c =>
        {
            c.Scale(Scale);
            glory.Behind(c);
            var edge = Tone.White.Mix(glory.Light.Dusk, .5f * glory.Sinks);
            c.Wash(SKBlendMode.Multiply, face, 1150, Tone.White, Tone.White, Tone.White.Mix(edge, .5f), edge);
            c.Wash(SKBlendMode.Screen, face, 330 * scale, glory.Light.Key.Fade(glory.Halo), glory.Light.Key.Fade(glory.Halo * .57f), glory.Light.Key.Fade(0));
        });
        return Picture.Photo(place.Width, place.Height, c =>
        {
            using var vivid = FilmPrint.Vivid();
            using var print = new SKPaint { ColorFilter = vivid };
            c.DrawImage(place, 0, 0, SKSamplingOptions.Default, print);
        });
    }
}
