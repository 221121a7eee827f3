/*
 * Gathers the master data that stories refer to and answers questions about it. The constructor
 * adds the cast, the heroes' suits and the views of the places from the sheets, then the rows of
 * the written master, and last the titles of the pieces. The order matters, since a written panel
 * copies a figure that must already be listed, and written figures are checked against the cast.
 * Afterwards Figure, IsView, Music and Effect search these lists, while Face, Motion and Reach
 * also read the sheets.
 */
using Pelso.ContentBuild.Worlds;
using Pelso.Engine.Assets;
using Pelso.ServerData;
using static Pelso.Utility.PelsoPathGetter;

namespace Pelso.ContentBuild.Scripts;

/// <summary>Everything that a story may name: the world's cast and places, and the sounds and spots of the written master.</summary>
sealed class Props
{
    /// <summary>
    /// The order counts: an hour's place in this list, from one, ends the name of its picture file.
    /// </summary>
    public static readonly IReadOnlyList<string> Hours = ["day", "evening", "night"];

    readonly Sheets _sheets;

    public Props(Sheets sheets, TextTable master, IEnumerable<Piece> pieces, Commands commands)
    {
        (_sheets, Commands) = (sheets, commands);
        foreach (var member in sheets["characters"]) AddFigure(member["short"], member, GetCostumeLive2DLoadPath(member.Int("id"), 1));
        foreach (var hero in Cast.Heroes(sheets)) AddFigure(Suit(hero["short"]), hero, GetSuitLive2DLoadPath(hero.Int("id"), 1));
        // A place lit by "stone" has only the first view, the day. For others with picture 12, the
        // evening is labelled with the place's name and "_evening" and taken from
        // Bg02_0012_01_01_02.
        foreach (var place in sheets["places"])
            foreach (var (i, hour) in Hours.Take(place["light"] == "stone" ? 1 : Hours.Count).Index())
                Master.storyTextureDataList.Add(new(Next(Master.storyTextureDataList), View(place["name"], hour), "Bg",
                    Relative(GetBg02Path($"Bg02_{place.Int("picture"):0000}_01_01_{i + 1:00}"))));
        // One set for all kinds, so a picture and a sound cannot share a label either. A figure
        // must also differ from the cast and suits added above, because Figure returns the first
        // match and would hide the later one.
        var labels = new HashSet<string>();
        foreach (var row in master.Rows) Add(labels.Add(row["label"]) && (row["kind"] != "figure" || Figure(row["label"]) == null)
            ? row : throw row.Wrong($"'{row["label"]}' stands twice"));
        // No single row is to blame for a missing spot, so the error points at the file's first
        // line.
        if (Stage.Spots.Except(Master.storyLayerDataList.Select(spot => spot.label)).FirstOrDefault() is { } missing)
            throw new TextFileException(master.File, 1, $"the spot '{missing}' is missing");
        foreach (var piece in pieces) Master.storyTitleDataList.Add(piece.Title with { seq = Next(Master.storyTitleDataList) });
    }

    public AdvBasicDataSet Master { get; } = new();
    public Commands Commands { get; }
    /// <summary>Short words for one command or several, parted by ';'. $1 is the first word in the row's "how".</summary>
    public Dictionary<string, string> Words { get; } = [];

    public static string Suit(string hero) => hero + "_suit";
    public static string View(string place, string hour) => $"{place}_{hour}";

    /// <summary>The number of the row that a list gets next.</summary>
    public static string Next<T>(List<T> rows) => $"{rows.Count + 1}";

    public AdvCharaData? Figure(string label) => Master.storyCharaDataList.Find(figure => figure.label == label);

    /// <summary>How much farther a figure's arms go to the right than to the left while it stands.</summary>
    public int Reach(string label)
    {
        // Looks for the stance under "stand." and the figure's id; without such a row both sides
        // count as equal and the result is 0.
        return _sheets["looks/poses"].FirstOrDefault(row => row["pose"] == $"stand.{Figure(label)?.charId}") is { } stance
            ? Out("rightArm") - Out("leftArm") : 0;

        // The first number in the cell's second word: "140,20" there gives 140. With 90 for the
        // left arm, Reach returns 50.
        int Out(string arm) => int.Parse(stance.Words(arm)[1].Split(',')[0]);
    }

