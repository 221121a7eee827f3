/*
 * Sends an event's battle, either the usual one or the bonus one, and turns both answers into the
 * same EventBattleResult. Each hands its call as a delegate to EventBattleOrder.Fight, which reads
 * the event points before and after it. The call that stores the answer must therefore stay inside
 * the delegate.
 */
using Api.App.Classes.Battle;

namespace Pelso.SystemManager.HttpRequest.StandardBattle;

/// <summary>Fights a boss of the three usual difficulties.</summary>
public static class APIEventBattleStart
{
    public static Task<EventBattleResult> Request(EventBattleOrder order, CancellationToken token) => order.Fight(async () =>
    {
        var answer = await BattleApi.Event.Call(order.ToRequest(), token);
        return new(answer.IsWin, answer.BattleDamage, answer.BattleReportList!, answer.SpecialEffectBonus, answer.RewardList, answer.UpdateInfo);
    }, token);
}

/// <summary>Fights the bonus battle, which has a path and records of its own.</summary>
public static class APIEventBattleBonusStart
{
    public static Task<EventBattleResult> Request(EventBattleOrder order, CancellationToken token) => order.Fight(async () =>
    {
        // ToRequest builds the usual battle's record, so its six values are copied into the bonus
        // type. A value added there must be copied here too.
        var sent = order.ToRequest();
        var answer = await BattleApi.EventBonus.Call(new()
        {
            EventBattleId = sent.EventBattleId, EventBattleLv = sent.EventBattleLv, CombatPowerBoost = sent.CombatPowerBoost, UseDeckNo = sent.UseDeckNo,
            UBattleDeck = sent.UBattleDeck, BattleLinkSkillIdList = sent.BattleLinkSkillIdList,
        }, token);
        return new(answer.IsWin, answer.BattleDamage, answer.BattleReportList!, answer.SpecialEffectBonus, answer.RewardList, answer.UpdateInfo);
    }, token);
}
