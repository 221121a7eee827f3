/*
 * Fights a story battle with the player's own stones and, in one slot, possibly a borrowed or
 * story stone. It sends numbered slots instead of a deck, and Call stores the answer before the
 * Result is made.
 */
using Api.App.Classes.Battle;
using StoryBattleChaostone = Api.App.Classes.PartsRequest.StoryBattleChaostone;

namespace Pelso.SystemManager.HttpRequest.StandardBattle;

public static class APIStoryBattleStart
{
    public sealed class Result(StoryResponse response, CStoryBattleResultType resultType)
        : BattleReports(response.IsWin, response.BattleDamage, response.BattleReportList!)
    {
        /// <summary>
        /// Comes from the battle's model, not from the server's answer.
        /// </summary>
        public CStoryBattleResultType ResultType => resultType;
    }

    /// <param name="rentalPositionNo">the slot, from 1, whose number is not that of an own stone; -1 for none</param>
    public static async Task<Result> Request(StoryMainBattleModel storyMainBattleModel, long chaostoneNo1, long chaostoneNo2, long chaostoneNo3,
        long chaostoneNo4, long rentalUserId, long rentalChaostoneNo, long storyChaostoneId, int rentalPositionNo,
        BattleLinkSkillModelCollection battleLinkSkillModels, CancellationToken cancellationToken)
    {
        long[] slots = [chaostoneNo1, chaostoneNo2, chaostoneNo3, chaostoneNo4];
        // Positions are given before the filter, so a gap does not move later stones. With stones
        // 11, -1, 13 and 14 and rentalPositionNo 3, only 11 at position 1 and 14 at position 4 are
        // sent. A rentalPositionNo of -1 matches no position and drops nothing.
        var response = await BattleApi.Story.Call(new()
        {
            StoryBattleId = storyMainBattleModel.StoryBattleId,
            ChaostoneList = [.. slots.Select(static (no, i) => new StoryBattleChaostone { ChaostoneNo = no, PositionNo = i + 1 })
                .Where(slot => slot.PositionNo != rentalPositionNo && slot.ChaostoneNo != -1)],
            RentalUserId = rentalUserId, RentalChaostoneNo = rentalChaostoneNo, StoryChaostoneId = storyChaostoneId, RentalPositionNo = rentalPositionNo,
            BattleLinkSkillIdList = BattleStart.IdsOf(battleLinkSkillModels),
        }, cancellationToken);
        return new(response, storyMainBattleModel.ResultType);
    }
}
