/*
 * Describes present box entries, their log, and a log of obtained items, for use in response
 * payloads. The dates are excluded from MemoryPack and cross the wire as their string twins,
 * converted by the callbacks on each side.
 */
namespace Api.App.Classes.PartsResponse;

[MemoryPackable]
public partial class UPresentBoxContent
{
    public long PresentBoxContentNo { get; set; }
    [MemoryPackIgnore] public DateTimeOffset ReceiptDueDate { get; set; }
    public string? ReceiptDueDateStr { get; set; }
    public int CommonRewardType { get; set; }
    public long OptionId { get; set; }
    public int Num { get; set; }
    public string? PresentBoxContentMessage { get; set; }
    public int RouteType { get; set; }
    public long RouteOptionId { get; set; }
    [MemoryPackIgnore] public DateTimeOffset InsDate { get; set; }
    public string? InsDateStr { get; set; }

    /// <summary>
    /// Pairs are matched by position, so a further date must be added at the same place on both
    /// sides here and in OnDeserialized. The strings are overwritten on each write.
    /// </summary>
    [MemoryPackOnSerializing] void OnSerializing() => (ReceiptDueDateStr, InsDateStr) = (ToText(ReceiptDueDate), ToText(InsDate));
    [MemoryPackOnDeserialized] void OnDeserialized() => (ReceiptDueDate, InsDate) = (ToDate(ReceiptDueDateStr), ToDate(InsDateStr));
}

[MemoryPackable]
public partial class UPresentBoxContentLog
{
    /// <summary>
    /// Has no due date, adds LogType, and declares shared members in another order than
    /// UPresentBoxContent, so the payload of one cannot be read as the other.
    /// </summary>
    public long PresentBoxContentNo { get; set; }
    public int LogType { get; set; }
    [MemoryPackIgnore] public DateTimeOffset InsDate { get; set; }
    public string? InsDateStr { get; set; }
    public int RouteType { get; set; }
    public long RouteOptionId { get; set; }
    public string? PresentBoxContentMessage { get; set; }
    public int CommonRewardType { get; set; }
    public long OptionId { get; set; }
    public int Num { get; set; }

    [MemoryPackOnSerializing] void OnSerializing() => InsDateStr = ToText(InsDate);
    [MemoryPackOnDeserialized] void OnDeserialized() => InsDate = ToDate(InsDateStr);
}

[MemoryPackable]
public partial class UAllItemGetLog
{
    public long LogNo { get; set; }
    public int CommonRewardType { get; set; }
    public long OptionId { get; set; }
    public int Num { get; set; }
    public int RouteType { get; set; }
    public long RouteOptionId { get; set; }
    public string? RouteMessage { get; set; }
    [MemoryPackIgnore] public DateTimeOffset InsDate { get; set; }
    public string? InsDateStr { get; set; }

    /// <summary>
    /// Refreshes the text from InsDate, the value to set when building an entry.
    /// </summary>
    [MemoryPackOnSerializing] void OnSerializing() => InsDateStr = ToText(InsDate);
    [MemoryPackOnDeserialized] void OnDeserialized() => InsDate = ToDate(InsDateStr);
}
