using MemoryPack;
using Pelso.ContentBuild.Worlds;
using Pelso.ServerData;

namespace Pelso.ContentBuild.Tables;

public sealed class HelpMaker : IMaker
{
    public IReadOnlyList<string> Sources => World.Sources;

    public IEnumerable<Product> Products(string root) =>
    [
        new(HelpItemAsset.AssetPath, World.Inputs(root), () => MemoryPackSerializer.Serialize(World.Of(root).Questions))
        {
            ClassName = typeof(HelpItemAsset).ToString(),
        },
    ];
}
