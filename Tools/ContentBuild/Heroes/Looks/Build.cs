using Pelso.Engine.Assets;

namespace Pelso.ContentBuild.Heroes;

/// <summary>Half widths and lengths of a body.</summary>
/// <param name="Head">Heads are drawn large, for icons and small figures; on a grown body they are this much smaller</param>
/// <param name="Size">of the whole figure beside the others</param>
sealed record Build(float Shoulder, float Waist, float Hip, float Neck, float Arm, float Leg, float Height, float Head, float Size = 1)
{
    /// <summary>Size of the hands; 1 is about a hundred units long.</summary>
    public float Hand => .77f + Arm / 62;

    public static Build Of(TextRow row)
    {
        var (build, broad) = (Of(row, row["build"]), row.Float("broad", 1));
        return build with { Shoulder = build.Shoulder * broad, Neck = build.Neck * (1 + broad) / 2, Size = row.Float("size", 1) };
    }

    static Build Of(TextRow row, string build) => build switch
    {
        "girl" => new(99, 52, 89, 21, 20, 42, 1.06f, .80f),
        "petite" => new(90, 51, 80, 20, 18.5f, 38, .91f, .85f),
        "tallGirl" => new(106, 55, 96, 22.5f, 21.5f, 45, 1.15f, .78f),
        "boy" => new(124, 74, 83, 29, 26, 43, 1.08f, .81f),
        "slim" => new(109, 61, 74, 25, 22, 37, 1.02f, .82f),
        "tall" => new(131, 73, 84, 30, 26.5f, 42, 1.13f, .77f),
        "big" => new(160, 98, 99, 42, 38, 55, 1.17f, .78f),
        _ => throw row.Wrong($"'{build}' in column 'build' is no build"),
    };
}
