using System.Globalization;
using Pelso.ContentBuild.Brushes;
using Pelso.Engine.Assets;

namespace Pelso.ContentBuild.Heroes;

enum ArmPlace { Beside, Behind, Before }

/// <summary>
/// How a figure holds itself: a row of poses.tsv as values of the rig's parameters. A cell lists numbers in a fixed order,
/// before them perhaps the places of elbow and wrist, and words that name a hand or where an arm lies.
/// </summary>
/// <param name="Planted">the living figures make it with their feet where they stand</param>
sealed record Pose(string Name, IReadOnlyDictionary<string, float> Values, bool Planted, string Source)
{
    static readonly (string Column, string Side, string[] Parameters)[] _cells =
    [
        ("body", "", ["Lean", "Hips", "Chest", "BodyTurn", "BodyX", "BodyY", "Squash"]), ("head", "", ["Turn", "Nod", "Tilt", "Neck", "Blown"]),
        ("leftArm", "L", ["ArmL", "ForeL", "WristL", "Blade", "NearL"]), ("rightArm", "R", ["ArmR", "ForeR", "WristR", "Blade", "NearR", "Grasp", "Loom"]),
        ("leftLeg", "", ["LegL", "ShinL", "FootL", "ShortLegL", "ShortShinL", "NearLegL"]), ("rightLeg", "", ["LegR", "ShinR", "FootR", "ShortLegR",
            "ShortShinR", "NearLegR"]),
    ];

    static readonly string[] _arm = ["Arm", "Fore", "Wrist", "Near", "Hand", "Place", "ShortArm", "ShortFore"];

    static readonly string[] _others = ["Weapon", "Swung", "HandL", "HandR", "PlaceL", "PlaceR", "ShortArmL", "ShortArmR", "ShortForeL", "ShortForeR",
        "SoleL", "SoleR", "Footrest", "Rubs"];

    public bool IsArmed => Values["Weapon"] == 1;

    /// <summary>Whether a foot, or all of the hero, rests on what has been put down for it.</summary>
    public bool IsPropped => Values["Footrest"] == 1;

    public Stance Stance
    {
        get
        {
            const float step = .5f;
            var free = MathF.Abs(Values["ShinL"]) > MathF.Abs(Values["ShinR"]) ? -1 : 1;
            // who leans far out over one foot stands along it
            var isOver = free * Values["Lean"] < -30;
            return new(free, isOver || Values[free < 0 ? "LegR" : "LegL"] + free * Values["Lean"] > 20, Values["Chest"] > 0 ? 1 : -1,
                new(Values["LegL"], Values["ShinL"]), new(Values["LegR"], Values["ShinR"]), MathF.Sign(Values["BodyTurn"]),
                MathF.Sign(Values["NearLegL"] - Values["NearLegR"]), Values["NearLegR"] - Values["NearLegL"] > step);
        }
    }

    public static Pose Read(TextRow row, string source)
    {
        var values = _others.ToDictionary(parameter => parameter, _ => 0f);
        var planted = false;
        foreach (var (column, side, parameters) in _cells)
        {
            foreach (var parameter in parameters) values.TryAdd(parameter, 0);
            var words = row.Words(column);
            var joints = side.Length > 0 && words is [var first, var second, ..] ? (Elbow: Point(first), Wrist: Point(second)) : default;
            var next = joints is (not null, not null) ? 2 : 0;
            foreach (var word in words[next..])
            {
                if (Number(word) is { } number && next < parameters.Length) values[parameters[next++]] = number;
                else if (side.Length > 0 && word is ("armed" or "swung"))
                {
                    Arm(values, side);
                    if (word == "swung") values["Swung"] = 1;
                }
                else if (side.Length > 0 && RowWords.TryWord<HandShape>(word, out var hand)) values["Hand" + side] = (float)hand;
                else if (side.Length > 0 && RowWords.TryWord<ArmPlace>(word, out var place)) values["Place" + side] = (float)place;
                else if (column == "head" && word == "rubs") values["Rubs"] = 1;
                else if (column == "leftLeg" && word == "planted") planted = true;
                else if (column == "rightLeg" && word == "propped") values["Footrest"] = 1;
                else if (column.EndsWith("Leg", StringComparison.Ordinal) && word == "sole") values[column == "leftLeg" ? "SoleL" : "SoleR"] = 1;
                else throw row.Wrong($"'{word}' in column '{column}' has no meaning there");
            }
            if (joints is ({ } elbow, { } wrist)) Reach(values, side, elbow, wrist);
            if (column.EndsWith("Leg", StringComparison.Ordinal) && next < 3) values[parameters[2]] = -values[parameters[0]] - values[parameters[1]];
        }
        values["HipTurn"] = Math.Clamp(values["BodyTurn"], -1, 1);
        return new Pose(row["pose"], values, planted, source);
    }

    /// <summary>A hand with a weapon closes round its shaft, if the row names no other shape.</summary>
    static void Arm(Dictionary<string, float> values, string side)
    {
        values["Weapon"] = 1;
        if (values["Hand" + side] == (float)HandShape.Relaxed) values["Hand" + side] = (float)HandShape.Haft;
    }

