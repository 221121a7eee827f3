/*
 * Makes one small motion map for each SSR card, in the same frame as BeyondMaker's picture but at
 * a fifth of the card's scale. Products only lists the pictures; Paint runs when a product is
 * asked for its bytes, with the book and studio that all of them share. It sculpts the hero at the
 * small size, takes the shapes of its loose parts and of the whole, finds the mouth, and gives all
 * this to MotionMap.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;

namespace Pelso.ContentBuild.DoorArt;

/// <summary>How the hero comes alive who has stepped out of a rarest card: see <see cref="BeyondMaker"/>.</summary>
public sealed class CardMotionMaker : IMaker
{
    /// <summary>Pixels of this picture for one of the card's.</summary>
    const float Scale = .2f;

    public IReadOnlyList<string> Sources => ["Tools/ContentBuild/DoorArt/CardMotionMaker.cs", "Tools/ContentBuild/DoorArt/MotionMap.cs", .. HeroMaker.Paints];

    public IEnumerable<Product> Products(string root)
    {
        var book = LookBook.Of(root);
        var studio = new Studio(book);
        // The path holds only the hero's number, 12 giving Motion_0012.png, so there is room for
        // one SSR card per hero.
        return book.Cards.Where(static card => card.Rarity == Rarity.Ssr).Select(card => new Product(
            $"Application/Resource/UI/Scene/Gasha/Img/IconGasha/Motion_{card.Hero:0000}.png",
            card.Source + book.SourceOf(card.Hero, card.Costume, card.Pose, card.Face), () => Paint(book, studio, card)));
    }

    static byte[] Paint(LookBook book, Studio studio, CardLook card)
    {
        // Derived from BeyondMaker's size, margin included, so that a point keeps its relative
        // place in both pictures; the cast drops fractions.
        var size = new SKSizeI((int)(BeyondMaker.Width * Scale), (int)(BeyondMaker.Height * Scale));
        // Both are in full card pixels, with the face already shifted by the margin. Each use at
        // the small size must multiply by Scale.
        var (face, scale) = (BeyondMaker.Face(card), CardPainter.Scale(card));
        var hero = SculptPainter.Of(book, studio, card, size, face.Times(Scale), scale * Scale, static (glory, suit) => glory.OnCard(suit));
        using var loose = hero.Shape(FigurePart.Loose);
        using var all = hero.Shape(FigurePart.All);
        // The mouth is measured at full size, as the box round the parts whose names start with
        // "mouth". Only its middle is used, scaled afterwards: (500, 400) becomes (100, 80).
        var mouth = new StatueHead(book, studio, card, Glory.Of(card, face).Light, face, scale).Around(new(0, 0, BeyondMaker.Width, BeyondMaker.Height),
            static (rig, part) => rig.Parts[part].Name.StartsWith("mouth", StringComparison.Ordinal));
        return Picture.Photo(size.Width, size.Height,
            c => MotionMap.Paint(c, loose, all, face.Times(Scale), new SKPoint(mouth.MidX, mouth.MidY).Times(Scale), Scale));
    }
}
