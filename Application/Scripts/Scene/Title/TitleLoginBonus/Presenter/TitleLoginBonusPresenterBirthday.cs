/*
 * Stages the player's birthday with the home hero's Live2D model, a balloon and a single reward.
 * TaskSetUp loads model and icon together and then poses the hero; TaskGreet starts voice, motion
 * and lips and lasts until the balloon is in. The stamp, its skip and the way out fill the steps
 * that the base class calls.
 */
using Pelso.Live2D;
using Pelso.Scene.Home.HomeTop;
using Pelso.ServerData;

namespace Pelso.Scene.Title.TitleLoginBonus;

/// <summary>The hero of the home screen congratulates. It leads home as soon as the receipt is closed.</summary>
public sealed class TitleLoginBonusPresenterBirthday(Roles roles, TitleLoginBonusScene.SceneArgs sceneArgs) : TitleLoginBonusPresenter(roles, sceneArgs)
{
    readonly TitleLoginBonusBirthdayView _birthdayView = roles.View<TitleLoginBonusBirthdayView>();
    readonly TitleLoginBonusModelLive2dMotion _modelLive2d = roles.Model<TitleLoginBonusModelLive2dMotion>();
    /// <summary>
    /// Set in TaskSetUp and read in TaskGreet, so the setup has to run first.
    /// </summary>
    DLoginBirthdayChara _birthdayChara = null!;

    protected override IEnumerable<ICommonItemRewardInfo> TodayRewards =>
        ModelLoginStatus.PlayerBirthdayLoginBonusInfo!.PlayerBirthdayLoginBonusRewardInfoList.Take(1);

    protected override async Task TaskSetUp()
    {
        _birthdayChara = ServerDataManager.GetDLoginBirthdayChara(_modelLive2d.CharaId);
        await Task.WhenAll([
            Live2dController.LoadModel(_modelLive2d.ModelPath, Token),
            .. TodayRewards.Select(reward => _birthdayView.BirthdayIconView.ItemView.SetItemIcon(reward, Token))]);
        // The model is switched by path only after LoadModel has finished for that path.
        _birthdayView.Live2d.ChangeModel(_modelLive2d.ModelPath);
        _birthdayView.Live2d.Live2dView();
        _birthdayView.Live2d.SetAnim(_birthdayChara.Motion, _birthdayChara.Face);
    }

    protected override Task TaskGreet()
    {
        SoundManager.PlayVoiceFromCueName(_birthdayChara.CueName, null);
        _birthdayView.Live2d.PlayBeginAnim();
        _birthdayView.Live2d.StartLipSyncY();
        _birthdayView.BalloonView.SetSpeaker(_birthdayChara.CharaId);
        _birthdayView.BalloonView.SetText(StringManager.GetString(_birthdayChara.Text));
        return _birthdayView.BalloonView.In(Token);
    }

    protected override Task PlayGetAnimation(CancellationToken cancellationToken)
    {
        LoginBonusCommon.PlaySeGet();
        return _birthdayView.BirthdayIconView.PlayAnimationGet(cancellationToken);
    }

    protected override void SkipPlayingAnimation() => _birthdayView.BirthdayIconView.SkipAnimation(0);

    protected override Task TaskAfterReceipt()
    {
        // Goes home without a tap and without asking the arguments again; the birthday is chosen
        // only when the other kinds have run out.
        HomeTopScene.ToNextScene();
        return Task.CompletedTask;
    }
}
