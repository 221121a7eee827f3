/*
 * Lists the pictures of each suit in the look book as products: a path, a text of what the picture
 * depends on, and a function that paints it. Products reads the sheets and makes one set of
 * painters for all suits; then its local iterator Of goes through one suit, with Sign, Film and
 * Delight to shorten the entries. The entries made here paint inside a lambda, so listing them is
 * cheap and paints nothing. Whoever lets a picture depend on something new must add that to its
 * text too.
 */
using Pelso.ContentBuild.DoorArt;
using Pelso.ContentBuild.Heroes;
using Pelso.ContentBuild.Movies;
using Pelso.ContentBuild.Worlds;
using Pelso.Definitions;
using Pelso.Utility;

namespace Pelso.ContentBuild.Finale;

/// <summary>Paints the pieces of every hero's transformation, and the hero who comes through the door of a draw.</summary>
public sealed class RisingMaker : IMaker
{
    /// <summary>
    /// Code outside this folder counts as well: OwnWorld draws its storm with Thunder, the guests
    /// come from DoorGuest, and the heroes are painted from their cards, hence all that CardMaker
    /// names.
    /// </summary>
    public IReadOnlyList<string> Sources =>
        ["Tools/ContentBuild/Finale/Rising", "Tools/ContentBuild/DoorArt/DoorGuest.cs", "Tools/ContentBuild/Movies/Thunder.cs", .. new CardMaker().Sources];

