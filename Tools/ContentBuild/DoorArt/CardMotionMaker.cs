using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.DoorArt;

/// <summary>
/// How the picture of a rarest card comes alive when it is drawn: red is what is near, green what the wind moves, and blue what flashes. The card's shader
/// reads it.
/// </summary>
public sealed class CardMotionMaker : IMaker
{
    const int Width = 300, Height = 420;

    public IReadOnlyList<string> Sources => ["Tools/ContentBuild/DoorArt/CardMotionMaker.cs", .. HeroMaker.Paints];

    public IEnumerable<Product> Products(string root)
    {
        var book = LookBook.Of(root);
        var painter = new GloryPainter(book, new Studio(book));
        return book.Cards.Where(static card => card.Rarity == Rarity.Ssr).Select(card => new Product(
            $"Application/Resource/UI/Scene/Gasha/Img/IconGasha/Motion_{card.Hero:0000}.png",
            card.Source + book.SourceOf(card.Hero, card.Costume, card.Pose, card.Face), () => Paint(painter, card)));
    }

    static byte[] Paint(GloryPainter painter, CardLook card) => Picture.Photo(Width, Height, c =>
    {
        const float scale = (float)Width / CardPainter.Width;
        var face = CardPainter.Face(card);
        c.Clear(SKColors.Black);
        Add(FigurePart.All, SKColors.Red, 14);
        // what hangs moves more the farther it is from the head
        c.Layer(SKBlendMode.Plus, () =>
        {
            Add(FigurePart.Loose, SKColors.Lime, 12);
            c.Wash(SKBlendMode.DstIn, face.Times(scale), 560 * scale, Tone.White.Fade(0), Tone.White.Fade(0), Tone.White.Fade(.5f), Tone.White);
        });
        Add(FigurePart.Weapon, SKColors.Blue, 2);

        void Add(FigurePart part, SKColor channel, float soft)
        {
            using var shape = painter.Shape(card, part, scale);
            c.Layer(SKBlendMode.Plus, () => c.Silhouette(shape, channel, 0), soft * scale);
        }
    });
}
