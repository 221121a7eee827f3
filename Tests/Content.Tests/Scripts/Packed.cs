using MemoryPack;
using Pelso.ContentBuild.Scripts;
using Pelso.ServerData;

namespace Pelso.Content.Tests.Scripts;

/// <summary>The scripts of the checkout as the game reads them back, by their paths.</summary>
static class Packed
{
    public static AdvBasicDataSet Master { get; } = Read<AdvBasicDataSet>(new ScenarioMaker(), Checkout.Find()).Values.Single();

    public static Dictionary<string, T> Read<T>(IMaker maker, string root) => maker.Products(root).Where(product => product.ClassName == typeof(T).ToString())
        .ToDictionary(product => product.Path, product => MemoryPackSerializer.Deserialize<T>(product.Make())!);
}