    public IEnumerable<Product> Products(string root)
    {
        var book = LookBook.Of(root);
        var studio = new Studio(book);
        var ways = new OwnWays(root, book);
        var (becoming, closeUps, glances) = (new Becoming(book, studio, ways), new SuitCloseUps(book, studio, ways), new HeroGlance(book, studio, ways));
        var (outcry, strikes, swings) = (new Outcry(book, studio, ways), new HeroStrike(book, studio, ways), new HeroSwing(book, studio, ways));
        var prouds = new ProudHero(book, studio, ways);
        var world = new Sheets(root);
        // One row per hero: a second row for the same one throws here, a missing one only when the
        // list reaches that hero's pride.
        var prides = world["looks/prides"].ToDictionary(row => row.Int("hero"), row => row.Word<PridePart>("part"));
        // Shared by the backlit picture and the door guests, which ask for the hero by card, and
        // only once they are painted.
        var heroes = new Kept<CardLook, WholeHero>(card => WholeHero.Paint(book, studio, ways, card));
        var called = world["characters"].ToDictionary(row => row.Int("id"), row => (row["name"], row["torix"]));
        // each hero has a film of the own, which shows only some of these moments
        var films = string.Concat(new MovieMaker().Products(root).Where(film => film.Path.EndsWith(".prefab")).Select(film => film.Inputs));
        // Of is an iterator, so a suit's entries come into being only as the caller walks the
        // list. The name is appended before the batch is set and so belongs to it too.
        return book.Suits.SelectMany(suit => Of(suit).Append(Name(suit, called[suit.Hero]))
            .Select(product => product with { Batch = $"transformation of {suit.Hero}" }));

        IEnumerable<Product> Of(Suit suit)
        {
            var (hero, who, card) = (book.Hero(suit.Hero), (CChara)suit.Hero, GloryCutout.CardOf(book, suit.Hero));
            var change = ways.Change(hero.Id);
            // These numbers come from the hero's row and not from code, so they stand in the
            // inputs of the pictures that use them.
            var (floating, dim, weapon) = (Becoming.Pose(change), change.Float("dim", .34f), change.Float("weapon", 1));
            var suited = card.Source + book.SourceOf(hero.Id, Suit.Number, card.Pose, suit.Face) + ways.SourceOf(hero.Id);
            // For pictures in the poses of the films: a change to either pose sheet alters this
            // text, but not that of pictures which use only the suited one.
            var filmed = suited + book.Pose(FilmHero.Pose).Source + book.Pose(HeroSwing.Upwards).Source;
            yield return new(PelsoPathGetter.GetQuarvelEffectTorixMarkTexturePath(who), hero.Source + suit, () => TransformationMark.Paint(hero, suit));
            yield return new(PelsoPathGetter.GetQuarvelEffectEyeTexturePath(who, $"CharaVFX_Eye_{hero.Id:D4}"),
                $"{hero.Source}{suit}{book.Face(OpeningEyes.Face).Source}{Becoming.Sleeps(change)}",
                () => Becoming.Sleeps(change) ? new OpeningEyes(book, hero, suit).Asleep() : new OpeningEyes(book, hero, suit).Paint());
            yield return new(PelsoPathGetter.GetQuarvelEffectShadowTexturePath(who, 1, 1),
                $"{suited}{book.SourceOf(hero.Id, 1, FilmHero.Pose, Becoming.Face(change))}{floating}", () => becoming.Paint(card, floating));
            yield return new(PelsoPathGetter.GetQuarvelEffectSuitTexturePath(who), suited + book.Face(FilmHero.Assured, hero.Id).Source,
                () => closeUps.Paint(card));
            yield return new(PelsoPathGetter.GetQuarvelEffectGlanceTexturePath(who), suited + book.Face(HeroGlance.Won(change), hero.Id).Source,
                () => glances.Glance(card));
            yield return new(PelsoPathGetter.GetRaisedTexturePath(who), filmed + book.Face(FilmHero.Assured, hero.Id).Source, () => swings.Raised(card));
            yield return Sign("Sign", 1, 0);
            yield return new(PelsoPathGetter.GetPrideTexturePath(who), $"{suited}{prides[hero.Id]}", () => prouds.Pride(card, prides[hero.Id]));
            yield return new(PelsoPathGetter.GetNamedTexturePath(who), filmed + book.Face(HeroSwing.Glad, hero.Id).Source, () => swings.Named(card));
            yield return new(PelsoPathGetter.GetCallingTexturePath(who), filmed + book.Face(HeroSwing.After, hero.Id).Source, () => swings.Calling(card));
            yield return Film("Strike", () => strikes.Paint(card, weapon), inputs: $"{weapon}");
            // A weapon that does not pass through gets the picture of the strike again under this
            // second name, so that both files exist for each hero.
            yield return HeroSwing.Passes(suit.Weapon) ? Film("Through", () => swings.Through(card), HeroSwing.After)
                : Film("Through", () => strikes.Paint(card, weapon), inputs: $"{weapon}");
            yield return new(PelsoPathGetter.GetGazeTexturePath(who), hero.Source + suit + book.Face(OpeningEyes.Face).Source,
                () => new OpeningEyes(book, hero, suit).Gaze());
            yield return new(PelsoPathGetter.GetLeavingTexturePath(who), filmed + book.Face(FilmHero.Face, hero.Id).Source, () => swings.Leaving(card));
            yield return new(PelsoPathGetter.GetBurstingTexturePath(who), filmed + book.Face(FilmHero.Face, hero.Id).Source, () => swings.Bursting(card));
            yield return new(PelsoPathGetter.GetQuarvelEffectWorldTexturePath(who), card.Source, () => OwnWorld.Far(card));
            // The greater dim is, the further the edges go to dusk: at .34 the second colour of
            // the wash is mixed .45 × .34 = .153 towards it, the third .34.
            yield return new(PelsoPathGetter.GetQuarvelEffectOpenWorldTexturePath(who), $"{card.Source}{dim}", () => OwnWorld.Open(card, dim));
            // A hero who comes is painted separately with another flag, and must not be taken from
            // the shared ones, which are painted without it.
            yield return new(PelsoPathGetter.GetQuarvelEffectBacklitTexturePath(who), suited + change["shadow"],
                () => new BacklitHero(ways.Comes(hero.Id) ? WholeHero.Paint(book, studio, ways, card, true) : heroes.Get(card), suit,
                    !Becoming.Sleeps(change)).Paint());
            foreach (var file in outcry.Model(card, filmed + book.Face(Outcry.Face, hero.Id).Source)) yield return file;
            foreach (var guest in DoorGuest.Pictures(hero, suit, suited, () => heroes.Get(card))) yield return guest;
            // Making this array paints nothing yet. Winged asks for the back whatever the sheet
            // says, and its bearer appears only between butterfly wings.
            Product[] moments =
            [
                Sign("SignTurned", .4f, 0), Sign("SignNear", .8f, 7),
                Film("Dive", () => swings.Diving(card)), Film("Coiled", () => swings.Coiled(card)), Film("Heaved", () => swings.Heaved(card)),
                Film("Winged", () => prouds.Pride(card, PridePart.Back, true), ProudHero.Dream),
                .. Delight(),
                Film("Asleep", () => SleepingHero.Paint(book, studio, card)),
            ];
            // The file name is sought in the joined inputs of the films, such as Dive_0007 for
            // hero 7. Thanks to the four digits it is not found within Dive_0071.
            foreach (var moment in moments.Where(moment => films.Contains(Path.GetFileNameWithoutExtension(moment.Path)))) yield return moment;

            // An empty or missing entry means that this hero has no such picture.
            Product[] Delight() => change["delight"] is { Length: > 0 } face ? [Film("Delight", () => prouds.Delight(card, face), face)] : [];

            Product Sign(string name, float open, float blur) =>
                new($"{PelsoPathGetter.ResourceBasePath}Movies/Heroes/{name}_{hero.Id:0000}.png", suited, () => OwnSign.Paint(card, suit, open, blur));

            // The face does not reach the painter. It only adds its sheet to the inputs, so it has
            // to be the one that the lambda shows; numbers the lambda uses go into the last
            // parameter.
            Product Film(string moment, Func<byte[]> paint, string face = FilmHero.Face, string inputs = "") =>
                new($"{PelsoPathGetter.ResourceBasePath}Movies/Heroes/{moment}_{hero.Id:0000}.png", filmed + book.Face(face, hero.Id).Source + inputs, paint);
        }
    }

    static Product Name(Suit suit, (string Name, string Title) called) => new(PelsoPathGetter.GetQuarvelEffectNameTexturePath((CChara)suit.Hero),
        $"{suit}{called}", () => NameColumn.Paint(suit, called.Name, called.Title));
}
