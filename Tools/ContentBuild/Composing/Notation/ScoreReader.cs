/*
 * Builds a Score from a text file in two passes: Read first sorts the lines into head, parts and
 * sections, then turns each group into values. Small readers throw FormatException, and
 * TextLine.Read adds the file and line to it. Vary makes a changed copy of a finished score
 * without touching the old one.
 */
namespace Pelso.ContentBuild.Composing.Notation;

/// <summary>Reads a score file: head, parts, sections. Every score is written in C major or A minor.</summary>
public static class ScoreReader
{
    static readonly Dictionary<string, double> Forces = new()
    {
        ["pp"] = 0.35, ["p"] = 0.48, ["mp"] = 0.6, ["mf"] = 0.74, ["f"] = 0.88, ["ff"] = 1,
    };

    public static Score Read(string path)
    {
        var head = new Dictionary<string, TextLine>();
        var parts = new List<Part>();
        var sections = new Dictionary<string, List<TextLine>>();
        // Null until the first section; up to there unknown keys go to the head. Afterwards a line
        // must name a part already declared, so parts come before the sections that use them.
        List<TextLine>? open = null;

        foreach (var line in TextLine.Read(path))
        {
            if (line.Key == "part") parts.Add(line.Read(ReadPart));
            else if (line.Key == "section") sections[line.Text] = open = [];
            else if (open is null) head[line.Key] = line;
            else if (line.Key is "chords" or "force" || parts.Any(part => part.Name == line.Key)) open.Add(line);
            else throw line.Wrong($"no part '{line.Key}'");
        }

        TextLine Head(string key, string otherwise = "") =>
            head.GetValueOrDefault(key)
                ?? (otherwise.Length > 0 ? new TextLine(path, 1, key, otherwise) : throw new TextLine(path, 1, key, "").Wrong($"no '{key}'"));

        var metre = Head("metre").Read(text => Numbers(text, '/'));
        // "8 50" becomes a swing of 0.5 over a unit of 16 / 8 = 2 eighths. Exactly one space may
        // stand between the numbers.
        var swing = Head("swing", "8 50").Read(text => Numbers(text, ' '));
        // Reads every section, so a mistake in one that the form never names still stops the
        // build.
        var read = sections.ToDictionary(pair => pair.Key, pair => ReadSection(pair.Key, pair.Value));
        // The bar length comes out in eighths: 3/4 gives 3 * 8 / 4 = 6. Shift lies between -5 and
        // 6: F is 5, F sharp 6 and G -5, and a minor key counts from A.
        return new Score(Path.GetFileNameWithoutExtension(path), Head("title").Text, Head("tempo").Read(Number), metre[0] * 8 / metre[1],
            Head("key").Read(Shift), swing[1] / 100, 16 / swing[0],
            Head("loud", "0").Read(Number), head.GetValueOrDefault("loop")?.Text ?? "", [.. parts],
            Head("form").Read(text => text.Split(' ', StringSplitOptions.RemoveEmptyEntries)
                .Select(name => read.GetValueOrDefault(name) ?? throw new FormatException($"no section '{name}'")).ToArray()));
    }

    /// <summary>The same music with another name, pace, key, beat and other instruments.</summary>
    public static Score Vary(Score score, string name, TextLine line, Fields changes)
    {
        // Names of shared patterns. Only parts that a section already has are replaced, and the
        // bass only where each bar holds a single chord. The beat also needs a partner whose name
        // ends in "fill", for the eighth cell.
        var beat = changes.Text("beat");
        var walk = changes.Text("walk");
        // The cells carry the line of the variation, so a fault in them points there and not into
        // the score.
        Cell[] Play(params string[] cells) => [.. cells.Select(text => new Cell(line, text))];
        return score with
        {
            Name = name,
            Tempo = changes.Number("tempo", score.Tempo),
            Shift = changes.Text("key") is { Length: > 0 } key ? Shift(key) : score.Shift,
            Loud = 0,
            Parts = [.. score.Parts.Select(part => part.Instrument == "drums"
                ? part with { Level = -2 }
                : part with { Instrument = changes.Text(part.Name, part.Instrument) })],
            Form = [.. score.Form.Select(section => section with
            {
                Cells = section.Cells.ToDictionary(part => part.Key, part => part.Key switch
                {
                    "drums" => Play($"@{beat} @crash", $"@{beat}", $"@{beat}", $"@{beat}", $"@{beat}", $"@{beat}", $"@{beat}", $"@{beat}fill"),
                    "bass" when section.Bars.All(bar => bar.Length == 1) => Play($"@{walk}"),
                    _ => part.Value,
                }),
            })],
        };
    }

    static Part ReadPart(string text)
    {
        var words = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        if (words.Length < 3) throw new FormatException($"'{text}' should read NAME INSTRUMENT LEVEL PAN");
        // The pan may be missing and is then 0, the middle; words after the fourth are ignored.
        return new Part(words[0], words[1], Number(words[2]), words.Length > 3 ? Number(words[3]) : 0);
    }

    static Section ReadSection(string name, List<TextLine> lines)
    {
        var chords = lines.Find(line => line.Key == "chords") ?? throw lines[0].Wrong("the section has no chords");
        // ToArray makes the chords while Read is still running; a lazy list would throw later,
        // without file and line.
        var bars = chords.Read(text => Bars(text)
            .Select(bar => bar.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(chord => new Chord(chord)).ToArray()).ToArray());
        var cells = new Dictionary<string, Cell[]>();
        foreach (var line in lines.Where(line => line.Key is not ("chords" or "force")))
        {
            var part = Bars(line.Text).Select(text => new Cell(line, text)).ToArray();
            // Fewer cells than bars are allowed if they divide evenly: 2 or 4 fit into 8, 3 does
            // not.
            if (bars.Length % part.Length != 0) throw line.Wrong($"{part.Length} bars do not fit into {bars.Length}");
            cells.Add(line.Key, part);
        }
        // Only the first and last marks count: "p<f" runs from 0.48 to 0.88, and a single mark
        // holds its level. The direction of the sign is not checked, and no spaces may stand
        // around it.
        var force = lines.Find(line => line.Key == "force")?.Read(text => text.Split('<', '>')
            .Select(mark => Forces.TryGetValue(mark, out var level) ? level : throw new FormatException($"no force '{mark}'")).ToArray()) ?? [Forces["mf"]];
        return new Section(name, bars, cells, force[0], force[^1]);
    }

    /// <summary>
    /// Outer bar signs are optional, but an empty place between two inner ones stays as an empty
    /// bar.
    /// </summary>
    static string[] Bars(string text) => text.Trim('|').Split('|', StringSplitOptions.TrimEntries);

    /// <summary>Semitones from the written to the sounding key, downwards from F sharp on.</summary>
    static int Shift(string key) => (new Chord(key).Root - (key.EndsWith('m') ? 9 : 0) + 17) % 12 - 5;

    static double Number(string text) => double.TryParse(text, out var number) ? number : throw new FormatException($"'{text}' is no number");

    static double[] Numbers(string text, char between) => [.. text.Split(between).Select(Number)];
}
