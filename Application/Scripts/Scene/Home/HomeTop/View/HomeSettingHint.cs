namespace Pelso.Scene.Home.HomeTop;

/// <summary>Tells new players how they reach the settings of the home screen.</summary>
public sealed class HomeSettingHint : ViewBase
{
    /// <summary>Who has got so far has long found them.</summary>
    const int RankOfTheExperienced = 5;

    public void SetRank(int rank) => Object.SetActive(rank < RankOfTheExperienced);
}
