using Pelso.Engine.Assets;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Half widths and lengths of a body.</summary>
sealed record Build(float Shoulder, float Waist, float Hip, float Neck, float Arm, float Leg, float Height, bool Curved)
{
    public static Build Of(TextRow row) => row["build"] switch
    {
        "girl" => new(100, 62, 90, 20, 20, 41, 1, true),
        "petite" => new(93, 59, 83, 19, 19, 38, .93f, true),
        "tallGirl" => new(105, 65, 94, 21, 20.5f, 43, 1.04f, true),
        "boy" => new(116, 76, 84, 25, 24, 42, 1.02f, false),
        "slim" => new(108, 70, 78, 23, 22, 39, .98f, false),
        "tall" => new(122, 78, 86, 26, 25, 43, 1.08f, false),
        "big" => new(142, 98, 100, 34, 32, 50, 1.10f, false),
        var word => throw row.Wrong($"'{word}' in column 'Build' is no build"),
    };
}
