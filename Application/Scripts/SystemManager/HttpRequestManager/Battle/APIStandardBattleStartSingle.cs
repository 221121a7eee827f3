/*
 * Fights a standard battle once and returns its reports, rewards and affinity changes. Request
 * creates the BattleStart before the call, because Call has already refreshed the models by the
 * time it returns and the earlier levels could no longer be read.
 */
using Api.App.Classes.Battle;

namespace Pelso.SystemManager.HttpRequest.StandardBattle;

public static class APIStandardBattleStartSingle
{
    public sealed class Result(StandardResponse response) : BattleReports(response.IsWin, response.BattleDamage, response.BattleReportList!)
    {
        /// <summary>
        /// Built once with the result. A reward list that is missing from the answer adds nothing.
        /// </summary>
        public List<ICommonItemRewardInfo> CommonItemRewardInfoList { get; } =
            BattleStart.RewardsOf(response.RewardList, response.DropRewardList, response.CampaignDropRewardList);

        /// <summary>
        /// These pairs are not in the answer. They are required, so whoever creates a Result must
        /// supply them from a BattleStart.
        /// </summary>
        public required List<(CharaModel.DearnessLvInfo Before, CharaModel.DearnessLvInfo After)> CharaDearnessLvResultList { get; set; }
        public required List<(ClassModel.DearnessLvInfo Before, ClassModel.DearnessLvInfo After)> ClassDearnessLvResultList { get; set; }
    }

    public static async Task<Result> Request(StandardBattleModel standardBattleModel, int useDeckNo, string deckName, long chaostoneNo1, long chaostoneNo2,
        long chaostoneNo3, long chaostoneNo4, BattleLinkSkillModelCollection battleLinkSkillModels, CancellationToken cancellationToken)
    {
        var start = new BattleStart(useDeckNo, deckName, chaostoneNo1, chaostoneNo2, chaostoneNo3, chaostoneNo4);
        var response = await BattleApi.Standard.Call(new()
        {
            StandardBattleId = standardBattleModel.StandardBattleId, UseDeckNo = useDeckNo, UBattleDeck = start.Deck,
            BattleLinkSkillIdList = BattleStart.IdsOf(battleLinkSkillModels),
        }, cancellationToken);
        AdjustManager.SendBattleStart();
        // The second reading of the levels happens here, after the answer is stored.
        return new(response) { CharaDearnessLvResultList = start.CharaChanges(), ClassDearnessLvResultList = start.ClassChanges() };
    }
}
