/*
 * Adds an event battle's bonus, rewards and points to the common reports; EventPtResult stays (0,
 * 0) until Fight sets it.
 */
namespace Pelso.SystemManager.HttpRequest.StandardBattle;

public sealed class EventBattleResult(bool isWin, int battleDamage, List<BattleReport> reports, int specialEffectBonus, CommonRewardList? rewards,
    UpdateInfo? update) : BattleReports(isWin, battleDamage, reports)
{
    public int SpecialEffectBonus => specialEffectBonus;
    /// <summary>
    /// False when any part of the update is missing or the list is empty.
    /// </summary>
    public bool IsNeedSynthesis { get; } = update?.RewardUpdate?.UTmpCard is [_, ..];
    public List<ICommonItemRewardInfo> CommonItemRewardInfoList { get; } = BattleStart.RewardsOf(rewards);
    public (int Before, int After) EventPtResult { get; set; }
}
