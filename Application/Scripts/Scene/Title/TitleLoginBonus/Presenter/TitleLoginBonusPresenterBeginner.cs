/*
 * Stages the beginner bonus by filling the card's slots; the order of stamp, next day and banner
 * comes from the card presenter.
 */
namespace Pelso.Scene.Title.TitleLoginBonus;

public sealed class TitleLoginBonusPresenterBeginner(Roles roles, TitleLoginBonusScene.SceneArgs sceneArgs)
    : TitleLoginBonusPresenterCard(roles, sceneArgs, roles.View<TitleLoginBonusBeginnerView>())
{
    readonly TitleLoginBonusBeginnerView _beginnerView = roles.View<TitleLoginBonusBeginnerView>();
    readonly TitleLoginBonusModelBeginnerReward _beginnerReward = roles.Model<TitleLoginBonusModelBeginnerReward>();

    /// <summary>
    /// The receipt lists one reward at most; with none marked for today it is empty and the stamp
    /// is silent.
    /// </summary>
    protected override IEnumerable<ICommonItemRewardInfo> TodayRewards =>
        _beginnerReward.BeginnerReward.RewardInfoList.Where(static reward => reward.IsTodaysReward).Take(1);

    protected override Task TaskSetUp() => Task.WhenAll(_beginnerView.SetIcon(_beginnerReward.BeginnerReward, Token), _beginnerView.PlayCompleteOff(Token));
}
