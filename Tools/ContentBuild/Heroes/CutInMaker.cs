using Pelso.ContentBuild.Brushes;
using Pelso.Engine.Rigs;
using Pelso.Utility;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Paints every hero in the suit, large, in the light of a blow: what sweeps over the screen when it is that one's turn.</summary>
public sealed class CutInMaker : IMaker
{
    const int Width = 1340, Height = 900;
    const float Scale = 1.3f;

    static readonly SKPoint Face = new(Width * .5f, Height * .46f);

    public IReadOnlyList<string> Sources => HeroMaker.Paints;

    public IEnumerable<Product> Products(string root)
    {
        var book = new LookBook(root);
        var studio = new Studio(book);
        return
        [
            .. from hero in book.Heroes
               where book.CostumesOf(hero.Id).Contains(Suit.Number)
               let card = book.Cards.First(card => card.Hero == hero.Id && card.Rarity == Rarity.Ssr)
               select new Product(PathOf(hero.Id), card.Source + book.SourceOf(hero.Id, Suit.Number, PoseOf(book, card), card.Face), () => Paint(book, studio, card)),
        ];
    }

    static string PathOf(int hero) => $"{PelsoPathGetter.ResourceBasePath}UI/Scene/StandardBattle/Img/CutIn_{hero:D4}.png";

    /// <summary>Some cards show a moment in which nobody strikes.</summary>
    static string PoseOf(LookBook book, CardLook card) => book.Poses.FirstOrDefault(pose => pose.Name == $"strike.{card.Hero}")?.Name ?? card.Pose;

    static byte[] Paint(LookBook book, Studio studio, CardLook card)
    {
        var (glory, rig) = (Glory.Of(card, Face), Figure.Of(book, book.Hero(card.Hero), Suit.Number, Scale));
        using var atlas = rig.Atlas;
        rig = rig.Bent(glory.Folds);
        using var player = Posed(rig);
        var view = Studio.View(player, Face, Scale, card.Turn * .6f);
        using var figure = new LitFigure(glory.Light, glory.Own, Face, Scale).Shoot(rig, Posed, new(Width, Height), view, view);
        return Picture.Photo(Width, Height, c =>
        {
            c.Silhouette(figure, Tone.White, 15);
            c.Silhouette(figure, Tone.Ink, 5);
            c.DrawImage(figure, 0, 0, SKSamplingOptions.Default);
        }, 88);

        RigPlayer Posed(Rig part) => studio.Pose(part, PoseOf(book, card), card.Face is "gentle" or "closed" ? "confident" : card.Face, .6f);
    }
}
