using Pelso.ContentBuild.Brushes;
using Pelso.Utility;

namespace Pelso.ContentBuild.Heroes;

/// <summary>
/// Paints every hero in the suit, large, in the light of a blow, with the weapon coming at the viewer: what sweeps over the screen when it is that
/// one's turn.
/// </summary>
public sealed class CutInMaker : IMaker
{
    const int Width = 1340, Height = 900;
    const float Scale = 1.3f;

    static readonly SKPoint FaceInWhole = new(Width * .75f, Height * .75f);

    /// <summary>From which the picture is taken: what is far away draws together.</summary>
    static readonly SKSizeI Whole = new(Width * 3 / 2, Height * 8 / 5);

    public IReadOnlyList<string> Sources => HeroMaker.Paints;

    public IEnumerable<Product> Products(string root)
    {
        var book = new LookBook(root);
        var studio = new Studio(book);
        return
        [
            .. from hero in book.Heroes
               where book.CostumesOf(hero.Id).Contains(Suit.Number)
               let card = GloryCutout.CardOf(book, hero.Id)
               select new Product(PathOf(hero.Id), card.Source + book.SourceOf(hero.Id, Suit.Number, card.Pose, card.Face), () => Paint(book, studio, card)),
        ];
    }

    static string PathOf(int hero) => $"{PelsoPathGetter.ResourceBasePath}UI/Scene/StandardBattle/Img/CutIn_{hero:D4}.png";

    static byte[] Paint(LookBook book, Studio studio, CardLook card)
    {
        using var figure = GloryCutout.Shoot(book, studio, card, Whole, FaceInWhole, Scale, 0);
        return Picture.Photo(Width, Height, c =>
        {
            c.Concat(AsOn(card));
            c.DrawImage(figure, 0, 0, new SKSamplingOptions(SKFilterMode.Linear));
        }, 88);
    }

    /// <summary>The hero has the weapon on the same side as on the card.</summary>
    static SKMatrix AsOn(CardLook card) => SKMatrix.CreateTranslation(-FaceInWhole.X, -FaceInWhole.Y).PostConcat(SKMatrix.CreateScale(.84f, .84f))
        .PostConcat(SKMatrix.CreateTranslation(Width * (.5f + card.X * .6f), Height * .38f));
}
