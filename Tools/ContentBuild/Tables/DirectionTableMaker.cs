using System.Reflection;
using MemoryPack;
using Pelso.ContentBuild.Worlds;
using Pelso.ServerData;

namespace Pelso.ContentBuild.Tables;

/// <summary>Writes one presentation table for every row record, an empty one where the world has no rows.</summary>
public sealed class DirectionTableMaker : IMaker
{
    static readonly MethodInfo _product = typeof(DirectionTableMaker).GetMethod(nameof(Product), BindingFlags.Static | BindingFlags.NonPublic)!;

    public IReadOnlyList<string> Sources => World.Sources;

    public IEnumerable<Product> Products(string root)
    {
        var inputs = World.Inputs(root);
        return typeof(DBattleBg).Assembly.GetTypes()
            .Where(t => t.Name[0] == 'D' && char.IsUpper(t.Name[1]) && t.IsAssignableTo(typeof(IMemoryPackable<>).MakeGenericType(t)))
            .Select(row => (Product)_product.MakeGenericMethod(row).Invoke(null, [root, inputs])!);
    }

    static Product Product<T>(string root, string inputs) where T : class =>
        new(DirectionDataAsset<T>.AssetPath, inputs, () => MemoryPackSerializer.Serialize(new DirectionDataAsset<T>(World.Of(root).Directions.Of<T>())))
        {
            ClassName = typeof(DirectionDataAsset<T>).ToString(),
        };
}
