namespace Api.App.Classes.PartsResponse;

[MemoryPackable]
public partial class MGasha
{
    public long GashaId { get; set; }
    public long NameStringId { get; set; }
    public long DetailStringId { get; set; }
    public int GashaCategory { get; set; }
    public string? GashaBannerFileName { get; set; }
    public long GashaBgImgDirectionId { get; set; }
    public long GashaLogoImgVariationId { get; set; }
    [MemoryPackIgnore] public DateTimeOffset StartDate { get; set; }
    public string? StartDateStr { get; set; }
    [MemoryPackIgnore] public DateTimeOffset EndDate { get; set; }
    public string? EndDateStr { get; set; }
    public long SortNo { get; set; }

    [MemoryPackOnSerializing] void OnSerializing() => (StartDateStr, EndDateStr) = (ToText(StartDate), ToText(EndDate));
    [MemoryPackOnDeserialized] void OnDeserialized() => (StartDate, EndDate) = (ToDate(StartDateStr), ToDate(EndDateStr));
}

[MemoryPackable]
public partial class MGashaConsume
{
    public long GashaConsumeId { get; set; }
    public long GashaId { get; set; }
    public int ConsumeType { get; set; }
    public int ConsumeNum { get; set; }
}

[MemoryPackable]
public partial class MGashaFree
{
    public long GashaFreeId { get; set; }
    public long GashaId { get; set; }
    public int TotalLimitCount { get; set; }
}

[MemoryPackable]
public partial class MGashaPickup
{
    public long GashaPickupId { get; set; }
    public long GashaId { get; set; }
    public long CardId { get; set; }
    public long SortNo { get; set; }
}

[MemoryPackable]
public partial class MGashaBonus
{
    public long GashaBonusId { get; set; }
    public long GashaId { get; set; }
    public long SortNo { get; set; }
}

[MemoryPackable]
public partial class MGashaBonusRewardContent
{
    public long GashaBonusRewardContentId { get; set; }
    public long GashaBonusId { get; set; }
    public int CommonRewardType { get; set; }
    public long OptionId { get; set; }
    public int Num { get; set; }
}

[MemoryPackable]
public partial class MGashaEvent
{
    public long GashaEventId { get; set; }
    public long GashaId { get; set; }
    public long EventId { get; set; }
    public long EventEndDetailStringId { get; set; }
    public bool NeedGauge { get; set; }
    public bool NeedGashaPt { get; set; }
}

[MemoryPackable]
public partial class MGashaTicket
{
    public long GashaTicketId { get; set; }
    public long NameStringId { get; set; }
    public long DetailStringId { get; set; }
    public long GashaId { get; set; }
    public int LotteryType { get; set; }
    public long GashaTicketImgVariationId { get; set; }
    public long SortNo { get; set; }
}

[MemoryPackable]
public partial class MGashaTicketPaid
{
    public long GashaTicketPaidId { get; set; }
    public long NameStringId { get; set; }
    public long DetailStringId { get; set; }
    public long GashaId { get; set; }
    public int LotteryType { get; set; }
    public long GashaTicketPaidImgVariationId { get; set; }
    public long SortNo { get; set; }
}

[MemoryPackable]
public partial class MGashaWebview
{
    public long GashaWebviewId { get; set; }
    public long GashaId { get; set; }
    public int GashaWebviewCategory { get; set; }
}
