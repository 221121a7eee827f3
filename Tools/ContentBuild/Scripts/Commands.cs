/*
 * Turns a written command into a scenario row and checks the names in it against the master and
 * the prefabs. The keyword table, loaded on construction, says which columns of a keyword are
 * checked and what kind of name each holds. Read refuses unknown keywords and spreads the cells
 * over seven arguments and a voice. Check takes such a row and looks up its names by kind, going
 * into the prefab files for states.
 */
using System.Globalization;
using System.Text.RegularExpressions;
using Pelso.ContentBuild.Worlds;
using Pelso.Engine.Assets;
using Pelso.ServerData;
using Pelso.Utility;

namespace Pelso.ContentBuild.Scripts;

/// <summary>Reads the rows that give the engine a command as it stands, and checks what they name.</summary>
public sealed partial class Commands(string root)
{
    public const string Table = "Tools/ContentBuild/Scripts/Keywords.tsv";
    const string Parts = "UI/Adv/Prefab/PrefabParts/";
    /// <summary>
    /// The voice's column counted from one, and so also the number of cells; as an index from zero
    /// it is one past the last.
    /// </summary>
    const int Voice = 8;

    /// <summary>
    /// A keyword may stand in several rows of the table; their columns are then strung together in
    /// the order of the rows.
    /// </summary>
    readonly Dictionary<string, string[]> _columns = TextTable.Load(Path.Combine(root, Table)).Rows
        .SelectMany(row => row.Words("keywords"), (row, keyword) => (keyword, columns: row.Words("columns")))
        .GroupBy(entry => entry.keyword, entry => entry.columns)
        .ToDictionary(entries => entries.Key, entries => entries.SelectMany(columns => columns).ToArray());

    public IEnumerable<string> Keywords => _columns.Keys;

    /// <summary>Such as "1:figure": what the keyword's columns have to be.</summary>
    public IEnumerable<string> ColumnsOf(string keyword) => _columns[keyword];

    /// <summary>The seven arguments and the voice.</summary>
    internal static string[] Cells(AdvScenarioData row) => [row.arg1, row.arg2, row.arg3, row.arg4, row.arg5, row.arg6, row.arg7, row.voice];

    /// <param name="head">the keyword or a label, and perhaps "NoWait" or "Wait"</param>
    /// <param name="columns">parted by |; one that begins with a number and a colon is that column, and the voice is the eighth</param>
    internal AdvScenarioData Read(string head, string columns, TextRow row)
    {
        var (words, cells, next) = (head.Split(' ', StringSplitOptions.RemoveEmptyEntries), Enumerable.Repeat("", Voice).ToArray(), 0);
        if (words is not ([_] or [_, "NoWait" or "Wait"])) throw row.Wrong($"'{head}' is not a keyword, perhaps with NoWait or Wait after it");
        // A head that begins with '*' is a label and needs no entry in the table. The check above
        // has refused an empty head, so words[0] exists.
        if (words[0][0] != '*' && !_columns.ContainsKey(words[0])) throw row.Wrong($"'{words[0]}' is no keyword of {Path.GetFileName(Table)}");
        foreach (var column in columns.Split('|', StringSplitOptions.TrimEntries))
        {
            // A numbered column moves the place to write, and those without a number go on from
            // there: "a|5:b|c" fills columns 1, 5 and 6.
            var isNumbered = column is [>= '1' and <= '8', ':', ..];
            if (isNumbered) next = column[0] - '1';
            // Reached when a column without a number follows the eighth, as in "8:x|y".
            if (next == Voice) throw row.Wrong("a command has seven columns and a voice");
            cells[next++] = isNumbered ? column[2..] : column;
        }
        return new("", words[0], cells[0], cells[1], cells[2], cells[3], cells[4], cells[5], cells[6], row["text"], words.ElementAtOrDefault(1) ?? "",
            cells[7]);
    }

    /// <param name="labels">those of the script</param>
    internal void Check(AdvScenarioData command, TextRow row, AdvBasicDataSet master, IReadOnlySet<string> labels)
    {
        // A label has no entry in the table, so only its voice is checked. An empty cell yields no
        // names and passes; a list parted by commas is checked name by name.
        foreach (var column in _columns.GetValueOrDefault(command.command, []).Append($"{Voice}:sound"))
            foreach (var name in Cells(command)[column[0] - '1'].Split(',', StringSplitOptions.RemoveEmptyEntries))
            {
                // "2:state@Box" gives the kind "state" and the template "Box". Without '@' the
                // template is null, and a state is then sought in the prefab of the picture that
                // the first argument names.
                var (kind, template) = (column[2..].Split('@')[0], column.Split('@').ElementAtOrDefault(1));
                var isKnown = kind switch
                {
                    "figure" => master.storyCharaDataList.Exists(figure => figure.label == name),
                    "picture" => master.storyTextureDataList.Exists(picture => picture.label == name),
                    "spot" => master.storyLayerDataList.Exists(spot => spot.label == name),
                    "number" => IsNumber(name),
                    "whole" => IsWhole(name),
                    "numbers" => name.Split('_').All(IsNumber),
                    "pose" => name.Split('_') is [var motion, var face] && IsWhole(motion) && IsWhole(face),
                    "sound" => master.storySoundDataList.Exists(sound => sound.label == name),
                    "state" when template != null => HasState(Parts + template, name),
                    "state" => master.storyTextureDataList.Find(picture => picture.label == command.arg1) is { } picture
                        && HasState(Parts + "Adv_Eff/" + picture.fileName, name),
                    _ => labels.Contains(name),
                };
                if (!isKnown) throw row.Wrong($"{command.command} finds no {kind} '{name}'");
            }
    }

    static bool IsNumber(string word) => float.TryParse(word, CultureInfo.InvariantCulture, out _);

    static bool IsWhole(string word) => int.TryParse(word, CultureInfo.InvariantCulture, out _);

    /// <summary>Also in the templates that it uses.</summary>
    bool HasState(string template, string state)
    {
        // A missing file counts as empty and so has no state. Templates used inside a prefab are
        // looked up from the resource folder itself, without Parts before them.
        var file = Path.Combine(root, PelsoPathGetter.ResourceBasePath, Path.ChangeExtension(template, ".prefab"));
        var text = File.Exists(file) ? File.ReadAllText(file) : "";
        return text.Contains($"<state name=\"{state}\"") || Used().Matches(text).Any(use => HasState(use.Groups[1].Value, state));
    }

    [GeneratedRegex("template=\"([^\"]+)\"")]
    private static partial Regex Used();
}
