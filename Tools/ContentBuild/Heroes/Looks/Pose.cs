using System.Globalization;
using Pelso.Engine.Assets;

namespace Pelso.ContentBuild.Heroes;

/// <summary>
/// How a figure holds itself: a row of poses.tsv as values of the rig's parameters. A cell lists numbers in a fixed order;
/// what it leaves out is 0. Arms and legs: how far raised to the side, how far bent outwards, how far hand or foot turn,
/// then for arms the shape of the hand and where the arm lies.
/// </summary>
sealed record Pose(string Name, IReadOnlyDictionary<string, float> Values)
{
    static readonly (string Column, string[] Parameters)[] Cells =
    [
        ("body", ["Lean", "Hips", "Chest", "BodyTurn", "BodyX", "BodyY"]), ("head", ["Turn", "Nod", "Tilt", "Neck"]),
        ("leftArm", ["ArmL", "ForeL", "WristL"]), ("rightArm", ["ArmR", "ForeR", "WristR", "Blade"]),
        ("leftLeg", ["LegL", "ShinL", "FootL"]), ("rightLeg", ["LegR", "ShinR", "FootR"]),
    ];

    enum Place { Beside, Behind, Before }

    public static Pose Read(TextRow row)
    {
        var values = new Dictionary<string, float>();
        foreach (var (column, parameters) in Cells)
        {
            var side = column[0] == 'l' ? "L" : "R";
            foreach (var parameter in parameters) values[parameter] = 0;
            if (column == "rightArm") values["Weapon"] = 0;
            if (column.EndsWith("Arm", StringComparison.Ordinal)) values["Hand" + side] = values["Place" + side] = 0;
            var next = 0;
            foreach (var word in row[column].Split(' ', StringSplitOptions.RemoveEmptyEntries))
            {
                if (column == "rightArm" && word == "armed") values["Weapon"] = 1;
                else if (float.TryParse(word, NumberStyles.Float, CultureInfo.InvariantCulture, out var number) && next < parameters.Length) values[parameters[next++]] = number;
                else if (column.EndsWith("Arm", StringComparison.Ordinal) && RowWords.TryWord<HandShape>(word, out var hand)) values["Hand" + side] = (float)hand;
                else if (column.EndsWith("Arm", StringComparison.Ordinal) && RowWords.TryWord<Place>(word, out var place)) values["Place" + side] = (float)place;
                else throw row.Wrong($"'{word}' in column '{column}' has no meaning there");
            }
        }
        return new Pose(row["pose"], values);
    }
}
