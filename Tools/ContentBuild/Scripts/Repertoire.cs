using Pelso.ContentBuild.Worlds;
using Pelso.Definitions;
using Pelso.Engine.Assets;
using Pelso.ServerData;
using static Pelso.Utility.PelsoPathGetter;

namespace Pelso.ContentBuild.Scripts;

/// <summary>A script that the game may ask for.</summary>
/// <param name="Source">where it is written</param>
/// <param name="Choices">how many it has to offer; null: any number</param>
sealed record Piece(string Path, string Source, AdvTitleData Title, bool IsEpisode, int? Choices, int? Battles = 0)
{
    /// <summary>Another story takes up where this one ends.</summary>
    public bool GoesOn { get; init; }
}

/// <summary>All stories and episodes that the world's sheets name.</summary>
sealed class Repertoire(Sheets sheets, ScriptFolder folder)
{
    // The third episode of a run is followed by an ending.
    const int RunSteps = 4;

    // The tutorial asks for the support episode of one of these heroes without naming a card.
    static readonly int[] _tutorialSupports = [1, 2];

    public List<Piece> Pieces() =>
        [.. sheets["stories"].Select(Story), .. sheets["episodes"].SelectMany(Episodes), .. folder.OpenAll("Rehearsal").Select(Rehearsal)];

    static Piece Rehearsal(string path) =>
        new(path, path, new(scenarioTitle: NameOf(path), arg2: "舞台げいこ", text: NameOf(path).Split('_')[^1]), false, null, null);

    Piece Story(TextRow row)
    {
        var (owner, number) = (row.Int("owner"), row.Int("number"));
        // The title row counts heroes' and teams' stories the other way round than the scripts' names do.
        var (kind, path, above) = row["kind"] switch
        {
            "prologue" => (1, GetAdvS01Path(1, 0, number), "プロローグ "),
            "main" => (1, GetAdvS01Path(1, owner, number), $"第1部 {owner}章 "),
            "class" => (4, GetAdvS02Path(owner, number), ""),
            "event" => (3, GetAdvS03Path(owner, number), ""),
            "hero" => (2, GetAdvS04Path(owner, number), ""),
            var word => throw row.Wrong($"'{word}' is no kind of story"),
        };
        return new(path, folder.Open(row, path), Title(row, path, kind) with { arg2 = $"{above}第{number}話" }, false, null, row["battle"].Length > 0 ? 1 : 0)
        {
            GoesOn = row["kind"] == "prologue"
                || sheets["stories"].Any(next => (next["kind"], next.Int("owner"), next.Int("number")) == (row["kind"], owner, number + 1)),
        };
    }

    IEnumerable<Piece> Episodes(TextRow row)
    {
        var (owner, number) = (row.Int("owner"), row.Int("number"));
        switch (row["kind"])
        {
            case "run":
                return OfCards(row, CEpCategory.ResearchEp, variation => GetAdvR01Path(owner, variation, false, number),
                    (title, _) => title with { arg5 = $"{number}_{RunSteps}" });
            case "ending":
                return OfCards(row, CEpCategory.EdEp, variation => GetAdvR01Path(owner, variation, true, number),
                    (title, card) => title with { arg4 = $"{card.Colours("colours", 2)[number - 1]}", arg5 = $"{RunSteps}_{RunSteps}" });
            case "support":
                var pieces = OfCards(row, CEpCategory.SupportEp, variation => GetAdvR03Path(owner, variation, number),
                    (title, _) => title with { arg5 = "1_1" });
                var bare = GetAdvR03Path(owner, 0, number);
                return _tutorialSupports.Contains(owner)
                    ? [.. pieces, pieces[0] with { Path = bare, Title = pieces[0].Title with { scenarioTitle = NameOf(bare) } }] : pieces;
            case "hero":
                return [Episode(row, CEpCategory.CharaEp, GetAdvR02Path(owner, number))];
            case "area":
                var piece = Episode(row, CEpCategory.AreaEp, GetAdvR04Path(owner, number));
                return [piece with { Title = piece.Title with { arg2 = $"{owner}" } }];
            default: throw row.Wrong($"'{row["kind"]}' is no kind of episode");
        }
    }

    /// <summary>A card without a script of its own tells that of the hero's first card.</summary>
    List<Piece> OfCards(TextRow row, CEpCategory kind, Func<int, string> path, Func<AdvTitleData, TextRow, AdvTitleData> complete)
    {
        var cards = sheets["cards"].Where(card => card["hero"] == row["owner"]).ToList();
        return
        [
            .. from card in cards
               let piece = Episode(row, kind, path(card.Int("variation")), path(cards[0].Int("variation")))
               select piece with { Title = complete(piece.Title, card) },
        ];
    }

    Piece Episode(TextRow row, CEpCategory kind, params string[] paths) =>
        new(paths[0], folder.Open(row, paths), Title(row, paths[0], (int)kind), true, kind == CEpCategory.EdEp ? 0 : 1);

    static AdvTitleData Title(TextRow row, string path, int kind) => new(scenarioTitle: NameOf(path), arg1: $"{kind}", text: row["title"]);

    static string NameOf(string path) => Path.GetFileNameWithoutExtension(path);
}
