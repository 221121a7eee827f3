using Pelso.Engine.Assets;

namespace Pelso.ContentBuild.Worlds;

/// <summary>One sentence of a hero, with the voice, the movement and the face that go with it.</summary>
public sealed record Line(string Text, string Cue, string Motion, string Face);

/// <summary>What the cast says at which moment.</summary>
public sealed class Lines
{
    const int Least = 3;

    readonly Sheets _sheets;
    readonly Dictionary<(int Hero, string Moment), List<Line>> _lines = [];

    public Lines(Sheets sheets)
    {
        _sheets = sheets;
        var counts = new Dictionary<int, int>();
        foreach (var row in sheets["lines"])
        {
            var hero = sheets.Find("characters", "id", row["hero"], row).Int("id");
            var number = counts[hero] = counts.GetValueOrDefault(hero) + 1;
            var (motion, face) = Look(row["moment"], row);
            if (!_lines.TryGetValue((hero, row["moment"]), out var lines)) _lines[(hero, row["moment"])] = lines = [];
            lines.Add(new Line(row["text"], $"Voice01_{hero:0000}_0001_{200 + number:0000}", motion, face));
        }
    }

    public IReadOnlyList<Line> Of(int hero, string moment) => _lines.TryGetValue((hero, moment), out var lines) && lines.Count >= Least
        ? lines
        : throw new ContentException($"World/lines.tsv: hero {hero} needs {Least} lines for the moment '{moment}'");

    /// <summary>For an occasion that has a single line, and that not everybody speaks of.</summary>
    public Line? Only(int hero, string moment) => _lines.GetValueOrDefault((hero, moment))?[0];

    /// <summary>How everyone looks at a moment at which nothing need be said.</summary>
    public (string Motion, string Face) Look(string moment, TextRow? asking = null)
    {
        var row = _sheets["moments"].FirstOrDefault(r => r["moment"] == moment)
            ?? throw new ContentException($"World/lines.tsv:{asking?.Line}: '{moment}' stands in no row of moments.tsv");
        return ($"m_c{row.Int("motion"):000}_forward", $"e_{_sheets.Find("looks/faces", "face", row["face"], row).Int("id"):000}");
    }
}
