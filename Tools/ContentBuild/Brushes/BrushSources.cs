namespace Pelso.ContentBuild.Brushes;

/// <summary>The code that decides how the brushes paint. With it a maker depends on the colours and signs that it names.</summary>
static class BrushSources
{
    public const string Folder = "Tools/ContentBuild/Brushes";

    public static readonly IReadOnlyList<string> All = [Folder, "Engine/Drawing/Brushes"];

    /// <summary>For whoever shows heroes without their cards.</summary>
    public static readonly IReadOnlyList<string> Heroes =
    [
        "Tools/ContentBuild/Heroes", "Engine/Rigs",
        .. new[] { "costumes.tsv", "faces.tsv", "hair.tsv", "heroes.tsv", "motions.tsv", "poses.tsv", "suits.tsv",
            "wardrobe.tsv" }.Select(static name => $"World/looks/{name}"),
    ];
}
