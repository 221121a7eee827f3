/*
 * Defines the messages for five kinds of battle call, each a request class paired by name with a
 * response class. The classes hold data only; no battle is computed here. A request names the
 * battle and the line-up to use, and the response brings back the outcome together with lists of
 * user records. MemoryPack writes members in declaration order and without their names, so
 * reordering or removing a property changes the wire layout for both ends.
 */
namespace Api.App.Classes.Battle;

[MemoryPackable]
public partial class StandardRequest : IClassesRequest
{
    public long StandardBattleId { get; set; }
    public int UseDeckNo { get; set; }
    /// <summary>
    /// Sent beside UseDeckNo and nullable, so a request can carry the deck number alone. The
    /// PartsRequest prefix matters: the responses use the unprefixed UBattleDeck name.
    /// </summary>
    public PartsRequest.UBattleDeck? UBattleDeck { get; set; }
    public List<long>? BattleLinkSkillIdList { get; set; }
}

[MemoryPackable]
public partial class StandardResponse : AnClassesResponse
{
    public bool IsWin { get; set; }
    public int BattleDamage { get; set; }
    /// <summary>
    /// MemoryPack keeps null and an empty list apart, so a reader has to allow for both here and in
    /// the other nullable lists.
    /// </summary>
    public List<BattleReport>? BattleReportList { get; set; }
    public CommonRewardList? RewardList { get; set; }
    /// <summary>
    /// Rewards arrive in three separate objects, so code that wants the full gain has to read
    /// RewardList, this one and CampaignDropRewardList, checking each for null.
    /// </summary>
    public CommonRewardList? DropRewardList { get; set; }
    public CommonRewardList? CampaignDropRewardList { get; set; }
    public UpdateInfo? UpdateInfo { get; set; }
    public List<UStandardBattle>? UStandardBattle { get; set; }
    public List<UBattleDeck>? UBattleDeck { get; set; }
    public List<UDearnessLvChara>? UDearnessLvChara { get; set; }
    public List<UDearnessLvClass>? UDearnessLvClass { get; set; }
    public List<UDearnessLvCharaReward>? UDearnessLvCharaReward { get; set; }
    public List<UDearnessLvClassReward>? UDearnessLvClassReward { get; set; }
    public List<UActivityStatus>? UActivityStatus { get; set; }
}

[MemoryPackable]
public partial class StandardMultiRequest : IClassesRequest
{
    public long StandardBattleId { get; set; }
    /// <summary>
    /// The only member that StandardRequest lacks. It sits between the battle id and the deck
    /// number, so the two requests have different layouts and cannot stand in for each other.
    /// </summary>
    public int Count { get; set; }
    public int UseDeckNo { get; set; }
    public PartsRequest.UBattleDeck? UBattleDeck { get; set; }
    public List<long>? BattleLinkSkillIdList { get; set; }
}

[MemoryPackable]
public partial class StandardMultiResponse : AnClassesResponse
{
    /// <summary>
    /// Outcomes sit inside this list; unlike StandardResponse, the class has no IsWin, BattleDamage
    /// or reward members of its own. The user records below stay outside it, given once for the
    /// whole call.
    /// </summary>
    public List<BattleResult>? ResultList { get; set; }
    public UpdateInfo? UpdateInfo { get; set; }
    public List<UBattleDeck>? UBattleDeck { get; set; }
    public List<UDearnessLvChara>? UDearnessLvChara { get; set; }
    public List<UDearnessLvClass>? UDearnessLvClass { get; set; }
    public List<UDearnessLvCharaReward>? UDearnessLvCharaReward { get; set; }
    public List<UDearnessLvClassReward>? UDearnessLvClassReward { get; set; }
    public List<UActivityStatus>? UActivityStatus { get; set; }
}

