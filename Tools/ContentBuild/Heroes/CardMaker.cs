/*
 * Lists the files to build for heroes and their cards, each as a product with a path and a source
 * text; pictures also carry a delegate that paints only when it is called. Products wires the
 * painters together once, then returns a batch of wide pages for each hero who is no guide, and
 * one batch of card and stone files for each card. Stones draw on the card portraits, and the
 * larger sizes are cuts of one portrait, so the two Kept instances are shared by all card batches.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.Utility;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Paints heroes in the world: cards, clear stones, and the wide pages of profiles.</summary>
public sealed class CardMaker : IMaker
{
    /// <summary>Poses that leave the neighbouring half of a picture free.</summary>
    static readonly string[] _modest = ["hip", "chest", "think"];

    public IReadOnlyList<string> Sources => [.. HeroMaker.Paints, "Tools/ContentBuild/Scenery"];

    public IEnumerable<Product> Products(string root)
    {
        var book = LookBook.Of(root);
        var studio = new Studio(book);
        var places = new Scenery.Atlas(root);
        var backdrops = new Backdrops(places);
        var cards = new Kept<CardLook, Portrait>(new CardPainter(book, studio, places).Paint);
        // Takes cards.Get, not a painter of its own, so that a stone asks the same Kept for its
        // card's portrait as the card files do.
        var painter = new ChaostonePainter(studio, backdrops, cards.Get);
        var stones = new Kept<CardLook, Portrait>(painter.Paint);
        return
        [
            .. book.Heroes.Where(hero => !hero.IsGuide).SelectMany(hero => Batch($"pages of {hero.Id}",
                Pages(hero, book, new PagePainter(studio, backdrops), backdrops.SourceOf(PagePainter.HomeOf(hero))))),
            // a stone shows what its card does, so one worker paints both
            .. book.Cards.SelectMany(card => Batch($"card {card.Hero} {card.Variation}", [.. Cards(card, cards, Source(card)), .. Stones(card)])),
        ];

        static IEnumerable<Product> Batch(string name, IEnumerable<Product> products) => products.Select(product => product with { Batch = name });

        IEnumerable<Product> Stones(CardLook card) =>
        [
            .. Chaostones(card, painter, stones, StoneSource(card)),
            .. card.Rarity == Rarity.Ssr ? LivingStone(card, new StoneModel(painter), StoneSource(card)) : [],
        ];

        // Joins the source texts of all that goes into a card: the card itself, the hero's look,
        // the place and the scene. An input that is missing here would not show in the source of
        // the product.
        string Source(CardLook card) => card.Source + book.SourceOf(card.Hero, card.Costume, card.Pose, card.Face) + backdrops.SourceOf(card.Place)
            + book.SceneSourceOf(card.Scene);

        // A stone contains its card, so the card's source comes first; Ssr stones add the second
        // look that ChaostonePainter picks, and each stone adds its world.
        string StoneSource(CardLook card) =>
            Source(card) + (card.Rarity == Rarity.Ssr ? book.SourceOf(card.Hero, ChaostonePainter.Look(card)) : "")
            + backdrops.SourceOf(ChaostonePainter.World(card));
    }

    static IEnumerable<Product> Pages(HeroLook hero, LookBook book, PagePainter painter, string home)
    {
        // The remainder shares out the three poses: hero 1 gets "chest", 2 "think", 3 "hip", and 4
        // "chest" again.
        var modest = _modest[hero.Id % _modest.Length];
        yield return Page(PelsoPathGetter.GetPanelStory02_02Path(hero.Id), new("wave", "smile", 1330, .27f, .43f));
        // The hero's own version of the pose wins; without one, the shared pose name is used. D4
        // pads the id, so hero 7 gives TitleDownloadBg_0007_01.
        yield return Page(PelsoPathGetter.GetTitleDownloadBg($"TitleDownloadBg_{hero.Id:D4}_01"),
            new(book.OwnPose(modest, hero.Id)?.Name ?? modest, "confident", 1180, .27f, .35f));
        yield return Page($"{PelsoPathGetter.ResourceBasePath}BG/DearnessBg02/DearnessBg02_{hero.Id:D4}_01.png",
            new($"stand.{hero.Id}", "gentle", 1240, .72f, .34f));

        // One framing feeds both the source and the painter, so a changed pose or size changes
        // both together.
        Product Page(string path, Framing framing) => new(path, book.SourceOf(hero.Id, framing) + home, () => painter.Paint(hero, 1334, 750, framing));
    }

    /// <summary>Units that an icon shows from left to right: for high hair more, so that it is whole and the chin too.</summary>
    static float IconView(CardLook card) => MathF.Max(304, card.Crown * 1.8f);

    static IEnumerable<Product> Cards(CardLook card, Kept<CardLook, Portrait> portraits, string source)
    {
        var (hero, variation) = (card.Hero, card.Variation);
        // This size and the next three keep the ratio 5:7, so they frame the portrait without
        // stretching it.
        yield return new(PelsoPathGetter.GetCard06Path(hero, variation), source, () => portraits.Get(card).Cut(960, 1344, 0));
        yield return new(PelsoPathGetter.GetCard05Path(hero, variation), source, () => portraits.Get(card).Cut(600, 840, 0));
        yield return new(PelsoPathGetter.GetCard03Path(hero, variation), source, () => portraits.Get(card).Cut(400, 560, 0));
        yield return new(PelsoPathGetter.GetCard02Path(hero, variation), source, () => portraits.Get(card).Cut(300, 420, 400));
        // A crown of 160 gives 288, so the minimum of 304 holds; a crown of 200 widens the view to
        // 360.
        yield return new(PelsoPathGetter.GetCard01Path(hero, variation), source, () => portraits.Get(card).Cut(300, 332, IconView(card), card.Crown));
    }

    static IEnumerable<Product> Chaostones(CardLook card, ChaostonePainter painter, Kept<CardLook, Portrait> portraits, string source)
    {
        var (hero, variation) = (card.Hero, card.Variation);
        foreach (var colour in Enum.GetValues<Attr>())
            yield return new(PelsoPathGetter.GetChaostone01Path(hero, variation, (int)colour), source, () => painter.Icon(card, colour));
        // Only card 1 of hero 1 also gets a stone icon with index 0, painted without a colour.
        if ((hero, variation) == (1, 1)) yield return new(PelsoPathGetter.GetChaostone01Path(hero, variation, 0), source, () => painter.Icon(card, null));
        yield return new(PelsoPathGetter.GetChaostone06Path(hero, variation), source, () => portraits.Get(card).Cut(960, 1344, 0));
        yield return new(PelsoPathGetter.GetChaostone05Path(hero, variation), source, () => portraits.Get(card).Cut(600, 840, 0));
        yield return new(PelsoPathGetter.GetChaostone03Path(hero, variation), source, () => portraits.Get(card).Cut(400, 560, 0));
    }

    static IEnumerable<Product> LivingStone(CardLook card, StoneModel model, string source)
    {
        var path = PelsoPathGetter.GetChaostone07Path(card.Hero, card.Variation);
        yield return ModelMaker.Model($"{path}Rig.asset", source, () => model.Of(card));
        // Must name the same Rig.asset path as the model above, or the template points at another
        // file.
        yield return ModelMaker.Table(PelsoPathGetter.GetChaostone07PrefabPath(card.Hero, card.Variation),
            ModelFiles.Template($"{path}Rig.asset", "03_loop", "02"));
        yield return ModelMaker.Table(PelsoPathGetter.GetChaostone08Path(card.Hero, card.Variation), ModelFiles.CutIn(card.Hero, card.Variation));
    }
}
