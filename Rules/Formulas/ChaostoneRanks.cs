using Api.App.Classes.PartsResponse;
using Pelso.Definitions;

namespace Pelso.Rules;

public static class ChaostoneRanks
{
    /// <summary>The highest rank whose threshold the score has reached.</summary>
    public static CChaostoneRank Of(int score, IEnumerable<MResearchChaostoneRank> ranks) =>
        (CChaostoneRank)ranks.Where(r => r.MinTotalScore <= score).Select(r => r.ChaostoneRank).DefaultIfEmpty((int)CChaostoneRank.F).Max();
}