[MemoryPackable]
public partial class EventRequest : IClassesRequest
{
    public long EventBattleId { get; set; }
    /// <summary>
    /// An event battle is picked by id and level together, where a standard battle needs the id
    /// alone.
    /// </summary>
    public int EventBattleLv { get; set; }
    public int CombatPowerBoost { get; set; }
    public int UseDeckNo { get; set; }
    public PartsRequest.UBattleDeck? UBattleDeck { get; set; }
    public List<long>? BattleLinkSkillIdList { get; set; }
}

[MemoryPackable]
public partial class EventResponse : AnClassesResponse
{
    public bool IsWin { get; set; }
    public int BattleDamage { get; set; }
    public int SpecialEffectBonus { get; set; }
    public List<BattleReport>? BattleReportList { get; set; }
    public CommonRewardList? RewardList { get; set; }
    public UpdateInfo? UpdateInfo { get; set; }
    public List<UEvent>? UEvent { get; set; }
    /// <summary>
    /// Event progress comes back through these event lists, in place of the UStandardBattle and
    /// dearness lists of StandardResponse.
    /// </summary>
    public List<UEventBattle>? UEventBattle { get; set; }
    public List<UEventPtRewardContent>? UEventPtRewardContent { get; set; }
    public List<UEventPtLoopRewardContent>? UEventPtLoopRewardContent { get; set; }
    public List<UBattleDeck>? UBattleDeck { get; set; }
}

[MemoryPackable]
public partial class EventBonusRequest : IClassesRequest
{
    /// <summary>
    /// Same members in the same order as EventRequest, but no shared base class holds them. A field
    /// added to one request does not reach the other, so the type alone tells the two calls apart.
    /// </summary>
    public long EventBattleId { get; set; }
    public int EventBattleLv { get; set; }
    public int CombatPowerBoost { get; set; }
    public int UseDeckNo { get; set; }
    public PartsRequest.UBattleDeck? UBattleDeck { get; set; }
    public List<long>? BattleLinkSkillIdList { get; set; }
}

[MemoryPackable]
public partial class EventBonusResponse : AnClassesResponse
{
    /// <summary>
    /// Repeats the members of EventResponse under a separate type, so a change to the shared shape
    /// has to be made in both classes.
    /// </summary>
    public bool IsWin { get; set; }
    public int BattleDamage { get; set; }
    public int SpecialEffectBonus { get; set; }
    public List<BattleReport>? BattleReportList { get; set; }
    public CommonRewardList? RewardList { get; set; }
    public UpdateInfo? UpdateInfo { get; set; }
    public List<UEvent>? UEvent { get; set; }
    public List<UEventBattle>? UEventBattle { get; set; }
    public List<UEventPtRewardContent>? UEventPtRewardContent { get; set; }
    public List<UEventPtLoopRewardContent>? UEventPtLoopRewardContent { get; set; }
    public List<UBattleDeck>? UBattleDeck { get; set; }
}

[MemoryPackable]
public partial class StoryRequest : IClassesRequest
{
    public long StoryBattleId { get; set; }
    /// <summary>
    /// A story battle sends its line-up as this list, with neither a deck number nor a UBattleDeck
    /// as the other battle requests have.
    /// </summary>
    public List<PartsRequest.StoryBattleChaostone>? ChaostoneList { get; set; }
    /// <summary>
    /// The rental members are not nullable, so a request that leaves them unset still sends 0 for
    /// each of them.
    /// </summary>
    public long RentalUserId { get; set; }
    public long RentalChaostoneNo { get; set; }
    public long StoryChaostoneId { get; set; }
    public int RentalPositionNo { get; set; }
    public List<long>? BattleLinkSkillIdList { get; set; }
}

[MemoryPackable]
public partial class StoryResponse : AnClassesResponse
{
    public bool IsWin { get; set; }
    public int BattleDamage { get; set; }
    public List<BattleReport>? BattleReportList { get; set; }
    /// <summary>
    /// No reward list or UpdateInfo comes with a story result; changed state is limited to this
    /// list and UUser.
    /// </summary>
    public List<UStoryBattle>? UStoryBattle { get; set; }
    public List<UUser>? UUser { get; set; }
}