    /// <summary>
    /// An unknown label gives null, which is not true, so it counts as no model.
    /// </summary>
    public bool IsModel(string label) => Figure(label)?.fileName.EndsWith(".prefab", StringComparison.Ordinal) == true;
    public bool IsView(string label) => Master.storyTextureDataList.Exists(view => view.label == label);

    /// <summary>
    /// Music and effects share one list and differ only in the folder that begins their sheet, so
    /// an effect's label is refused here.
    /// </summary>
    public string Music(string label, TextRow asking) => Sound(label, "BGM/") ?? throw asking.Wrong($"Master.asset has no music '{label}'");
    public string Effect(string label, TextRow asking) => Sound(label, "SE/") ?? throw asking.Wrong($"Master.asset has no effect '{label}'");

    public int Face(string name, TextRow asking) => _sheets.Find("looks/faces", "face", name, asking).Int("id");

    /// <summary>
    /// A motion whose id is 0 or less is in the sheet but is refused here.
    /// </summary>
    public int Motion(string name, TextRow asking) =>
        _sheets.Find("looks/motions", "motion", name, asking).Int("id") is > 0 and var id ? id
            : throw asking.Wrong($"'{name}' is no motion of the large figures");

    string? Sound(string label, string folder) =>
        Master.storySoundDataList.Find(sound => sound.label == label && sound.cueSheet.StartsWith(folder, StringComparison.Ordinal))?.label;

    void AddFigure(string label, TextRow member, string model) =>
        Master.storyCharaDataList.Add(new(Next(Master.storyCharaDataList), label, member["short"], member["id"], Relative(model + ".prefab"), "1"));

    void Add(TextRow row)
    {
        var (label, value, words) = (row["label"], row["value"], row.Words("value"));
        switch (row["kind"])
        {
            case "spot":
                if (words.Length is 0 or > 3 || !words.All(word => int.TryParse(word, out _))) throw row.Wrong("a spot is x, and perhaps y and z");
                Master.storyLayerDataList.Add(new(Next(Master.storyLayerDataList), label, words[0], Word(1, "0"), Word(2, "0")));
                break;
            case "picture":
                if (words is not [var type, var file]) throw row.Wrong("a picture is its type and its file");
                Master.storyTextureDataList.Add(new(Next(Master.storyTextureDataList), label, type, file));
                break;
            case "figure":
                if (words.Length is 0 or > 4)
                    throw row.Wrong("a figure is its file, and perhaps its name, the colour of its plate and the place of its emotions");
                Master.storyCharaDataList.Add(new(Next(Master.storyCharaDataList), label, Word(1, label), "0", words[0], Word(2, "2"), Word(3, "")));
                break;
            case "panel":
                // The hero may come from the cast or from a row further up. The label then names
                // both a copy of that figure and an animated picture, so it can be used as either.
                if (words is not [var hero, var template] || Figure(hero) is not { } model) throw row.Wrong("a panel is one of the cast and its template");
                Master.storyCharaDataList.Add(model with { seq = Next(Master.storyCharaDataList), label = label });
                Master.storyTextureDataList.Add(new(Next(Master.storyTextureDataList), label, "AnimBg", template));
                break;
            case "word":
                Words.Add(label, value);
                break;
            case "music" or "effect":
                // "Town_03" becomes the sound Town_03 in the sheet BGM/Town, or SE/Town for an
                // effect. A second word replaces the sheet's name: "Town_03 City" looks in
                // BGM/City. The underscore may not come first, or the sheet would have no name.
                if (value.LastIndexOf('_') is not (> 0 and var end)) throw row.Wrong($"'{value}' is not a sheet of sounds and a number");
                var sheet = (row["kind"] == "music" ? "BGM/" : "SE/") + Word(1, value[..end]);
                Master.storySoundDataList.Add(new(Next(Master.storySoundDataList), label, sheet, words[0], "true"));
                break;
            default: throw row.Wrong($"'{row["kind"]}' is none of spot, picture, figure, panel, word, music and effect");
        }

        string Word(int index, string otherwise) => words.ElementAtOrDefault(index) ?? otherwise;
    }

    /// <summary>
    /// Cuts by length alone, so the path must begin with ResourceBasePath.
    /// </summary>
    static string Relative(string path) => path[ResourceBasePath.Length..];
}
