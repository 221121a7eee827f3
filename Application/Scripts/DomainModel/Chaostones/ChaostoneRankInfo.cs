/*
 * Finds the row of a given rank and the row of the rank above it, then derives the progress
 * between the two from their minimum scores. The rank is taken as given and is not worked out from
 * the score.
 */
namespace Pelso.DomainModel;

/// <summary>A score within its rank; at the top rank the next row is the current one.</summary>
public sealed class ChaostoneRankInfo
{
    readonly MResearchChaostoneRank _current;
    readonly MResearchChaostoneRank _next;

    public ChaostoneRankInfo(int rank, int score, IReadOnlyList<MResearchChaostoneRank> ranks)
    {
        CurrentScore = score;
        _current = ranks.FirstOrDefault(r => r.ChaostoneRank == rank)
            ?? throw new InvalidOperationException($"MResearchChaostoneRank has no row for rank {rank}.");
        // With minimums of 1000 and 2000, a score of 1300 is 300 into the rank with 700 remaining.
        // Without a row for rank + 1 both fields hold one row, which is what IsRankMax tests.
        _next = ranks.FirstOrDefault(r => r.ChaostoneRank == rank + 1) ?? _current;
    }

    public CChaostoneRank CurrentChaostoneRank => _current.ChaostoneRank.As<CChaostoneRank>();
    public CChaostoneRank NextChaostoneRank => _next.ChaostoneRank.As<CChaostoneRank>();
    public int CurrentScore { get; }
    public bool IsRankMax => _current == _next;
    public int CurrentRankMinScore => _current.MinTotalScore;
    public int NextRankMinScore => _next.MinTotalScore;
    public int CurrentScoreInRank => CurrentScore - CurrentRankMinScore;
    public int RemainingScoreInRank => NextRankMinScore - CurrentScore;
}
