/*
 * Holds the messages for card draws, a draw history and a check of draw contents. Each way to draw
 * has its own request and response pair, so the request type, not a field, states the kind of
 * draw. The requests send an id of a gasha, a ticket or a paid ticket, and the draw responses
 * share a core of CardList and UUser, nearly always with UpdateInfo. Since no base class declares
 * that core here, a change to it has to be repeated in each draw response.
 */
namespace Api.App.Classes.Gasha;

[MemoryPackable]
public partial class StandardSingleRequest : IClassesRequest
{
    /// <summary>
    /// No draw count is sent: the ten-shot call is a separate type with this same single member.
    /// </summary>
    public long GashaId { get; set; }
}

[MemoryPackable]
public partial class StandardSingleResponse : AnClassesResponse
{
    /// <summary>
    /// Despite the name this is one CommonRewardList object, the type used for rewards elsewhere,
    /// and it may be null.
    /// </summary>
    public CommonRewardList? CardList { get; set; }
    public UpdateInfo? UpdateInfo { get; set; }
    public List<UUser>? UUser { get; set; }
}

[MemoryPackable]
public partial class StandardTenShotRequest : IClassesRequest
{
    public long GashaId { get; set; }
}

[MemoryPackable]
public partial class StandardTenShotResponse : AnClassesResponse
{
    public CommonRewardList? CardList { get; set; }
    public UpdateInfo? UpdateInfo { get; set; }
    public List<UUser>? UUser { get; set; }
}

[MemoryPackable]
public partial class StandardTicketRequest : IClassesRequest
{
    /// <summary>
    /// Identifies the ticket and not the gasha, so the caller does not say in a separate field
    /// which gasha is drawn.
    /// </summary>
    public long GashaTicketId { get; set; }
}

[MemoryPackable]
public partial class StandardTicketResponse : AnClassesResponse
{
    public CommonRewardList? CardList { get; set; }
    public UpdateInfo? UpdateInfo { get; set; }
    public List<UUser>? UUser { get; set; }
}

[MemoryPackable]
public partial class StandardTicketPaidRequest : IClassesRequest
{
    /// <summary>
    /// Paid tickets have their own id property. It is a long like GashaTicketId, so the compiler
    /// will not stop one being used for the other.
    /// </summary>
    public long GashaTicketPaidId { get; set; }
}

[MemoryPackable]
public partial class StandardTicketPaidResponse : AnClassesResponse
{
    public CommonRewardList? CardList { get; set; }
    public UpdateInfo? UpdateInfo { get; set; }
    public List<UUser>? UUser { get; set; }
}

[MemoryPackable]
public partial class StandardDailyPaidRequest : IClassesRequest
{
    public long GashaId { get; set; }
}

[MemoryPackable]
public partial class StandardDailyPaidResponse : AnClassesResponse
{
    public CommonRewardList? CardList { get; set; }
    public UpdateInfo? UpdateInfo { get; set; }
    /// <summary>
    /// Placed before UUser, so this response differs in layout from the single and ten-shot ones;
    /// keep the order, as MemoryPack reads members by position.
    /// </summary>
    public List<UGashaDiamondPaidDailyLimited>? UGashaDiamondPaidDailyLimited { get; set; }
    public List<UUser>? UUser { get; set; }
}

[MemoryPackable]
public partial class EventSingleRequest : IClassesRequest
{
    /// <summary>
    /// The event requests mirror the standard ones member for member. Sending the wrong family
    /// therefore fails neither at compile time nor by shape, and only the type shows the
    /// difference.
    /// </summary>
    public long GashaId { get; set; }
}

[MemoryPackable]
public partial class EventSingleResponse : AnClassesResponse
{
    public CommonRewardList? CardList { get; set; }
    public UpdateInfo? UpdateInfo { get; set; }
    public List<UUser>? UUser { get; set; }
}

[MemoryPackable]
public partial class EventTenShotRequest : IClassesRequest
{
    public long GashaId { get; set; }
}

[MemoryPackable]
public partial class EventTenShotResponse : AnClassesResponse
{
    public CommonRewardList? CardList { get; set; }
    public UpdateInfo? UpdateInfo { get; set; }
    public List<UUser>? UUser { get; set; }
}

[MemoryPackable]
public partial class EventTicketRequest : IClassesRequest
{
    /// <summary>
    /// Shares its property name with the standard, free and start-dash ticket requests, so the id
    /// alone does not show which of those calls it belongs to.
    /// </summary>
    public long GashaTicketId { get; set; }
}

[MemoryPackable]
public partial class EventTicketResponse : AnClassesResponse
{
    public CommonRewardList? CardList { get; set; }
    public UpdateInfo? UpdateInfo { get; set; }
    public List<UUser>? UUser { get; set; }
}

