namespace Pelso.Scene.ResearchResult.Tutorial;

/// <summary>Before the practice run: the cards as they are, and the other gauges empty at their first level.</summary>
public sealed record ResearchResultLevelRankInfoTutorial : ResearchResultLevelRankInfo
{
    public ResearchResultLevelRankInfoTutorial(ResearchResultLevelRankInfo now) : base(now) =>
        (UserRank, Dearness, DearnessClass) = (new InfoTutorial(now.UserRank), new InfoTutorial(now.Dearness), new InfoTutorial(now.DearnessClass));

    sealed record InfoTutorial : Info
    {
        public InfoTutorial(Info now) : base(0, 1, 0, now.LevelRank > 1 ? now.LevelRankStartExp : now.LevelRankNextExp) { }
    }
}
