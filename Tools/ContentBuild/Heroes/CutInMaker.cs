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

    /// <summary>How much of its distance what lies at the edge has come nearer than the face, and how far that gives way to it.</summary>
    const float Near = .52f, Aside = 130;

    static readonly SKPoint Face = new(Width * .5f, Height * .46f), FaceInWhole = new(Width * .75f, Height * .75f);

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
        using var figure = GloryCutout.Shoot(book, studio, card, Whole, FaceInWhole, Scale, 0, out var weapon);
        return Picture.Photo(Width, Height, c =>
        {
            c.Concat(weapon is { } held ? Towards(held - FaceInWhole) : AsOn(card));
            c.DrawImage(figure, 0, 0, new SKSamplingOptions(SKFilterMode.Linear));
        }, 88);
    }

    /// <summary>A hero who is posed in space comes at the viewer already, and has the weapon on the same side as on the card.</summary>
    static SKMatrix AsOn(CardLook card) => SKMatrix.CreateTranslation(-FaceInWhole.X, -FaceInWhole.Y).PostConcat(SKMatrix.CreateScale(.84f, .84f))
        .PostConcat(SKMatrix.CreateTranslation(Width * (.5f + card.X * .6f), Height * .38f));

    /// <summary>A view in which everything grows from the face on in one direction.</summary>
    static SKMatrix Towards(SKPoint way)
    {
        var (x, y) = (way.X / way.Length, way.Y / way.Length);
        var bent = SKMatrix.Identity with { Persp0 = -x * Near / (Width / 2f), Persp1 = -y * Near / (Width / 2f) };
        return SKMatrix.CreateTranslation(-FaceInWhole.X, -FaceInWhole.Y).PostConcat(bent)
            .PostConcat(SKMatrix.CreateTranslation(Face.X - x * Aside, Face.Y - y * Aside * .4f));
    }
}
