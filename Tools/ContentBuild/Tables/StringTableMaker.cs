using MemoryPack;
using Pelso.ContentBuild.Worlds;
using Pelso.Definitions;
using Pelso.ServerData;
using Pelso.Utility;

namespace Pelso.ContentBuild.Tables;

public sealed class StringTableMaker : IMaker
{
    public IReadOnlyList<string> Sources => World.Sources;

    public IEnumerable<Product> Products(string root)
    {
        var inputs = World.Inputs(root);
        return Enum.GetValues<StringCategory>().Select(category =>
            new Product(PelsoPathGetter.GetStringTablePath(category), inputs, () => MemoryPackSerializer.Serialize(
                new StringTableAsset((int)category, World.Of(root).Texts.In(category))))
            {
                ClassName = typeof(StringTableAsset).ToString(),
            });
    }
}
