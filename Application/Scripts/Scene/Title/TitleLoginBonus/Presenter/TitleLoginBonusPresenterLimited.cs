/*
 * Stages a limited bonus on the card, with background, logo and term taken from that bonus.
 * TaskSetUp swaps the backgrounds, writes the term and adds an icon for each reward; the card
 * presenter does the rest by the marks on the rewards. A bonus whose rewards share one day gets
 * its own icon prefab and enlarged gifts.
 */
namespace Pelso.Scene.Title.TitleLoginBonus;

/// <summary>A bonus for a time, with a logo and a background of its own.</summary>
public sealed class TitleLoginBonusPresenterLimited(Roles roles, TitleLoginBonusScene.SceneArgs sceneArgs)
    : TitleLoginBonusPresenterCard(roles, sceneArgs, roles.View<TitleLoginBonusLimitedView>())
{
    /// <summary>
    /// Places 0 to 6 go to LinkObj01, and place 7 onwards to LinkObj02.
    /// </summary>
    const int FirstRow = 7;

    readonly TitleLoginBonusLimitedView _limitedView = roles.View<TitleLoginBonusLimitedView>();
    readonly TitleLoginBonusLimitedBackView _limitedBackView = roles.View<TitleLoginBonusLimitedBackView>();
    readonly TitleLoginBonusModelLimitedReward _limitedReward = roles.Model<TitleLoginBonusModelLimitedReward>();
    readonly TitleLoginBonusModelLimitedSprite _modelLimitedSprite = roles.Model<TitleLoginBonusModelLimitedSprite>();

    protected override IEnumerable<ICommonItemRewardInfo> TodayRewards =>
        _limitedReward.LimitedReward.RewardInfoList.Where(static reward => reward.IsTodaysReward);

    protected override Task TaskSetUp()
    {
        // Prepare has already filled the usual background, so here it only needs hiding.
        BackView.Obj.SetActive(false);
        _limitedBackView.Obj.SetActive(true);
        _limitedBackView.Init(_modelLimitedSprite.LoginBonusBg);
        _limitedView.LogoImage.Sprite = _modelLimitedSprite.LoginBonusLogo;
        // The invariant culture keeps the slash and colon as written, whatever the device's
        // language. Each time is shown in its own offset.
        _limitedView.TermText.Value = FormattableString.Invariant($"{_limitedReward.StartDate:MM/dd HH:mm}～{_limitedReward.EndDate:MM/dd HH:mm}");
        if (_limitedReward.IsOneDay) _limitedView.EnlargeGifts();
        return Task.WhenAll(SetIcon(), _limitedView.PlayCompleteOff(Token));
    }

    Task SetIcon() => Task.WhenAll(_limitedReward.LimitedReward.RewardInfoList.Select((reward, place) =>
    {
        var row = place < FirstRow ? _limitedView.LinkObj01 : _limitedView.LinkObj02;
        return _limitedView.AddIcon(reward, _limitedReward.IsOneDay ? ModelPrefab.CreateIcon02(row) : ModelPrefab.CreateIcon01(row), Token);
    }));
}
