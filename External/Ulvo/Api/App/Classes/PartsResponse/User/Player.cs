/*
 * Defines building blocks for response payloads: a player's profile, status, login, activity, home
 * settings and owned entries, as plain MemoryPack data classes. MemoryPack writes members in
 * declaration order without their names, so moving, removing or inserting one mid-class shifts
 * later values for a peer built on the old layout. UUser, UStatus, ULogin and UMonthlyPass pair a
 * DateTimeOffset with a string twin: one callback fills the string just before writing, the other
 * rebuilds the date just after reading. Code that builds such a record sets the date, not the
 * string.
 */
namespace Api.App.Classes.PartsResponse;

[MemoryPackable]
public partial class UUser
{
    public long UserId { get; set; }
    public long OpenId { get; set; }
    public int UserRank { get; set; }
    public string? UserName { get; set; }
    public string? PlayerBirthday { get; set; }
    public string? PlayerName { get; set; }
    public int FirstPersonType { get; set; }
    public string? Comment { get; set; }
    public long HonorId1 { get; set; }
    public long HonorId2 { get; set; }
    public long FavoriteCardId { get; set; }
    public int PlayerProfileIllustType { get; set; }
    public int MainTutorialProgress { get; set; }
    public long SubTutorialFlags { get; set; }
    public int StoreLeadViewFlags { get; set; }
    public int StoreLeadFlags { get; set; }
    public bool IsBeginner { get; set; }
    public bool HasConsentRequested { get; set; }
    public string? UserBirthday { get; set; }
    /// <summary>
    /// Without MemoryPackIgnore, unlike UStatus.RPRecoveryDate, the date is itself part of the
    /// payload beside InsDateStr. After reading, OnDeserialized still replaces it with the value
    /// converted from the string.
    /// </summary>
    [RawDate] public DateTimeOffset InsDate { get; set; }
    public string? InsDateStr { get; set; }

    /// <summary>
    /// Runs before the members are written and overwrites InsDateStr, so text assigned by hand is
    /// lost.
    /// </summary>
    [MemoryPackOnSerializing] void OnSerializing() => InsDateStr = ToText(InsDate);
    /// <summary>
    /// Has to run after reading, because ToDate takes its input from InsDateStr, which is filled by
    /// then.
    /// </summary>
    [MemoryPackOnDeserialized] void OnDeserialized() => InsDate = ToDate(InsDateStr);
}

[MemoryPackable]
public partial class UStatus
{
    public int UserExp { get; set; }
    /// <summary>
    /// Kept out of the payload; only RPRecoveryDateStr travels, and this value is recomputed from
    /// it on arrival.
    /// </summary>
    [MemoryPackIgnore] public DateTimeOffset RPRecoveryDate { get; set; }
    public string? RPRecoveryDateStr { get; set; }
    public int RPOverPt { get; set; }
    public int BP { get; set; }
    public int BPOverPt { get; set; }
    public int DiamondPaid { get; set; }
    public int DiamondFree { get; set; }
    public int Coin { get; set; }

    /// <summary>
    /// Can be private because MemoryPack's generated code lives in another part of the same partial
    /// class.
    /// </summary>
    [MemoryPackOnSerializing] void OnSerializing() => RPRecoveryDateStr = ToText(RPRecoveryDate);
    [MemoryPackOnDeserialized] void OnDeserialized() => RPRecoveryDate = ToDate(RPRecoveryDateStr);
}

[MemoryPackable]
public partial class UPlayer
{
    public long PlayerId { get; set; }
    public int PlayerRank { get; set; }
    public string? PlayerBirthday { get; set; }
}

[MemoryPackable]
public partial class ULogin
{
    /// <summary>
    /// Travels together with its string twin, as UUser.InsDate does, and is likewise overwritten
    /// from that twin after reading.
    /// </summary>
    [RawDate] public DateTimeOffset FirstLoginDate { get; set; }
    public string? FirstLoginDateStr { get; set; }
    public int TotalLoginCount { get; set; }

    [MemoryPackOnSerializing] void OnSerializing() => FirstLoginDateStr = ToText(FirstLoginDate);
    [MemoryPackOnDeserialized] void OnDeserialized() => FirstLoginDate = ToDate(FirstLoginDateStr);
}

[MemoryPackable]
public partial class UActivityStatus
{
    public long ResearchCount { get; set; }
    public int BestScore { get; set; }
    public long BestScoreChaostoneCardId { get; set; }
    public long BattleWinCount { get; set; }
    public int BestTotalCombatPower { get; set; }
    public long BestBattleCharaId { get; set; }
    public int EdEpCount { get; set; }
}

[MemoryPackable]
public partial class UMonthlyPass
{
    /// <summary>
    /// Not serialized, so a reader sees this date only through NextPurchaseAvailableDateStr.
    /// </summary>
    [MemoryPackIgnore] public DateTimeOffset NextPurchaseAvailableDate { get; set; }
    public string? NextPurchaseAvailableDateStr { get; set; }

    [MemoryPackOnSerializing] void OnSerializing() => NextPurchaseAvailableDateStr = ToText(NextPurchaseAvailableDate);
    [MemoryPackOnDeserialized] void OnDeserialized() => NextPurchaseAvailableDate = ToDate(NextPurchaseAvailableDateStr);
}

[MemoryPackable]
public partial class UHome
{
    public long CharaId { get; set; }
    public long CostumeLive2DId { get; set; }
    public long BgId { get; set; }
    public bool IsChangeBg { get; set; }
    public long BGMId { get; set; }
}

[MemoryPackable]
public partial class UHonor
{
    public long HonorId { get; set; }
    public bool IsNew { get; set; }
}

[MemoryPackable]
public partial class UItem
{
    public long ItemId { get; set; }
    public int Num { get; set; }
}

[MemoryPackable]
public partial class UVoice
{
    public long VoiceId { get; set; }
}

[MemoryPackable]
public partial class UBGM
{
    public long BGMId { get; set; }
}

[MemoryPackable]
public partial class UBgGroup
{
    public long BgGroupId { get; set; }
}

[MemoryPackable]
public partial class UAlbum
{
    public long AlbumId { get; set; }
}

[MemoryPackable]
public partial class UIndividualMessage
{
    public long IndividualMessageId { get; set; }
    public int IndividualMessageViewCount { get; set; }
}
