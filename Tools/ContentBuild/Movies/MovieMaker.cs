using System.IO.Compression;
using System.Security;
using System.Text.RegularExpressions;
using System.Xml.Linq;
using Pelso.ContentBuild.Brushes;
using Pelso.ContentBuild.Composing;
using Pelso.ContentBuild.Composing.Packing;
using Pelso.ContentBuild.Finale;
using Pelso.ContentBuild.Heroes;
using Pelso.Definitions;
using Pelso.Engine.Assets;
using Pelso.Engine.Movies;
using Pelso.Utility;

namespace Pelso.ContentBuild.Movies;

/// <summary>Makes the movies: scenes for the game to draw, with their pictures and their sound.</summary>
public sealed partial class MovieMaker : IMaker
{
    const string Folder = PelsoPathGetter.ResourceBasePath + "Movies/", Texts = "Application/Movies";

    public IReadOnlyList<string> Sources => ["Tools/ContentBuild/Movies", "Tools/ContentBuild/Composing", .. BrushSources.All, "Engine/Sound/Banks"];

    public IEnumerable<Product> Products(string root)
    {
        foreach (var (name, width, height, paint) in MovieArt.Pictures)
            yield return new($"{Folder}Art/{name}.png", name, () => Picture.Cutout(width, height, paint));

        yield return Scene("Opening", File.ReadAllText(Path.Combine(root, Texts, "opening.xml")));
        var texts = new SoundTexts(root);
        yield return Movie("Movie01_0001", "Opening", texts.ReadMusic(), () => new Composing.Studio(texts).Piece("opening"));

        var book = LookBook.Of(root);
        var looks = Sheet(root, "looks/heroes").ToDictionary(row => row["id"]);
        var teams = Sheet(root, "signs/teams").ToDictionary(row => row["id"]);
        var prides = Sheet(root, "looks/prides").ToDictionary(row => row["hero"]);
        var deeds = Sheet(root, "looks/deeds").ToDictionary(row => row["hero"]);
        var changes = Sheet(root, "looks/changes").ToDictionary(row => row["hero"]);
        foreach (var hero in Sheet(root, "characters").Where(row => row["torix"].Length > 0))
        {
            var id = hero.Int("id");
            var (suit, pride, change) = (book.Suit(id), prides[hero["id"]], changes[hero["id"]]);
            var accent = Own("accent") ?? looks[hero["id"]]["accent"];
            var deep = Own("deep") is { } deepest ? $"#{deepest}" : "violet";
            var dusk = Own("dusk") is { } other ? $"#{other}" : deep;
            Dictionary<string, string> words = new()
            {
                ["accent"] = accent,
                ["light"] = suit.Shine.ToString()[3..],
                ["deep"] = deep,
                ["colour"] = teams[hero["team"]]["colour"],
                ["world"] = Reference(PelsoPathGetter.GetQuarvelEffectWorldTexturePath((CChara)id)),
                ["openWorld"] = Reference(PelsoPathGetter.GetQuarvelEffectOpenWorldTexturePath((CChara)id)),
                ["coiled"] = $"Movies/Heroes/Coiled_{id:0000}",
                ["ready"] = Own("ready") ?? "0,0",
                ["upright"] = Own("ready") == null ? "0" : "-24",
                ["dive"] = $"Movies/Heroes/Dive_{id:0000}",
                ["strike"] = $"Movies/Heroes/Strike_{id:0000}",
                ["through"] = $"Movies/Heroes/{(HeroSwing.Passes(suit.Weapon) ? "Through" : "Strike")}_{id:0000}",
                ["raised"] = Reference(PelsoPathGetter.GetRaisedTexturePath((CChara)id)),
                ["leaving"] = Reference(PelsoPathGetter.GetLeavingTexturePath((CChara)id)),
                ["bursting"] = Reference(PelsoPathGetter.GetBurstingTexturePath((CChara)id)),
                ["asleep"] = $"Movies/Heroes/Asleep_{id:0000}",
                ["glance"] = Reference(PelsoPathGetter.GetQuarvelEffectGlanceTexturePath((CChara)id)),
                ["weapon"] = suit.Colour.Mix(Tone.White, .2f).ToString()[3..],
                ["piece"] = $"Movies/Heroes/Sign_{id:0000}",
                ["turned"] = $"Movies/Heroes/SignTurned_{id:0000}",
                ["blurred"] = $"Movies/Heroes/SignNear_{id:0000}",
                ["proud"] = Reference(PelsoPathGetter.GetProudTexturePath((CChara)id)),
                ["isOnBack"] = pride["part"] == "back" ? "yes" : "no",
                ["borne"] = pride["part"] == "weapon" ? "0" : "1",
                ["hand"] = pride["part"] == "weapon" ? "220,-20" : "0,0",
                ["pride"] = Reference(PelsoPathGetter.GetPrideTexturePath((CChara)id)),
            };
            foreach (var column in (string[])["x", "y", "size", "turn", "from", "spin", "beat"]) words[column] = pride[column];
            foreach (var column in (string[])["first", "last", "tilt"]) words[column] = change[column];
            if (deeds.TryGetValue(hero["id"], out var deed))
            {
                foreach (var column in (string[])["comes", "lies", "met"]) words[column] = deed[column];
                (words["small"], words["aslant"], words["near"], words["angle"]) = (deed["first"], deed["turned"], deed["size"], deed["angle"]);
                (words["isOnGround"], words["isInStorm"]) = (deed["by"] == "ground" ? "yes" : "no", deed["by"] == "storm" ? "yes" : "no");
            }
            yield return Scene($"Change_{id:0000}",
                ChangeShots.Write(Fill(Path.Combine(root, Texts, "change.xml"), words), change, pride["air"], (deep, dusk), name => Part("changes", name)));
            yield return Scene($"Transform_{id:0000}", OwnFilm(suit.Weapon) is { } film ? Part("ways", film) : Leap());
            yield return Movie($"MovieTransform_{id:0000}_01", $"Transform_{id:0000}");

            string? Own(string column) => change[column] is { Length: > 0 } word ? word : null;

            string Leap()
            {
                var duel = XElement.Parse(Part("duels", $"{suit.Weapon}".ToLowerInvariant()));
                (words["isDown"], words["ended"]) = duel.Element("kept") == null ? ("yes", "-400,110") : ("no", "278,158");
                var film = Part("ways", "leap").Replace("<arrival/>", Part("arrivals", Arrival(suit.Weapon)));
                return duel.Elements().Aggregate(film, static (film, part) => film.Replace($"<{part.Name}/>", string.Concat(part.Elements())))
                    .Replace("<kept/>", "");
            }

            string Part(string folder, string name) => Fill(Path.Combine(root, Texts, folder, name + ".xml"), words);
        }
    }

