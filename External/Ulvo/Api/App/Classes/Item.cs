/*
 * Returns UAllItemGetLog rows for a history request that carries no filter or paging fields.
 */
namespace Api.App.Classes.Item;

[MemoryPackable]
public partial class HistoryRequest : IClassesRequest;

[MemoryPackable]
public partial class HistoryResponse : AnClassesResponse
{
    public List<UAllItemGetLog>? UAllItemGetLog { get; set; }
}
