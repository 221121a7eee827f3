/*
 * Gathers for one hero the texts that fill the gaps of a film's templates. Of reads the hero's
 * rows in several sheets and the suit from the look book, and puts colours, picture paths and
 * numbers into one dictionary as text ready to insert. Where a cell of the hero's change is empty,
 * Own gives null and a fallback steps in.
 */
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Heroes;
using Pelso.ContentBuild.Worlds;
using Pelso.Definitions;
using Pelso.Engine.Assets;
using Pelso.Utility;

namespace Pelso.ContentBuild.Movies;

/// <summary>What the words in braces of a film stand for: a hero's colours, pictures and ways.</summary>
sealed class FilmWords(string root)
{
    readonly Sheets _world = new(root);
    readonly LookBook _book = LookBook.Of(root);

    /// <summary>Those who transform.</summary>
    public IEnumerable<TextRow> All => _world["characters"].Where(static hero => hero["torix"].Length > 0);

    public Weapon WeaponOf(TextRow hero) => _book.Suit(hero.Int("id")).Weapon;

    /// <summary>
    /// The same row also holds the columns "shots" and "sweep" that ChangeShots.Write needs.
    /// </summary>
    public TextRow ChangeOf(TextRow hero) => Row("looks/changes", hero);

    /// <summary>
    /// The words from "looks/deeds" are there only for heroes with a row in it; for others those
    /// keys are missing, not empty.
    /// </summary>
    public Dictionary<string, string> Of(TextRow hero)
    {
        var (id, suit) = (hero.Int("id"), _book.Suit(hero.Int("id")));
        var (who, pride, change) = ((CChara)id, Row("looks/prides", hero), ChangeOf(hero));
        // The sheet holds the digits without "#", which is added here; the fallback is a colour's
        // name and takes none.
        var deep = Own("deep") is { } deepest ? $"#{deepest}" : "violet";
        // A "delight" of the hero's own goes before butterfly wings. With neither, "own" falls
        // back to the picture of the pride and "isFaced" is 0.
        var bearer = Own("delight") != null ? "Delight" : suit.Back == SuitBack.Butterfly ? "Winged" : null;
        // Ids fill four digits in file names: 7 becomes Coiled_0007. Colours from the suit lose
        // the first three characters of their text, "#" and the alpha, so unlike "deep" and "dusk"
        // they come without "#".
        Dictionary<string, string> words = new()
        {
            ["accent"] = Own("accent") ?? _world.Find("looks/heroes", "id", hero["id"], hero)["accent"],
            ["light"] = suit.Shine.ToString()[3..],
            ["deep"] = deep,
            ["dusk"] = Own("dusk") is { } dusk ? $"#{dusk}" : deep,
            ["colour"] = _world.Find("signs/teams", "id", hero["team"], hero)["colour"],
            // one steps in from the left, the next one from the right
            ["side"] = id % 2 == 0 ? "-1" : "1",
            ["world"] = Reference(PelsoPathGetter.GetQuarvelEffectWorldTexturePath(who)),
            ["openWorld"] = Reference(PelsoPathGetter.GetQuarvelEffectOpenWorldTexturePath(who)),
            ["coiled"] = $"Movies/Heroes/Coiled_{id:0000}",
            ["ready"] = Own("ready") ?? "0,0",
            ["upright"] = Own("ready") == null ? "0" : "-24",
            ["dive"] = $"Movies/Heroes/Dive_{id:0000}",
            ["strike"] = $"Movies/Heroes/Strike_{id:0000}",
            ["through"] = Reference(PelsoPathGetter.GetThroughTexturePath(who)),
            ["raised"] = Reference(PelsoPathGetter.GetRaisedTexturePath(who)),
            ["heaved"] = $"Movies/Heroes/Heaved_{id:0000}",
            ["leaving"] = Reference(PelsoPathGetter.GetLeavingTexturePath(who)),
            ["asleep"] = $"Movies/Heroes/Asleep_{id:0000}",
            ["glance"] = Reference(PelsoPathGetter.GetQuarvelEffectGlanceTexturePath(who)),
            ["weapon"] = suit.Colour.Mix(Tone.White, .2f).ToString()[3..],
            ["piece"] = $"Movies/Heroes/Sign_{id:0000}",
            ["turned"] = $"Movies/Heroes/SignTurned_{id:0000}",
            ["blurred"] = $"Movies/Heroes/SignNear_{id:0000}",
            ["isOnBack"] = pride["part"] == "back" ? "yes" : "no",
            ["isFaced"] = bearer == null ? "0" : "1",
            ["own"] = bearer == null ? Reference(PelsoPathGetter.GetPrideTexturePath(who)) : $"Movies/Heroes/{bearer}_{id:0000}",
            ["pride"] = Reference(PelsoPathGetter.GetPrideTexturePath(who)),
        };
        // Copied under the columns' own names, and as they are: an empty cell stays empty here.
        foreach (var column in (string[])["x", "y", "size", "turn", "from", "aside"]) words[column] = pride[column];
        foreach (var column in (string[])["first", "last", "tilt", "heart"]) words[column] = change[column];
        // Only the first row of a hero counts.
        if (_world["looks/deeds"].FirstOrDefault(row => row["hero"] == hero["id"]) is { } deed)
        {
            foreach (var column in (string[])["comes", "lies", "met"]) words[column] = deed[column];
            (words["small"], words["aslant"], words["near"], words["angle"]) = (deed["first"], deed["turned"], deed["size"], deed["angle"]);
            // Anything but "ground" means no.
            words["isOnGround"] = deed["by"] == "ground" ? "yes" : "no";
        }
        return words;

        // Turns an empty cell into null, which the fallbacks with ?? rely on.
        string? Own(string column) => change[column] is { Length: > 0 } word ? word : null;
    }

    TextRow Row(string sheet, TextRow hero) => _world.Find(sheet, "hero", hero["id"], hero);

    /// <summary>How templates name a file: below the resource folder, pictures without their ending.</summary>
    static string Reference(string path) => path[PelsoPathGetter.ResourceBasePath.Length..].Replace(".png", "");
}
