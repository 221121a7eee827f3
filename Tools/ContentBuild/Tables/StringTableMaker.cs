/*
 * Makes one product for each value of StringCategory, so a new category gets its table without a
 * change here; the texts are fetched only when the content is made.
 */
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
            Product.Record(PelsoPathGetter.GetStringTablePath(category), inputs, () => new StringTableAsset((int)category, World.Of(root).Texts.In(category))));
    }
}
