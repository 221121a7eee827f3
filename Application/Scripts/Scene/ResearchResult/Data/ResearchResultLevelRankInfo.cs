/*
 * Brings the level models of cards, hero, class and player into one common shape, so that a single
 * kind of gauge can show them all. Before and After both go through At, whose flag decides which
 * half of every pair is taken. ResearchResultLevelRankAddData then sets two such snapshots against
 * each other.
 */
using Pelso.SystemManager.HttpRequest.Research;

namespace Pelso.Scene.ResearchResult;

/// <summary>Where every gauge of the result stands at one moment.</summary>
/// <param name="SupportCards">without a borrowed one</param>
public record ResearchResultLevelRankInfo(ResearchResultLevelRankInfo.Info MainCard, List<ResearchResultLevelRankInfo.Info> SupportCards,
    ResearchResultLevelRankInfo.Info UserRank, ResearchResultLevelRankInfo.Info Dearness, ResearchResultLevelRankInfo.Info DearnessClass)
{
    public static ResearchResultLevelRankInfo Before(APIResearchResult.Result result) => At(result, false);
    public static ResearchResultLevelRankInfo After(APIResearchResult.Result result) => At(result, true);

    static ResearchResultLevelRankInfo At(APIResearchResult.Result result, bool isAfter)
    {
        // A null slot is dropped by OfType below and the list closes up: with only slots 1 and 3
        // filled it has two entries. The two snapshots are later paired by place, which fits only
        // while the same slots are filled in both.
        CardModel.LvInfo?[] supports =
            [Pick(result.CardLvResultSupport1), Pick(result.CardLvResultSupport2), Pick(result.CardLvResultSupport3), Pick(result.CardLvResultSupport4)];
        return new(Info.Of(Pick(result.CardLvResultMain)), [.. supports.OfType<CardModel.LvInfo>().Select(Info.Of)],
            Info.Of(Pick(result.UserRankResult)), Info.Of(Pick(result.CharaDearnessLvResult)), Info.Of(Pick(result.ClassDearnessLvResult)));

        T Pick<T>((T Before, T After) pair) => isAfter ? pair.After : pair.Before;
    }

    /// <summary>Points are totals. At the top level the next one begins where that one does.</summary>
    public record Info(int Exp, int LevelRank, int LevelRankStartExp, int LevelRankNextExp)
    {
        /// <summary>
        /// A start of 200 and a next of 300 give 100. At the top level it is 0, which the gauges
        /// read as full.
        /// </summary>
        public int Width => LevelRankNextExp - LevelRankStartExp;

        public static Info Of(CardModel.LvInfo card) => new(card.CurrentExp, card.CurrentLevel, card.CurrentLevelMinExp, card.NextLevelMinExp);
        public static Info Of(CharaModel.DearnessLvInfo hero) => new(hero.CurrentPt, hero.CurrentLv, hero.CurrentLvMinPt, hero.NextLvMinPt);
        public static Info Of(ClassModel.DearnessLvInfo team) => new(team.CurrentExp, team.CurrentLv, team.CurrentLvMinExp, team.NextLvMinExp);
        public static Info Of(UserStatusModel.UserRankInfo user) => new(user.CurrentExp, user.CurrentRank, user.CurrentRankMinExp, user.NextRankMinExp);
    }
}
