using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.DoorArt;

/// <summary>How the picture of a rarest card comes alive when it is drawn.</summary>
public sealed class CardMotionMaker : IMaker
{
    const int Width = 300, Height = 420;

    public IReadOnlyList<string> Sources => ["Tools/ContentBuild/DoorArt/CardMotionMaker.cs", "Tools/ContentBuild/DoorArt/MotionMap.cs", .. HeroMaker.Paints];

    public IEnumerable<Product> Products(string root)
    {
        var book = LookBook.Of(root);
        var painter = new GloryPainter(book);
        return book.Cards.Where(static card => card.Rarity == Rarity.Ssr).Select(card => new Product(
            $"Application/Resource/UI/Scene/Gasha/Img/IconGasha/Motion_{card.Hero:0000}.png",
            card.Source + book.SourceOf(card.Hero, card.Costume, card.Pose, card.Face), () => Paint(painter, card)));
    }

    static byte[] Paint(GloryPainter painter, CardLook card) => Picture.Photo(Width, Height, c =>
    {
        const float scale = (float)Width / CardPainter.Width;
        MotionMap.Paint(c, part => painter.Shape(card, part, scale), CardPainter.Face(card).Times(scale), scale);
    });
}