    /// <summary>Whether pieces of all kinds whirl round who comes with it.</summary>
    static bool IsSwarm(Weapon weapon) => weapon is Weapon.Bow or Weapon.Wand or Weapon.Fan;

    /// <summary>Of those who have one from the first picture to the last.</summary>
    static string? OwnFilm(Weapon weapon) => weapon switch
    {
        Weapon.Pin => "spiral",
        Weapon.Claw => "vanish",
        Weapon.Hammer => "asleep",
        _ => null,
    };

    /// <summary>Who strikes fast comes otherwise than who strikes hard.</summary>
    static string Arrival(Weapon weapon) => weapon switch
    {
        _ when IsSwarm(weapon) => "swarm",
        Weapon.Blade => "flashes",
        Weapon.Anchor or Weapon.Cannon => "fall",
        Weapon.Shears or Weapon.Gauntlet or Weapon.Spear => "surge",
        _ => "gate",
    };

    static Product Scene(string name, string text) => new($"{Folder}{name}.prefab", text, () => System.Text.Encoding.UTF8.GetBytes(text));

    /// <summary>How templates name a file: below the resource folder, pictures without their ending.</summary>
    static string Reference(string path) => path[PelsoPathGetter.ResourceBasePath.Length..].Replace(".png", "");

    static IReadOnlyList<TextRow> Sheet(string root, string name) => TextTable.Load(Path.Combine(root, "World", name + ".tsv")).Rows;

    /// <summary>The file that the game opens: it says which scene is played, and sounds with it.</summary>
    static Product Movie(string name, string scene, string inputs = "", Func<Pressing>? sound = null) =>
        new($"{PelsoPathGetter.CriMovieBasePath}{name}.usm.bytes", scene + inputs, () =>
        {
            var stream = new MemoryStream();
            using (var archive = new ZipArchive(stream, ZipArchiveMode.Create))
            {
                Add(MovieFile.SceneName, System.Text.Encoding.UTF8.GetBytes($"""<template><use template="Movies/{scene}" at="fill"/></template>"""));
                if (sound != null)
                {
                    var (table, waves) = Press.Bind([(name, sound())]);
                    Add(MovieFile.SoundTable, table);
                    Add(MovieFile.SoundWaves, waves);
                }

                void Add(string entry, byte[] bytes)
                {
                    var made = archive.CreateEntry(entry);
                    // The hour of the build would make the same movie another file each time.
                    made.LastWriteTime = Worlds.Calendar.Opening;
                    using var file = made.Open();
                    file.Write(bytes);
                }
            }
            return stream.ToArray();
        });

    /// <summary>Puts words into the places that name them in braces.</summary>
    static string Fill(string file, Dictionary<string, string> words)
    {
        var text = File.ReadAllText(file);
        return Place().Replace(text, place => words.TryGetValue(place.Groups[1].Value, out var word)
            ? SecurityElement.Escape(word).Replace("\n", "&#10;")
            : throw new TextFileException(file, text[..place.Index].Count(sign => sign == '\n') + 1, $"nothing is called '{place.Groups[1].Value}'"));
    }

    [GeneratedRegex(@"\{(\w+)\}")]
    private static partial Regex Place();
}
