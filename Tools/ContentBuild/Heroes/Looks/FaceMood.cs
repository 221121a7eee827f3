using Pelso.Engine.Assets;

namespace Pelso.ContentBuild.Heroes;

/// <summary>An expression: a row of faces.tsv as values of the rig's parameters.</summary>
/// <param name="Id">by which the game's tables may name it; 1 is the idle face</param>
sealed record FaceMood(int Id, string Name, IReadOnlyDictionary<string, float> Values, string Source)
{
    enum Lids { Open, Asleep, Laughing, Hurt }

    public static FaceMood Read(TextRow row, string source)
    {
        var values = new Dictionary<string, float>
        {
            ["Frown"] = row.Float("frown"), ["BrowY"] = row.Float("brows"), ["Eye"] = row.Float("eyes", 1), ["EyeShape"] = (float)row.WordOr<Lids>("lids"),
            ["Cheek"] = row.Float("cheek"),
        }.SelectMany(v => new[] { (v.Key + "L", v.Value), (v.Key + "R", v.Value) }).ToDictionary();
        values["CheekR"] += row.Float("squint");
        values["BrowYL"] += row.Float("cock");
        values["BrowYR"] -= row.Float("cock");
        if (row["wink"].Length > 0)
        {
            values["EyeShapeR"] = (float)row.Word<Lids>("wink");
            // the brow comes down on it
            values["BrowYR"] -= .7f;
        }
        foreach (var (parameter, empty) in new[] { ("Iris", 1f), ("GazeX", 0), ("GazeY", 0), ("Blush", .45f), ("Shy", 0), ("Tears", 0),
            ("Sweat", 0) })
            values[parameter] = row.Float(char.ToLowerInvariant(parameter[0]) + parameter[1..], empty);
        values["Mouth"] = (float)row.Word<MouthForm>("mouth");
        values["MouthOpen"] = row.Float("open");
        // at rest it stays free for speech
        if (row["wide"].Length > 0) values["MouthWidth"] = row.Float("wide");
        values["Sign"] = (float)row.WordOr<Sign>("sign");
        return new FaceMood(row.Int("id"), row["face"], values, source);
    }
}
