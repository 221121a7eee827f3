/*
 * Carries two request and response pairs as plain MemoryPack data: one sends only a count, the
 * other an item id with a number, and both answers hold UStatus lists.
 */
namespace Api.App.Classes.BPRecovery;

[MemoryPackable]
public partial class DiamondRequest : IClassesRequest
{
    public int Count { get; set; }
}

[MemoryPackable]
public partial class DiamondResponse : AnClassesResponse
{
    public List<UStatus>? UStatus { get; set; }
}

[MemoryPackable]
public partial class ItemRequest : IClassesRequest
{
    public long ItemId { get; set; }
    public int Num { get; set; }
}

[MemoryPackable]
public partial class ItemResponse : AnClassesResponse
{
    public List<UStatus>? UStatus { get; set; }
    public List<UItem>? UItem { get; set; }
}
