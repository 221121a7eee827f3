/*
 * Sends the server time as text, because ServerDate itself is ignored by MemoryPack and is rebuilt
 * from ServerDateStr after reading.
 */
namespace Api.App.Classes.PartsResponse;

[MemoryPackable]
public partial class CommonResponseParam
{
    [MemoryPackIgnore] public DateTimeOffset ServerDate { get; set; }
    public string? ServerDateStr { get; set; }

    [MemoryPackOnSerializing] void OnSerializing() => ServerDateStr = ToText(ServerDate);
    [MemoryPackOnDeserialized] void OnDeserialized() => ServerDate = ToDate(ServerDateStr);
}
