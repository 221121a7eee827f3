/*
 * Scores a stone by its colours and skill levels and finds the rank for that score, which is F
 * when no threshold is reached.
 */
using Api.App.Classes.PartsResponse;
using Pelso.Definitions;

namespace Pelso.Rules;

public static class ChaostoneRanks
{
    /// <summary>
    /// Colours of 1000 in sum and 10 skill levels give 3000 + 600 = 3600, unless the maximum is
    /// lower.
    /// </summary>
    public static int ScoreOf(int sumOfColours, int sumOfSkillLevels) =>
        Math.Min(CResearchScore.ResearchScoreMax, 3 * sumOfColours + 60 * sumOfSkillLevels);

    /// <summary>The highest rank whose threshold the score has reached.</summary>
    public static CChaostoneRank Of(int score, IEnumerable<MResearchChaostoneRank> ranks) =>
        (CChaostoneRank)ranks.Where(r => r.MinTotalScore <= score).Select(r => r.ChaostoneRank).DefaultIfEmpty((int)CChaostoneRank.F).Max();
}
