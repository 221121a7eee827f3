/*
 * Defines the messages for listing the present box, receiving chosen entries and viewing the
 * history.
 */
namespace Api.App.Classes.PresentBoxContent;

[MemoryPackable]
public partial class ListRequest : IClassesRequest;

[MemoryPackable]
public partial class ListResponse : AnClassesResponse
{
    public List<UPresentBoxContent>? UPresentBoxContent { get; set; }
}

[MemoryPackable]
public partial class GetRequest : IClassesRequest
{
    /// <summary>
    /// Elements are wrapper objects, not bare numbers: MemoryPack writes a one-byte member count
    /// plus eight bytes for each, so replacing them with long would change the layout. The name
    /// binds to the class below, not to the enclosing namespace.
    /// </summary>
    public List<PresentBoxContent>? PresentBoxContentNoList { get; set; }
}

[MemoryPackable]
public partial class PresentBoxContent
{
    public long PresentBoxContentNo { get; set; }
}

[MemoryPackable]
public partial class GetResponse : AnClassesResponse
{
    public int UnreceivedCount { get; set; }
    public int DeletedCount { get; set; }
    public CommonRewardList? RewardList { get; set; }
    public UpdateInfo? UpdateInfo { get; set; }
    public List<UPresentBoxContent>? UPresentBoxContent { get; set; }
}

[MemoryPackable]
public partial class HistoryRequest : IClassesRequest;

[MemoryPackable]
public partial class HistoryResponse : AnClassesResponse
{
    public List<UPresentBoxContentLog>? UPresentBoxContentLog { get; set; }
}
