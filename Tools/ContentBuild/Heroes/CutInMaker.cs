using Pelso.ContentBuild.Brushes;
using Pelso.Utility;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Paints every hero in the suit, large, in the light of a blow: what sweeps over the screen when it is that one's turn.</summary>
public sealed class CutInMaker : IMaker
{
    const int Width = 1180, Height = 820;
    const float Scale = 1.62f;

    static readonly SKPoint Face = new(Width * .52f, Height * .585f);

    public IReadOnlyList<string> Sources => HeroMaker.Paints;

    public IEnumerable<Product> Products(string root)
    {
        var book = new LookBook(root);
        var studio = new Studio(book);
        return
        [
            .. from hero in book.Heroes
               where book.CostumesOf(hero.Id).Contains(Suit.Number)
               select new Product(PathOf(hero.Id), book.SourceOf(hero.Id, Suit.Number) + book.MotionSource, () => Paint(book, studio, hero.Id)),
        ];
    }

    static string PathOf(int hero) => $"{PelsoPathGetter.ResourceBasePath}UI/Scene/StandardBattle/Img/CutIn_{hero:D4}.png";

    static byte[] Paint(LookBook book, Studio studio, int hero)
    {
        var card = book.Cards.First(card => card.Hero == hero && card.Rarity == Rarity.Ssr);
        using var player = studio.Pose(hero, Suit.Number, card.Pose, card.Face == "gentle" ? "confident" : card.Face, .6f);
        using var unlit = Studio.Shoot(player, Width, Height, Face, Scale, card.Turn * .6f);
        using var figure = Lighting.Of(card).On(unlit, Face, Scale);
        return Picture.Photo(Width, Height, c =>
        {
            c.Silhouette(figure, Tone.Ink, 5);
            c.DrawImage(figure, 0, 0, SKSamplingOptions.Default);
        }, 88);
    }
}
