using Pelso.ContentBuild.Worlds;
using Pelso.Engine.Assets;
using Pelso.ServerData;
using static Pelso.Utility.PelsoPathGetter;

namespace Pelso.ContentBuild.Scripts;

/// <summary>Everything that a story may name: the world's cast and places, and the sounds and spots of the written master.</summary>
sealed class Props
{
    public static readonly IReadOnlyList<string> Hours = ["day", "evening", "night"];

    readonly Sheets _sheets;

    public Props(Sheets sheets, TextTable master, IEnumerable<Piece> pieces)
    {
        _sheets = sheets;
        foreach (var member in sheets["characters"]) AddFigure(member["short"], member, GetCostumeLive2DLoadPath(member.Int("id"), 1));
        foreach (var hero in Cast.Heroes(sheets)) AddFigure(Suit(hero["short"]), hero, GetSuitLive2DLoadPath(hero.Int("id"), 1));
        foreach (var place in sheets["places"])
            foreach (var (i, hour) in Hours.Take(place["light"] == "stone" ? 1 : Hours.Count).Index())
                Master.storyTextureDataList.Add(new(Next(Master.storyTextureDataList), View(place["name"], hour), "Bg", Relative(GetBg02Path($"Bg02_{place.Int("picture"):0000}_01_01_{i + 1:00}"))));
        var labels = new HashSet<string>();
        foreach (var row in master.Rows) Add(labels.Add(row["label"]) ? row : throw row.Wrong($"'{row["label"]}' stands twice"));
        if (Stage.Spots.Except(Master.storyLayerDataList.Select(spot => spot.label)).FirstOrDefault() is { } missing)
            throw new TextFileException(master.File, 1, $"the spot '{missing}' is missing");
        foreach (var piece in pieces) Master.storyTitleDataList.Add(piece.Title with { seq = Next(Master.storyTitleDataList) });
    }

    public AdvBasicDataSet Master { get; } = new();

    public static string Suit(string hero) => hero + "_suit";
    public static string View(string place, string hour) => $"{place}_{hour}";

    /// <summary>The number of the row that a list gets next.</summary>
    public static string Next<T>(List<T> rows) => $"{rows.Count + 1}";

    public bool IsFigure(string label) => Master.storyCharaDataList.Exists(figure => figure.label == label);
    public bool IsView(string label) => Master.storyTextureDataList.Exists(view => view.label == label);

    public string Music(string label, TextRow asking) => Sound(label, "BGM/") ?? throw asking.Wrong($"Master.asset has no music '{label}'");
    public string Effect(string label, TextRow asking) => Sound(label, "SE/") ?? throw asking.Wrong($"Master.asset has no effect '{label}'");

    public int Face(string name, TextRow asking) => _sheets.Find("looks/faces", "face", name, asking).Int("id");

    public int Motion(string name, TextRow asking) =>
        _sheets.Find("looks/motions", "motion", name, asking).Int("id") is > 0 and var id ? id : throw asking.Wrong($"'{name}' is no motion of the large figures");

    string? Sound(string label, string folder) => Master.storySoundDataList.Find(sound => sound.label == label && sound.cueSheet.StartsWith(folder, StringComparison.Ordinal))?.label;

    void AddFigure(string label, TextRow member, string model) =>
        Master.storyCharaDataList.Add(new(Next(Master.storyCharaDataList), label, member["short"], member["id"], Relative(model + ".prefab"), "1"));

    void Add(TextRow row)
    {
        var (label, value) = (row["label"], row["value"]);
        switch (row["kind"])
        {
            case "spot":
                Master.storyLayerDataList.Add(new(Next(Master.storyLayerDataList), label, $"{row.Int("value")}", "0", "0"));
                break;
            case "music" or "effect":
                if (value.LastIndexOf('_') is not (> 0 and var end)) throw row.Wrong($"'{value}' is not a sheet of sounds and a number");
                Master.storySoundDataList.Add(new(Next(Master.storySoundDataList), label, (row["kind"] == "music" ? "BGM/" : "SE/") + value[..end], value, "true"));
                break;
            default: throw row.Wrong($"'{row["kind"]}' is neither spot, music nor effect");
        }
    }

    static string Relative(string path) => path[ResourceBasePath.Length..];
}
