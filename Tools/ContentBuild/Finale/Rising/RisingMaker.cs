using System.Text;
using Pelso.ContentBuild.Heroes;
using Pelso.Definitions;
using Pelso.Engine.Assets;
using Pelso.Utility;

namespace Pelso.ContentBuild.Finale;

/// <summary>Paints the pieces of every hero's transformation.</summary>
public sealed class RisingMaker : IMaker
{
    public IReadOnlyList<string> Sources => ["Tools/ContentBuild/Finale/Rising", .. HeroMaker.Paints];

    public IEnumerable<Product> Products(string root)
    {
        var book = new LookBook(root);
        var studio = new Studio(book);
        var (painter, posters) = (new RisenHero(book, studio), new HeroPoster(book, studio));
        var called = TextTable.Load(Path.Combine(root, "World/characters.tsv")).Rows.ToDictionary(row => row.Int("id"), row => (row["name"], row["torix"]));
        return book.Suits.SelectMany(suit => Of(book, book.Hero(suit.Hero), suit, painter, posters).Append(Name(suit, called[suit.Hero]))
            .Select(product => product with { Batch = $"transformation of {suit.Hero}" }));
    }

    static Product Name(Suit suit, (string Name, string Title) called) => new(PelsoPathGetter.GetQuarvelEffectNameTexturePath((CChara)suit.Hero),
        $"{suit}{called}", () => NameColumn.Paint(suit, called.Name, called.Title));

    static IEnumerable<Product> Of(LookBook book, HeroLook hero, Suit suit, RisenHero painter, HeroPoster posters)
    {
        var (who, card) = ((CChara)hero.Id, book.Cards.First(each => each.Hero == hero.Id && each.Rarity == Rarity.Ssr));
        var suited = card.Source + book.SourceOf(hero.Id, Suit.Number, RisenHero.PoseOf(hero.Id), book.Suit(hero.Id).Face);
        var poster = card.Source + book.SourceOf(hero.Id, Suit.Number, card.Pose, book.Suit(hero.Id).Face) + book.Pose(HeroPoster.Thrust).Source;
        yield return new(PelsoPathGetter.GetQuarvelEffectTorixMarkTexturePath(who), hero.Source + suit, () => TransformationMark.Paint(hero, suit));
        yield return new(PelsoPathGetter.GetQuarvelEffectEyeTexturePath(who, $"CharaVFX_Eye_{hero.Id:D4}"),
            hero.Source + suit + book.Face(OpeningEyes.Face).Source, () => new OpeningEyes(book, hero, suit).Paint());
        yield return new(PelsoPathGetter.GetQuarvelEffectShadowTexturePath(who, 1, 1), poster, () => posters.Shadow(card));
        yield return new(PelsoPathGetter.GetQuarvelEffectSuitTexturePath(who), suited + RisenHero.CloseUpSource(book), () => painter.InColour(card));
        yield return new(PelsoPathGetter.GetQuarvelEffectPosterTexturePath(who), poster, () => posters.Hero(card));
        yield return new(PelsoPathGetter.GetQuarvelEffectWorldTexturePath(who), card.Source, () => OwnWorld.Far(card));
        yield return new(PelsoPathGetter.GetQuarvelEffectOpenWorldTexturePath(who), card.Source, () => OwnWorld.Open(card));
        yield return new(PelsoPathGetter.GetQuarvelEffectRisenPath(who), suited, () => Encoding.UTF8.GetBytes(painter.Template(card)));
    }
}
