using MemoryPack;

namespace Pelso.ServerData;

/// <summary>One display text; screens ask by key, data rows by the packed id of table and entry.</summary>
[MemoryPackable]
public sealed partial record StringRecord(string Key, int Id, string Value);

/// <summary>The texts of one string category.</summary>
[MemoryPackable]
public sealed partial class StringTableAsset
{
    [MemoryPackInclude] int _tableId;
    [MemoryPackInclude] List<StringRecord> _stringRecordList = [];

    [MemoryPackConstructor]
    public StringTableAsset()
    {
    }

    public StringTableAsset(int tableId, IEnumerable<StringRecord> records)
    {
        _tableId = tableId;
        _stringRecordList = [.. records];
    }

    [MemoryPackIgnore] public int TableId => _tableId;

    public IReadOnlyList<StringRecord> GetStringRecordList() => _stringRecordList.AsReadOnly();
}