    /// <summary>Turns the places of elbow and wrist, and the directions of hand and weapon, into what each joint does.</summary>
    static void Reach(Dictionary<string, float> values, string side, SKPoint elbow, SKPoint wrist)
    {
        var (upper, lower, hand) = (Direction(elbow), Direction(wrist - elbow), values["Wrist" + side]);
        values["Arm" + side] = upper - Frame.Hanging;
        values["Fore" + side] = Turn(upper, lower);
        values["Wrist" + side] = Turn(lower, hand);
        values["ShortArm" + side] = 1 - elbow.Length / Frame.UpperArm;
        values["ShortFore" + side] = 1 - (wrist - elbow).Length / Frame.Forearm / (1 + Frame.Widening * values["Near" + side]);
        if (side == "R") values["Blade"] = values["Weapon"] * Turn(hand, values["Blade"]);

        static float Direction(SKPoint way) => MathF.Atan2(way.X, way.Y) * 180 / MathF.PI;
        static float Turn(float from, float to) => MathF.IEEERemainder(to - from, 360);
    }

    /// <summary>
    /// The same above the waist, with hips and feet where another pose has them: the legs give way to a body that leans or shifts, who floats goes on
    /// floating, and what is in a hand stays there if that has nothing else to do.
    /// </summary>
    /// <param name="leg">how far the ankles are below the hips</param>
    public Pose On(Pose stance, float leg)
    {
        const float legBelowPivot = 30;
        var degreesPerUnit = 180 / MathF.PI / leg;
        var (lean, before) = (Values["Lean"], stance.Values["Lean"]);
        var shift = Values["BodyX"] - stance.Values["BodyX"] - legBelowPivot * (Sine(lean) - Sine(before));
        var values = new Dictionary<string, float>(Values)
        {
            ["BodyY"] = stance.Values["BodyY"] < 0 ? MathF.Min(Values["BodyY"], stance.Values["BodyY"]) : Values["BodyY"],
            ["Hips"] = stance.Values["Hips"],
            ["HipTurn"] = stance.Values["HipTurn"],
            ["Footrest"] = stance.Values["Footrest"],
            ["Chest"] = Values["Chest"] + Values["Hips"] - stance.Values["Hips"],
        };
        foreach (var (side, name) in Frame.Sides)
        {
            // a leg that slants moves its foot less far aside
            var slant = before - side * (stance.Values["Leg" + name] + stance.Values["Shin" + name] * .45f);
            var given = lean - before - shift * degreesPerUnit / Sine(90 - slant);
            values["Leg" + name] = stance.Values["Leg" + name] + side * given;
            foreach (var part in new[] { "Shin", "ShortLeg", "ShortShin", "NearLeg", "Sole" }) values[part + name] = stance.Values[part + name];
            if (Planted && Rests(name) && stance.Values["Hand" + name] == (float)HandShape.Carry)
                foreach (var joint in _arm) values[joint + name] = stance.Values[joint + name];
            values["Foot" + name] = side * Values["Lean"] - values["Leg" + name] - values["Shin" + name] + (Planted && stance.Values["Sole" + name] == 0 ? 0
                : stance.Tipped(name, side));
        }
        return this with { Values = values };

        static float Sine(float degrees) => MathF.Sin(degrees * MathF.PI / 180);
    }

    /// <summary>Whether an arm has nothing to do, and so may keep hold of what the hero carries.</summary>
    bool Rests(string name)
    {
        const float hanging = 20;
        return Values["Hand" + name] == (float)HandShape.Relaxed && MathF.Abs(Values["Arm" + name]) < hanging && MathF.Abs(Values["Fore" + name]) < hanging;
    }

    /// <summary>How far a foot that rests on its heel or its toes is turned up.</summary>
    float Tipped(string name, int side)
    {
        const float unevenness = 10;
        var tip = Values["Foot" + name] + Values["Leg" + name] + Values["Shin" + name] - side * Values["Lean"];
        return MathF.Abs(tip) > unevenness ? tip : 0;
    }

    /// <summary>The same with a deep breath: the body gives way a little and the arms sink.</summary>
    public Pose Breathing => this with
    {
        Values = Values.ToDictionary(v => v.Key, v => v.Key switch
        {
            "Hips" or "Chest" or "Tilt" => v.Value * .65f,
            "ArmL" or "ArmR" => v.Value - 2,
            _ => v.Value,
        }),
    };

    static float? Number(string word) => float.TryParse(word, NumberStyles.Float, CultureInfo.InvariantCulture, out var number) ? number : null;

    static SKPoint? Point(string word) => word.Split(',') is [var x, var y] && (Number(x), Number(y)) is ({ } across, { } down) ? new(across, down) : null;

    /// <summary>The same pose with the lower foot on the ground.</summary>
    /// <param name="leansAlong">whether legs lean along with the body</param>
    public IReadOnlyDictionary<string, float> Standing(Frame frame, bool leansAlong = true)
    {
        const float thighTop = 486;
        var (thigh, shin, hip) = (frame.Knee - thighTop, frame.Ankle - frame.Knee, leansAlong ? frame.Hip * .5f : 0);
        var (lean, tilt) = hip > 0 ? (Values["Lean"], (Values["Lean"] + Values["Hips"]) * MathF.PI / 180) : (0, 0);
        var drop = thigh + shin - MathF.Max(Reach("L", -1), Reach("R", 1));
        return new Dictionary<string, float>(Values) { ["BodyY"] = Values["BodyY"] + drop };

        float Reach(string name, int side)
        {
            var (raise, bend) = ((Values["Leg" + name] - side * lean) * MathF.PI / 180, Values["Shin" + name] * MathF.PI / 180);
            return (side * hip - frame.HipNarrowing(side, Values["HipTurn"])) * MathF.Sin(tilt) + thigh * (1 - Values["ShortLeg" + name]) * MathF.Cos(raise)
                + shin * (1 - Values["ShortShin" + name]) * MathF.Cos(raise + bend);
        }
    }
}
