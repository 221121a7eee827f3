namespace Pelso.Scene.Title.TitleLoginBonus;

public sealed class TitleLoginBonusBeginnerView : TitleLoginBonusCardView
{
    [Field] TitleLoginBonusBeginnerIconView[] _iconViews = [];

    /// <summary>Days beyond the last slot are not shown, nor are slots beyond the last day.</summary>
    public Task SetIcon(TitleLoginBonusModelBeginnerReward.Reward reward, CancellationToken token)
    {
        foreach (var spare in _iconViews.Skip(reward.RewardInfoList.Count)) spare.Object.SetActive(false);
        return Task.WhenAll(reward.RewardInfoList.Zip(_iconViews, (day, icon) => AddIcon(day, icon, token)));
    }
}
