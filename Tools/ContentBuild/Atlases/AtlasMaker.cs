using Pelso.ContentBuild.Brushes;

namespace Pelso.ContentBuild.Atlases;

/// <summary>The small pictures that code asks for by fixed names, all on one atlas, so that templates need to know no other.</summary>
public sealed class AtlasMaker : IMaker
{
    public const string CommonUI = "UI/Common/Atlas/CommonUI";

    public IReadOnlyList<string> Sources => ["Tools/ContentBuild/Atlases", "Tools/ContentBuild/Signs", .. BrushSources.All];

    public IEnumerable<Product> Products(string root) => AtlasPacker.Products(CommonUI, [.. Digits.Sprites(root), .. Marks.Sprites(root)]);
}
