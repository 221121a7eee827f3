using Pelso.Engine.Assets;

namespace Pelso.ContentBuild.Composing.Speech;

/// <summary>Everything that is said: the sentences of World/lines.tsv, and the calls that no text on the screen goes with.</summary>
public sealed class VoiceLines(string root)
{
    const int FirstLine = 200, Guide = 1001;

    readonly TextTable _cast = TextTable.Load(Path.Combine(root, "World", "characters.tsv"));
    readonly ILookup<int, TextRow> _lines = TextTable.Load(Path.Combine(root, "World", "lines.tsv")).Rows.ToLookup(row => row.Int("hero"));

    public IEnumerable<VoiceLine> Read() => Lines().Concat(Calls());

    IEnumerable<VoiceLine> Lines()
    {
        var moods = TextTable.Load(Path.Combine(root, "World", "moments.tsv")).Rows.ToDictionary(row => row["moment"], row => row["face"]);
        foreach (var hero in _lines)
            foreach (var (i, row) in hero.Index())
            {
                if (!moods.TryGetValue(row["moment"], out var mood)) throw row.Wrong($"no moment '{row["moment"]}'");
                var line = new VoiceLine($"Voice01_{hero.Key:0000}_0001", $"Voice01_{hero.Key:0000}_0001_{FirstLine + 1 + i:0000}", hero.Key, mood,
                    row["text"]);
                yield return line;
                if (hero.Key == Guide) continue;
                // In private a hero says the same things, out of a sheet that can be downloaded later.
                yield return line with { Sheet = $"Voice01_{hero.Key:0000}_0002" };
                if (i == 0) yield return line with { Sheet = "Voice05_0001_0001", Cue = $"Voice05_0001_0001_{hero.Key:0000}" };
            }
    }

    IEnumerable<VoiceLine> Calls()
    {
        foreach (var call in TextTable.Load(Path.Combine(root, "Application", "Sound", "calls.tsv")).Rows)
            foreach (var character in _cast.Rows)
            {
                var id = character.Int("id");
                var cue = call["cue"].Replace("*", $"{id:0000}");
                if (cue == call["cue"] ? !cue.StartsWith($"Voice01_{id:0000}_") : id == Guide) continue;
                yield return new VoiceLine(cue[..cue.LastIndexOf('_')], cue, id, call["mood"], Words(call, character));
            }
    }

    /// <summary>A column of the character, the n-th line of a moment, or the words as they stand.</summary>
    string Words(TextRow call, TextRow character)
    {
        var says = call["says"];
        if (_cast.Columns.Contains(says)) return character[says];
        if (says.Split(' ') is not [var moment, var number] || !int.TryParse(number, out var index)) return says;
        return _lines[character.Int("id")].Where(row => row["moment"] == moment).ElementAtOrDefault(index - 1)?["text"]
            ?? throw call.Wrong($"{character["short"]} has no line '{says}'");
    }
}
