/*
 * Records a user's draws, tickets, purchases and login bonuses. Most classes pair an id with a
 * count, so a row is found by its id and its number read directly. The two log classes, UGashaLog
 * and UProductGetLog, also carry a timestamp that goes through text: it is formatted before
 * serialization and parsed after deserialization.
 */
namespace Api.App.Classes.PartsResponse;

[MemoryPackable]
public partial class UGasha
{
    public long GashaId { get; set; }
    public int SingleCount { get; set; }
    public int TenShotCount { get; set; }
    public int FullGaugeCount { get; set; }
    public int SSRGauge { get; set; }
    public bool IsNextSSR { get; set; }
    public int PossessionGashaPt { get; set; }
}

[MemoryPackable]
public partial class UGashaDiamondPaidDailyLimited
{
    public long GashaId { get; set; }
    /// <summary>
    /// A DateTime that MemoryPack writes in binary form, with no text twin or callback, unlike the
    /// InsDate columns in the logs.
    /// </summary>
    public DateTime Ymd { get; set; }
}

[MemoryPackable]
public partial class UGashaFree
{
    public long GashaFreeId { get; set; }
    public int Count { get; set; }
}

[MemoryPackable]
public partial class UGashaTicket
{
    public long GashaTicketId { get; set; }
    public int Num { get; set; }
}

[MemoryPackable]
public partial class UGashaTicketPaid
{
    /// <summary>
    /// Paid tickets have their own id column and list, so an id from here must not be looked up
    /// among UGashaTicket rows.
    /// </summary>
    public long GashaTicketPaidId { get; set; }
    public int Num { get; set; }
}

[MemoryPackable]
public partial class UGashaLog
{
    /// <summary>
    /// Skipped by MemoryPack, which makes InsDateStr the first member written. Since text has no
    /// fixed length, the position of LogNo in the data varies from row to row.
    /// </summary>
    [MemoryPackIgnore] public DateTimeOffset InsDate { get; set; }
    public string? InsDateStr { get; set; }
    public long LogNo { get; set; }
    public long NameStringId { get; set; }
    public int ConsumeType { get; set; }
    public long CardId { get; set; }
    public bool IsConvert { get; set; }

    /// <summary>
    /// Refreshes the text from InsDate on each serialization, so only the date needs to be
    /// maintained by callers.
    /// </summary>
    [MemoryPackOnSerializing] void OnSerializing() => InsDateStr = ToText(InsDate);
    /// <summary>
    /// Overwrites whatever InsDate held, because the text is the only form of the date in the data.
    /// </summary>
    [MemoryPackOnDeserialized] void OnDeserialized() => InsDate = ToDate(InsDateStr);
}

[MemoryPackable]
public partial class UTmpTutorialGashaResult
{
    /// <summary>
    /// Ten numbered slots in place of a list, so the result has a fixed size and a reader has to
    /// visit each property by name.
    /// </summary>
    public long CardId1 { get; set; }
    public long CardId2 { get; set; }
    public long CardId3 { get; set; }
    public long CardId4 { get; set; }
    public long CardId5 { get; set; }
    public long CardId6 { get; set; }
    public long CardId7 { get; set; }
    public long CardId8 { get; set; }
    public long CardId9 { get; set; }
    public long CardId10 { get; set; }
}

[MemoryPackable]
public partial class UProductDelivery
{
    public long ProductDeliveryId { get; set; }
    public int PurchaseCount { get; set; }
}

[MemoryPackable]
public partial class UProductGetLog
{
    public long LogNo { get; set; }
    /// <summary>
    /// Holds the name as text, whereas UGashaLog stores a NameStringId that still has to be
    /// resolved. Display code cannot treat both logs alike.
    /// </summary>
    public string? NameString { get; set; }
    public int TotalPrice { get; set; }
    /// <summary>
    /// Paid and free diamonds stay in separate columns; adding them up loses the split, which
    /// nothing else in the row can restore.
    /// </summary>
    public int DiamondPaid { get; set; }
    public int DiamondFree { get; set; }
    [MemoryPackIgnore] public DateTimeOffset InsDate { get; set; }
    public string? InsDateStr { get; set; }

    /// <summary>
    /// Same contract as in UGashaLog: the text is derived from the date just before writing, and
    /// here it is the last member in the data.
    /// </summary>
    [MemoryPackOnSerializing] void OnSerializing() => InsDateStr = ToText(InsDate);
    [MemoryPackOnDeserialized] void OnDeserialized() => InsDate = ToDate(InsDateStr);
}

[MemoryPackable]
public partial class UBeginnerLoginBonus
{
    /// <summary>
    /// The four login bonus classes have the same two columns but no common base, and each id
    /// belongs to its own kind of bonus.
    /// </summary>
    public long BeginnerLoginBonusId { get; set; }
    public int LoginCount { get; set; }
}

[MemoryPackable]
public partial class ULimitedLoginBonus
{
    public long LimitedLoginBonusId { get; set; }
    public int LoginCount { get; set; }
}

[MemoryPackable]
public partial class UNormalLoginBonus
{
    public long NormalLoginBonusId { get; set; }
    public int LoginCount { get; set; }
}

[MemoryPackable]
public partial class UPlayerBirthdayLoginBonus
{
    public long PlayerBirthdayLoginBonusId { get; set; }
    public int LoginCount { get; set; }
}
