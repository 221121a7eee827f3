namespace Pelso.Scene.Home.HomeTop;

public sealed class HomeTopLeftBottomMainView : HomeTopMainViewBase
{
    /// <summary>Who has got so far has long found the settings.</summary>
    const int RankOfTheExperienced = 5;

    [Field] SceneObject _hint = null!;

    public void SetRank(int rank) => _hint.SetActive(rank < RankOfTheExperienced);
}