[MemoryPackable]
public partial class EventTicketPaidRequest : IClassesRequest
{
    /// <summary>
    /// Uses the paid ticket id, as StandardTicketPaidRequest does, and not GashaTicketId.
    /// </summary>
    public long GashaTicketPaidId { get; set; }
}

[MemoryPackable]
public partial class EventTicketPaidResponse : AnClassesResponse
{
    public CommonRewardList? CardList { get; set; }
    public UpdateInfo? UpdateInfo { get; set; }
    public List<UUser>? UUser { get; set; }
}

[MemoryPackable]
public partial class EventDailyPaidRequest : IClassesRequest
{
    public long GashaId { get; set; }
}

[MemoryPackable]
public partial class EventDailyPaidResponse : AnClassesResponse
{
    public CommonRewardList? CardList { get; set; }
    public UpdateInfo? UpdateInfo { get; set; }
    /// <summary>
    /// Reports the daily limit records, which the other event draws leave out; a caller that tracks
    /// the limit has to update from here.
    /// </summary>
    public List<UGashaDiamondPaidDailyLimited>? UGashaDiamondPaidDailyLimited { get; set; }
    public List<UUser>? UUser { get; set; }
}

[MemoryPackable]
public partial class FreeTicketRequest : IClassesRequest
{
    public long GashaTicketId { get; set; }
}

[MemoryPackable]
public partial class FreeTicketResponse : AnClassesResponse
{
    public CommonRewardList? CardList { get; set; }
    public UpdateInfo? UpdateInfo { get; set; }
    public List<UUser>? UUser { get; set; }
    /// <summary>
    /// Follows UUser, whereas the daily paid responses put their extra list before it. Code copied
    /// between these classes must not move it, or the layout changes.
    /// </summary>
    public List<UGashaFree>? UGashaFree { get; set; }
}

[MemoryPackable]
public partial class StartDashTenShotPaidRequest : IClassesRequest
{
    /// <summary>
    /// Sends the same GashaId member as the other ten-shot requests; both the paid and start-dash
    /// conditions are expressed by the type alone.
    /// </summary>
    public long GashaId { get; set; }
}

[MemoryPackable]
public partial class StartDashTenShotPaidResponse : AnClassesResponse
{
    public CommonRewardList? CardList { get; set; }
    public UpdateInfo? UpdateInfo { get; set; }
    public List<UUser>? UUser { get; set; }
}

[MemoryPackable]
public partial class StartDashTicketRequest : IClassesRequest
{
    /// <summary>
    /// A start-dash ticket goes by GashaTicketId, while the start-dash ten-shot above goes by
    /// GashaId.
    /// </summary>
    public long GashaTicketId { get; set; }
}

[MemoryPackable]
public partial class StartDashTicketResponse : AnClassesResponse
{
    public CommonRewardList? CardList { get; set; }
    public UpdateInfo? UpdateInfo { get; set; }
    public List<UUser>? UUser { get; set; }
}

[MemoryPackable]
public partial class TutorialRequest : IClassesRequest
{
    public long GashaId { get; set; }
    /// <summary>
    /// The draw also carries a tutorial progress number, so one call sends both. Left unset it goes
    /// out as 0.
    /// </summary>
    public int MainTutorialProgress { get; set; }
}

[MemoryPackable]
public partial class TutorialResponse : AnClassesResponse
{
    public CommonRewardList? CardList { get; set; }
    /// <summary>
    /// Draw results come as these records beside CardList. There is no UpdateInfo in this response,
    /// so code shared with the other draws cannot count on it.
    /// </summary>
    public List<UTmpTutorialGashaResult>? UTmpTutorialGashaResult { get; set; }
    public List<UUser>? UUser { get; set; }
}

[MemoryPackable]
public partial class HistoryRequest : IClassesRequest;

[MemoryPackable]
public partial class HistoryResponse : AnClassesResponse
{
    /// <summary>
    /// HistoryRequest has no members, so the caller cannot narrow the log by gasha or period.
    /// </summary>
    public List<UGashaLog>? UGashaLog { get; set; }
}

[MemoryPackable]
public partial class PreVerificationRequest : IClassesRequest
{
    public long GashaId { get; set; }
}

[MemoryPackable]
public partial class PreVerificationResponse : IClassesResponse
{
    /// <summary>
    /// This response implements IClassesResponse directly and does not derive from
    /// AnClassesResponse, so code that expects that base class cannot take it. Its whole content is
    /// the three lists.
    /// </summary>
    public List<PreVerification>? NormalPreVerification { get; set; }
    public List<PreVerification>? TenShotFixedPreVerification { get; set; }
    /// <summary>
    /// The three lists share one element type, so an entry does not show by its type which list it
    /// came from; keep them apart when passing them on. Each may be null on its own.
    /// </summary>
    public List<PreVerification>? SsrFixedPreVerification { get; set; }
}
