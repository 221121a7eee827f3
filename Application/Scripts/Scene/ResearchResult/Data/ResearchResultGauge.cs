namespace Pelso.Scene.ResearchResult;

/// <summary>One moment of a level gauge.</summary>
/// <param name="Current">points within the level</param>
/// <param name="Max">the level's width; 0 at the top</param>
/// <param name="IsCountUp">the level has just risen</param>
public readonly record struct ResearchResultGauge(int Current, int Max, int CountValue, bool IsCountUp = false)
{
    public float Fill => Max == 0 ? 1 : Math.Min(1, (float)Current / Max);
    public int Remaining => Math.Max(0, Max - Current);

    public static ResearchResultGauge Of(ResearchResultLevelRankInfo.Info state) => new(state.Exp - state.LevelRankStartExp, state.Width, state.LevelRank);
}
