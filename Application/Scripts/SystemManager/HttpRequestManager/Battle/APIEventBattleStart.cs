using Api.App.Classes.Battle;

namespace Pelso.SystemManager.HttpRequest.StandardBattle;

public sealed class EventBattleResult(bool isWin, int battleDamage, List<BattleReport> reports, int specialEffectBonus, CommonRewardList? rewards,
    UpdateInfo? update) : BattleReports(isWin, battleDamage, reports)
{
    public int SpecialEffectBonus => specialEffectBonus;
    public bool IsNeedSynthesis { get; } = update?.RewardUpdate?.UTmpCard is [_, ..];
    public List<ICommonItemRewardInfo> CommonItemRewardInfoList { get; } = BattleStart.RewardsOf(rewards);
    public (int Before, int After) EventPtResult { get; set; }
}

/// <summary>Fights an event's boss; the bonus battle has a path of its own.</summary>
public static class APIEventBattleStart
{
    public static async Task<EventBattleResult> Request(EventBattleModel battle, int eventBattleLv, int combatPowerBoost, int useDeckNo, string deckName,
        long chaostoneNo1, long chaostoneNo2, long chaostoneNo3, long chaostoneNo4, BattleLinkSkillModelCollection links, CancellationToken token)
    {
        var deck = new BattleStart(useDeckNo, deckName, chaostoneNo1, chaostoneNo2, chaostoneNo3, chaostoneNo4).Deck;
        var before = battle.EventModel!.CurrentEventPt;
        var result = await (battle.EventBattleDifficulty == CEventBattleDifficulty.Bonus ? Bonus() : Usual());
        result.EventPtResult = (before, battle.EventModel.CurrentEventPt);
        await ResourceManager.DownloadCardResources(true, true, token);
        return result;

        async Task<EventBattleResult> Usual()
        {
            var answer = await BattleApi.Event.Call(new()
            {
                EventBattleId = battle.EventBattleId, EventBattleLv = eventBattleLv, CombatPowerBoost = combatPowerBoost, UseDeckNo = useDeckNo,
                UBattleDeck = deck, BattleLinkSkillIdList = BattleStart.IdsOf(links),
            }, token);
            return new(answer.IsWin, answer.BattleDamage, answer.BattleReportList!, answer.SpecialEffectBonus, answer.RewardList, answer.UpdateInfo);
        }

        async Task<EventBattleResult> Bonus()
        {
            var answer = await BattleApi.EventBonus.Call(new()
            {
                EventBattleId = battle.EventBattleId, EventBattleLv = eventBattleLv, CombatPowerBoost = combatPowerBoost, UseDeckNo = useDeckNo,
                UBattleDeck = deck, BattleLinkSkillIdList = BattleStart.IdsOf(links),
            }, token);
            return new(answer.IsWin, answer.BattleDamage, answer.BattleReportList!, answer.SpecialEffectBonus, answer.RewardList, answer.UpdateInfo);
        }
    }
}
