using Pelso.Engine.Assets;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Half widths and lengths of a body.</summary>
sealed record Build(float Shoulder, float Waist, float Hip, float Neck, float Arm, float Leg, float Height)
{
    /// <summary>Size of the hands; 1 is about a hundred units long.</summary>
    public float Hand => .42f + Arm / 42;

    public static Build Of(TextRow row) => row["build"] switch
    {
        "girl" => new(104, 56, 88, 22, 21.5f, 42, 1),
        "petite" => new(97, 54, 82, 21, 20, 39, .93f),
        "tallGirl" => new(108, 58, 92, 23, 22, 44, 1.04f),
        "boy" => new(121, 72, 84, 28, 26, 42, 1.02f),
        "slim" => new(112, 66, 78, 26, 24, 39, .98f),
        "tall" => new(127, 74, 86, 29, 27, 43, 1.08f),
        "big" => new(146, 92, 98, 37, 34, 50, 1.10f),
        var word => throw row.Wrong($"'{word}' in column 'Build' is no build"),
    };
}
