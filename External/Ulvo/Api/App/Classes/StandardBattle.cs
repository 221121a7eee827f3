/*
 * Defines the single exchange that runs a standard battle: the request names the battle, count and
 * deck, and the response brings the outcome, rewards and changed player records.
 */
namespace Api.App.Classes.StandardBattle;

[MemoryPackable]
public partial class StartRequest : IClassesRequest
{
    public long StandardBattleId { get; set; }
    /// <summary>
    /// However large this is, the response declares one IsWin and one CombatPower, so it gives no
    /// outcome per repetition.
    /// </summary>
    public int Count { get; set; }
    public int UseDeckNo { get; set; }
    public PartsRequest.UBattleDeck? UBattleDeck { get; set; }
    public List<PartsRequest.BattleLinkSkill>? BattleLinkSkillIdList { get; set; }
}

[MemoryPackable]
public partial class StartResponse : AnClassesResponse
{
    public bool IsWin { get; set; }
    public long CombatPower { get; set; }
    public CommonRewardList? RewardList { get; set; }
    /// <summary>
    /// Kept apart from RewardList, so both must be read to see everything gained.
    /// </summary>
    public CommonRewardList? DropRewardList { get; set; }
    public UpdateInfo? UpdateInfo { get; set; }
    public List<UStandardBattle>? UStandardBattle { get; set; }
    public List<UBattleDeck>? UBattleDeck { get; set; }
    public List<UDearnessLvChara>? UDearnessLvChara { get; set; }
    public List<UDearnessLvClass>? UDearnessLvClass { get; set; }
    public List<UDearnessLvCharaReward>? UDearnessLvCharaReward { get; set; }
    public List<UDearnessLvClassReward>? UDearnessLvClassReward { get; set; }
    public List<UActivityStatus>? UActivityStatus { get; set; }
}
