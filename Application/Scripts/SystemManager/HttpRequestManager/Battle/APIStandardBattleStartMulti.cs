/*
 * Fights a standard battle several times in one request and returns a result for each fight.
 * BattleStart notes the affinity levels first, Call sends the request and refreshes the models,
 * and the levels are then read again. The order matters, since both readings come from the same
 * models.
 */
using Api.App.Classes.Battle;

namespace Pelso.SystemManager.HttpRequest.StandardBattle;

public static class APIStandardBattleStartMulti
{
    public sealed record BattleResult(bool IsWin, int BattleDamage, List<ICommonItemRewardInfo> CommonItemRewardInfoList);

    /// <summary>
    /// There is one BattleResult for each fight, but the affinity pairs span the whole request,
    /// from before the first fight to after the last.
    /// </summary>
    public sealed record Result(
        List<BattleResult> BattleResultList,
        List<(CharaModel.DearnessLvInfo Before, CharaModel.DearnessLvInfo After)> CharaDearnessLvResultList,
        List<(ClassModel.DearnessLvInfo Before, ClassModel.DearnessLvInfo After)> ClassDearnessLvResultList);

    public static async Task<Result> Request(StandardBattleModel standardBattleModel, int battleCount, int useDeckNo, string deckName, long chaostoneNo1,
        long chaostoneNo2, long chaostoneNo3, long chaostoneNo4, BattleLinkSkillModelCollection battleLinkSkillModels, CancellationToken cancellationToken)
    {
        var start = new BattleStart(useDeckNo, deckName, chaostoneNo1, chaostoneNo2, chaostoneNo3, chaostoneNo4);
        var response = await BattleApi.StandardMulti.Call(new()
        {
            StandardBattleId = standardBattleModel.StandardBattleId, Count = battleCount, UseDeckNo = useDeckNo, UBattleDeck = start.Deck,
            BattleLinkSkillIdList = BattleStart.IdsOf(battleLinkSkillModels),
        }, cancellationToken);
        AdjustManager.SendBattleStart();
        // The ordinary, drop and campaign rewards of a fight become one list, in that order.
        var battles = response.ResultList!.ConvertAll(static battle => new BattleResult(
            battle.IsWin, battle.BattleDamage, BattleStart.RewardsOf(battle.RewardList, battle.DropRewardList, battle.CampaignDropRewardList)));
        return new(battles, start.CharaChanges(), start.ClassChanges());
    }
}
