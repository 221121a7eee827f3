using System.Globalization;
using Pelso.ContentBuild.Brushes;
using Pelso.Engine.Assets;

namespace Pelso.ContentBuild.Heroes;

/// <summary>
/// How a figure holds itself: a row of poses.tsv as values of the rig's parameters. A cell lists numbers in a fixed order,
/// and words that name a hand or where an arm lies.
/// </summary>
sealed record Pose(string Name, IReadOnlyDictionary<string, float> Values, string Source)
{
    static readonly (string Column, string Side, string[] Parameters)[] _cells =
    [
        ("body", "", ["Lean", "Hips", "Chest", "BodyTurn", "BodyX", "BodyY", "Squash"]), ("head", "", ["Turn", "Nod", "Tilt", "Neck"]),
        ("leftArm", "L", ["ArmL", "ForeL", "WristL", "Blade"]), ("rightArm", "R", ["ArmR", "ForeR", "WristR", "Blade"]),
        ("leftLeg", "", ["LegL", "ShinL", "FootL"]), ("rightLeg", "", ["LegR", "ShinR", "FootR"]),
    ];

    enum Place { Beside, Behind, Before }

    public static Pose Read(TextRow row, string source)
    {
        var values = new Dictionary<string, float> { ["Weapon"] = 0, ["HandL"] = 0, ["HandR"] = 0, ["PlaceL"] = 0, ["PlaceR"] = 0 };
        foreach (var (column, side, parameters) in _cells)
        {
            foreach (var parameter in parameters) values.TryAdd(parameter, 0);
            var next = 0;
            foreach (var word in row.Words(column))
            {
                if (float.TryParse(word, NumberStyles.Float, CultureInfo.InvariantCulture, out var number) && next < parameters.Length) values[parameters[next++]] = number;
                else if (side.Length > 0 && word == "armed") values["Weapon"] = 1;
                else if (side.Length > 0 && RowWords.TryWord<HandShape>(word, out var hand)) values["Hand" + side] = (float)hand;
                else if (side.Length > 0 && RowWords.TryWord<Place>(word, out var place)) values["Place" + side] = (float)place;
                else throw row.Wrong($"'{word}' in column '{column}' has no meaning there");
            }
            if (column.EndsWith("Leg", StringComparison.Ordinal) && next < 3) values[parameters[2]] = -values[parameters[0]] - values[parameters[1]];
        }
        return new Pose(row["pose"], values, source);
    }

    /// <summary>The same pose with the lower foot on the ground.</summary>
    /// <param name="thigh">length of the upper leg; the other one is that of the lower</param>
    public IReadOnlyDictionary<string, float> Standing(float thigh, float shin)
    {
        var drop = thigh + shin - MathF.Max(Reach("L"), Reach("R"));
        return new Dictionary<string, float>(Values) { ["BodyY"] = Values["BodyY"] + drop };

        float Reach(string side)
        {
            var (raise, bend) = (Values["Leg" + side] * MathF.PI / 180, Values["Shin" + side] * MathF.PI / 180);
            return thigh * MathF.Cos(raise) + shin * MathF.Cos(raise + bend);
        }
    }
}
