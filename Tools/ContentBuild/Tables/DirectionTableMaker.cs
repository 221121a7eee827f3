/*
 * Finds the row records by reflection and makes one product for each. Products closes the generic
 * Table over every type found, and the world is asked for only inside the function that makes the
 * content.
 */
using System.Reflection;
using MemoryPack;
using Pelso.ContentBuild.Worlds;
using Pelso.ServerData;

namespace Pelso.ContentBuild.Tables;

/// <summary>Writes one presentation table for every row record, an empty one where the world has no rows.</summary>
public sealed class DirectionTableMaker : IMaker
{
    /// <summary>
    /// Found by name as a private static method; with other modifiers the lookup gives null and
    /// Products fails.
    /// </summary>
    static readonly MethodInfo _table = typeof(DirectionTableMaker).GetMethod(nameof(Table), BindingFlags.Static | BindingFlags.NonPublic)!;

    public IReadOnlyList<string> Sources => World.Sources;

    public IEnumerable<Product> Products(string root)
    {
        var inputs = World.Inputs(root);
        // DBattleBg passes with its two capitals, DirectionDataAsset doesn't. Rows must be
        // classes, as Table demands.
        return typeof(DBattleBg).Assembly.GetTypes()
            .Where(t => t.Name[0] == 'D' && char.IsUpper(t.Name[1]) && t.IsAssignableTo(typeof(IMemoryPackable<>).MakeGenericType(t)))
            .Select(row => (Product)_table.MakeGenericMethod(row).Invoke(null, [root, inputs])!);
    }

    static Product Table<T>(string root, string inputs) where T : class =>
        Product.Record(DirectionDataAsset<T>.AssetPath, inputs, () => new DirectionDataAsset<T>(World.Of(root).Directions.Of<T>()));
}
