using static Pelso.Scene.ResearchResult.ResearchResultLevelRankInfo;

namespace Pelso.Scene.ResearchResult;

/// <summary>The way of every gauge from before the run to after it.</summary>
public class ResearchResultLevelRankAddData(ResearchResultLevelRankInfo before, ResearchResultLevelRankInfo after)
{
    public AddData MainCard { get; } = new(before.MainCard, after.MainCard);
    public List<AddData> SupportCards { get; } = [.. before.SupportCards.Zip(after.SupportCards, static (from, to) => new AddData(from, to))];
    public AddData UserRank { get; } = new(before.UserRank, after.UserRank);
    public AddData Dearness { get; } = new(before.Dearness, after.Dearness);
    public AddData DearnessClass { get; } = new(before.DearnessClass, after.DearnessClass);

    public sealed record AddData(Info Before, Info After)
    {
        public int Add => Math.Max(0, After.Exp - Before.Exp);

        /// <summary>It was at its top already, so nothing will move.</summary>
        public bool IsMax => Before.Width == 0 && After.Width == 0;

        /// <summary>The width of each level on the way. Those between the first and the last are not known, and share their points evenly.</summary>
        public List<int> Thresholds
        {
            get
            {
                var (between, points) = (After.LevelRank - Before.LevelRank - 1, After.LevelRankStartExp - Before.LevelRankNextExp);
                return between < 0 ? [Before.Width] : [Before.Width, .. Enumerable.Range(0, between).Select(i => (points + i) / between), After.Width];
            }
        }
    }
}
