/*
 * Makes a single product of the world's questions, which are fetched only when its content is
 * asked for.
 */
using Pelso.ContentBuild.Worlds;
using Pelso.ServerData;

namespace Pelso.ContentBuild.Tables;

public sealed class HelpMaker : IMaker
{
    public IReadOnlyList<string> Sources => World.Sources;

    public IEnumerable<Product> Products(string root) => [Product.Record(HelpItemAsset.AssetPath, World.Inputs(root), () => World.Of(root).Questions)];
}
