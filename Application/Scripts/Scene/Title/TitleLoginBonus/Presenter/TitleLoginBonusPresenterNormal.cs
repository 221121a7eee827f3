/*
 * Stages the weekly bonus together with the count towards the next special reward. TaskSetUp turns
 * the two login infos into rewards and day numbers, and the later steps read them from the shared
 * models. The stamp and its skip are both given the day model, so that they work on the same day.
 * Each of the hero's lines brings its own voice, motion and balloon text.
 */
using static Pelso.Scene.Title.TitleLoginBonus.TitleLoginBonusModelDLoginChara;

namespace Pelso.Scene.Title.TitleLoginBonus;

/// <summary>The week's card and the count of all days. A hero, drawn by lot, says one line before the stamp and one after it.</summary>
public sealed class TitleLoginBonusPresenterNormal(Roles roles, TitleLoginBonusScene.SceneArgs sceneArgs) : TitleLoginBonusPresenter(roles, sceneArgs)
{
    readonly TitleLoginBonusNormalView _normalView = roles.View<TitleLoginBonusNormalView>();
    readonly TitleLoginBonusBalloonView _normalBalloonView = roles.View<TitleLoginBonusBalloonView>();
    readonly TitleLoginBonusModelNormalLoginDays _modelDays = roles.Model<TitleLoginBonusModelNormalLoginDays>();
    readonly TitleLoginBonusModelNormalReward _modelNormalReward = roles.Model<TitleLoginBonusModelNormalReward>();
    readonly TitleLoginBonusModelSkeletonAsset _modelSkeletonAsset = roles.Model<TitleLoginBonusModelSkeletonAsset>();
    readonly TitleLoginBonusModelDLoginChara _dLoginChara = roles.Model<TitleLoginBonusModelDLoginChara>();

    /// <summary>
    /// Today counts from 0 within the week: after 10 days in all it is (10 - 1) % 7 = 2, the third
    /// reward.
    /// </summary>
    protected override IEnumerable<ICommonItemRewardInfo> TodayRewards => [_modelNormalReward.GetTodayReward(_modelDays.Today)];

    protected override Task TaskSetUp()
    {
        // Must come before InitLoginBonusDay, which reads the special reward's day from this
        // model.
        _modelNormalReward.Init(ModelLoginStatus.NormalLoginBonusInfo!, ModelLoginStatus.TotalLoginBonusInfo!);
        InitLoginBonusDay();
        _normalView.InitSpine(_modelSkeletonAsset.SkeletonDataAsset);
        _normalView.PlayAlreadyDayGetAnimation(_modelDays.Today);
        return CreateNormalIcon();
    }

    protected override Task TaskGreet()
    {
        var line = _dLoginChara.LoginCharaData01;
        SoundManager.PlayVoiceFromCueName(line.CueName, null);
        _normalView.PlayAnimation(line.Motion);
        _normalBalloonView.SetSpeaker(_dLoginChara.CharaId);
        _normalBalloonView.SetText(TextOf(line));
        return _normalBalloonView.In(Token);
    }

    protected override Task PlayGetAnimation(CancellationToken cancellationToken) => _normalView.PlayGetAnimation(_modelDays, cancellationToken);
    protected override void SkipPlayingAnimation() => _normalView.SkipAnimation(_modelDays);

    protected override async Task TaskAfterReceipt()
    {
        var line = _dLoginChara.LoginCharaData02;
        // On the seventh day Today is 6, so the view is given 7, a place past the week's last.
        await _normalView.PlayAnimationNext(_modelDays.Tommorrow, Token);
        _normalView.PlayAnimation(line.Motion);
        await _normalBalloonView.ChangeText(TextOf(line), Token);
        // The voice starts only after the balloon has come back in with the new line.
        SoundManager.PlayVoiceFromCueName(line.CueName, null);
        ArmTouchScreen();
    }

    void InitLoginBonusDay()
    {
        // Without a special reward the next bonus day is 0. With day 14 next and 10 days in all, 4
        // are left.
        _modelDays.SetBonusDay(ModelLoginStatus.TotalLoginBonusInfo!.TotalLoginCount, _modelNormalReward.SpecialRewardNormal?.GetBonusDay() ?? 0);
        _normalView.SetTotalLogin(_modelDays.TotalLoginDays);
        _normalView.SetNextLoginBonusDay(_modelDays.NextBonusDay);
        _normalView.SetNextLoginBonusDayLeft(_modelDays.NextBonusDayLeft);
    }

    Task CreateNormalIcon() => Task.WhenAll(
        _normalView.SetIcon(_modelNormalReward.WeeklyRewardNormal, Token), _normalView.SetSpecialRewardIcon(_modelNormalReward.GetSpecialReward(), Token));

    /// <summary>
    /// Text holds a string id in digits; anything else makes int.Parse throw.
    /// </summary>
    static string TextOf(LoginCharaData line) => StringManager.GetString(int.Parse(line.Text));
}
