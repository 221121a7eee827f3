using System.Reflection;
using MemoryPack;

namespace Pelso.ServerData;

/// <summary>A presentation table as it lies in the content: rows of one record, in their written order.</summary>
[MemoryPackable]
public sealed partial class DirectionDataAsset<T> where T : class
{
    public static string AssetPath { get; } =
        $"Application/Resource/ServerData/Direction/{typeof(T).GetCustomAttribute<AssetNameAttribute>()?.Name ?? typeof(T).Name}.asset";

    [MemoryPackInclude] List<T> _directionDataList;

    [MemoryPackConstructor]
    public DirectionDataAsset() => _directionDataList = [];

    public DirectionDataAsset(IEnumerable<T> rows) => _directionDataList = [.. rows];

    public IReadOnlyList<T> GetDirectionDataList() => _directionDataList.AsReadOnly();
}

/// <summary>For the tables whose file is not called after their rows.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class AssetNameAttribute(string name) : Attribute
{
    public string Name => name;
}
