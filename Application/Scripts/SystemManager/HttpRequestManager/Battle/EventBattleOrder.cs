using Api.App.Classes.Battle;

namespace Pelso.SystemManager.HttpRequest.StandardBattle;

/// <summary>What either call of an event's battle sends. An empty slot has the number -1.</summary>
public sealed record EventBattleOrder(EventBattleModel EventBattleModel, int EventBattleLv, int CombatPowerBoost, int UseDeckNo, string DeckName,
    long ChaostoneNo1, long ChaostoneNo2, long ChaostoneNo3, long ChaostoneNo4, BattleLinkSkillModelCollection BattleLinkSkillModels)
{
    internal EventRequest ToRequest() => new()
    {
        EventBattleId = EventBattleModel.EventBattleId, EventBattleLv = EventBattleLv, CombatPowerBoost = CombatPowerBoost, UseDeckNo = UseDeckNo,
        UBattleDeck = new BattleStart(UseDeckNo, DeckName, ChaostoneNo1, ChaostoneNo2, ChaostoneNo3, ChaostoneNo4).Deck,
        BattleLinkSkillIdList = BattleStart.IdsOf(BattleLinkSkillModels),
    };

    /// <summary>Notes the points on both sides of the call, and has the pictures of new cards at hand before the battle is shown.</summary>
    internal async Task<EventBattleResult> Fight(Func<Task<EventBattleResult>> call, CancellationToken token)
    {
        var before = EventBattleModel.EventModel!.CurrentEventPt;
        var result = await call();
        result.EventPtResult = (before, EventBattleModel.EventModel.CurrentEventPt);
        await ResourceManager.DownloadCardResources(true, true, token);
        return result;
    }
}
