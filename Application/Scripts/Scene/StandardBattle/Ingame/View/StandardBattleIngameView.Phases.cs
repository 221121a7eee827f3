/*
 * Plays the battle in phases, one public task each, by awaiting the layers' animations in turn.
 * TaskStagingBattle leads up to the finish, TaskStangingFinish waits for the player and gives the
 * last blow, and the tasks after it show the result, the reward or summary, and the closing
 * buttons. Pages that wait for Next share one flag, which TaskWaitNext sets and ReleaseNextWait
 * clears. TaskPlayDearness leaves its buttons going out in _leaving, which TaskPlayResultFinish
 * awaits.
 */
using static Pelso.Scene.StandardBattle.StandardBattleIngame.StandardBattleIngameDefines;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

public sealed partial class StandardBattleIngameView
{
    const int WinSound = 51, LoseSound = 52;

    /// <summary>Large pictures that are not seen for longer are put away again, however long the player waits.</summary>
    const double PreparedSeconds = 2;

    /// <summary>
    /// Set by SetResultData and read when the damage page comes in, so the result must be given
    /// before TaskStangingResult.
    /// </summary>
    int _resultSeId;
    bool _isNextWait;
    /// <summary>
    /// Completed from the start, so TaskPlayResultFinish goes straight on if no dearness page came
    /// before it.
    /// </summary>
    Task _leaving = Task.CompletedTask;

    public void ReleaseNextWait() => _isNextWait = false;

    /// <summary>From the entrance to the moment before the finish.</summary>
    public async Task TaskStagingBattle(CancellationToken token)
    {
        _charaEffectBackView.SetZoomOut(() => _charaView.TaskStandByZoomOut(token).Forget("zoom"));
        _skipView.SkipButtonAnimation(PlayKey.In);
        _charaView.PrepareEntrance();
        await Frames.Delay(1, token);

        _charaEffectBackSpineView.PlayStanging();
        _charaView.PrepareZoom();
        await Task.WhenAll(
            _charaView.TaskPlayStangingStandBy(token), _charaEffectBackView.TaskPlayEffectSandby(token), _mainView.TaskPlayInGameChaostone(PlayKey.In, token));
        // The zoom was started by the callback and forgotten, so the tasks above can end before it
        // does; this flag tells that it is over.
        await Frames.Until(() => _charaView.IsStandByZoomOutEnd, token);
        _charaView.StangingEnd();
        await Frames.Delay(1, token);

        _charaEffectFrontView.PrepareBattleSkill();
        await _mainView.TaskPlayInGameLinkSkill(token);
        // This ends the time of linked skills in the fighters' view, so it stands between the link
        // skills and those of single heroes.
        _charaView.SetGainMotionBattleSkill();
        await _charaEffectFrontView.TaskPlayBattleSKill(token);
        _charaEffectBackSpineView.SetBattleStart();
        _charaEffectBackView.PrepareBattleStart();
        await Frames.Delay(.5, token);

        _charaEffectBackSpineView.PlayStanging();
        _mainView.TaskClearInGameChaostone(true, token).Forget("room for the enemy's face");
        await Task.WhenAll(_charaView.TaskPlayStangingBattleStart(token), _charaEffectBackView.TaskPlayEffectBattleStart(token));
        await Frames.Delay(.5, token);
        await Task.WhenAll(_charaEffectBackSpineView.TaskPlayBattleStartEnd(token), _charaEffectFrontView.TaskPlayBattleStartEnd(token));
        _charaView.ResetEnemySetting();
        _charaView.Jeer();
        _mainView.TaskStepAsideInGameChaostone(token).Forget("the stones come back");
        await Frames.Delay(.5, token);

        await _charaView.TaskPlayStangingAttack(token);
        await _charaView.TaskPlayStangingSpecialAttackPrepare(token);
        // A cancelled staging may not get here; the finish turns the button off itself and does
        // not rely on this.
        _skipView.SkipButtonAnimation(PlayKey.Out);
    }

    public async Task TaskStangingFinish(CChara mainChara, CancellationToken token)
    {
        var isWaiting = true;
        _charaView.SetSkipCancellationTokenBgSpine(token);
        _skipView.SkipButtonAnimation(PlayKey.Off);
        _charaEffectFrontView.PrepareFinishCutIn();
        // Taps are held until button and fighters are in place, and only then does the button get
        // its action.
        using (ScreenTapManager.HoldTap())
            await Task.WhenAll(_mainView.TaskPlayInGameFinishButton(PlayKey.In, token), _charaView.TaskAwaitFinish(token));
        _mainView.SetInGameFinishButtonAction(_ => isWaiting = false);
        _actionBackkeyAction(_mainView.ManualFinishButtonClickAction);
        var prepared = Clock.UnscaledTime;
        await Frames.While(() =>
        {
            // Example: prepared at 10.0, the cut-in is left alone up to 12.0 and prepared again in
            // the first frame after that, from which the next two seconds count.
            if (Clock.UnscaledTime - prepared > PreparedSeconds)
            {
                prepared = Clock.UnscaledTime;
                _charaEffectFrontView.PrepareFinishCutIn();
            }
            return isWaiting;
        }, token);
        _actionBackkeyButton(ButtonAction.Skip);
        _charaView.PrepareSpecialAttack();
        _mainView.TaskPlayInGameChaostone(PlayKey.Out, token).Forget("room for the last blow");
        await _charaEffectFrontView.TaskPlayFinishCutIn(token);
        await _charaView.TaskPlayStangingSpecialAttack(mainChara, token);
    }

    public async Task TaskStangingResult(CancellationToken token)
    {
        using (ScreenTapManager.HoldTap())
        {
            await TaskClearStage(token);
            await _charaView.TaskPlayStangingPlayerTransformCancel(token);
            // The lambda does not run yet: TaskPose hands it to the fighters' view, which calls it
            // once the camera has moved aside, so the sound starts with the page.
            await TaskPose(() =>
            {
                SoundManager.PlaySe01Common(_resultSeId);
                return Task.WhenAll(TaskPlayDamagePage(PlayKey.In, token), _charaEffectFrontView.TaskPlayEnemyGaugeResultIn(token));
            }, token);
        }
        // Outside the hold, since the player has to press Next here; the second hold then lasts to
        // the end of the method.
        await TaskWaitNext(token);
        using var hold = ScreenTapManager.HoldTap();
        ReleaseChaosonte08();
        await Task.WhenAll(TaskPlayDamagePage(PlayKey.Out, token), _charaEffectFrontView.TaskPlayEnemyGaugeForceOut(token));
    }

    /// <summary>The heroes keep their suits, as the story goes on.</summary>
    public async Task TaskStangingStoryResult(CancellationToken token)
    {
        // One hold spans the whole method, which returns with the damage page still in and without
        // waiting for Next.
        using var hold = ScreenTapManager.HoldTap();
        await TaskClearStage(token);
        await TaskPose(() => TaskPlayDamagePage(PlayKey.In, token), token);
    }

    public async Task TaskStangingReward(CancellationToken token)
    {
        using (ScreenTapManager.HoldTap())
        {
            await _mainView.TaskPlayResult01(PlayKey.In, token);
            await _mainView.TaskPlayResultRightBottom(PlayKey.In, token);
        }
        await TaskWaitNext(token);
        using (ScreenTapManager.HoldTap())
            await Task.WhenAll(_mainView.TaskPlayResult01(PlayKey.Out, token), _mainView.TaskPlayResultRightBottom(PlayKey.Out, token));
        await TaskPlayDearness(token);
    }

    public async Task TaskStangingSummarize(CancellationToken token)
    {
        _charaView.ShowWholeStage();
        await Frames.Delay(1, token);
        await _charaView.TaskPlayStangingSummrize(token);
        using (ScreenTapManager.HoldTap())
        {
            await _mainView.TaskPlayResultSummarize(PlayKey.In, token);
            _mainView.SetResultRightButtonSubtHidden();
            await _mainView.TaskPlayResultRightBottom(PlayKey.In, token);
        }
        await TaskWaitNext(token);
        using (ScreenTapManager.HoldTap())
        {
            await Task.WhenAll(_mainView.TaskPlayResultSummarize(PlayKey.Out, token), _mainView.TaskPlayResultRightBottom(PlayKey.Out, token),
                _charaView.TaskPlayStangingSummrizeEnd(token));
        }
        await TaskPlayDearness(token);
    }

    public async Task TaskPlayResultFinish(CancellationToken token)
    {
        using var hold = ScreenTapManager.HoldTap();
        // The same buttons may still be on their way out, and bringing them in would run against
        // that. A failure or cancellation of the leaving also surfaces here.
        await _leaving;
        _mainView.SetResultRightButtonReplayDisplay();
        await _mainView.TaskPlayResultRightBottom(PlayKey.In, token);
    }

    async Task TaskPlayDearness(CancellationToken token)
    {
        _mainView.SetResultRightButtonSubtHidden();
        await _mainView.TaskPlayResult02(PlayKey.In, token);
        using (var skip = new Cancellation())
        {
            skip.CreateCancellationTokenSource(token);
            _screenTouchView.ActionTouchScreen = skip.TaskCancel;
            _screenTouchView.ScreenTouchActive(true);
            _actionBackkeyAction(skip.TaskCancel);
            await _mainView.TaskPlayStangingDearness(skip.Token);
            // A touch or the back key cancels only the inner token, and the phase goes on after it
            // only if the call above returns instead of throwing. A cancelled outer token could
            // pass in the same way, so it is asked for here.
            token.ThrowIfCancellationRequested();
            _screenTouchView.ScreenTouchActive(false);
        }
        await _mainView.TaskPlayResultRightBottom(PlayKey.In, token);
        await TaskWaitNext(token);
        // The next dialog comes in meanwhile.
        _leaving = TaskLeave();

        // Runs at once up to its first unfinished await, so taps are already held when
        // TaskPlayDearness returns, and stay held until the buttons are out.
        async Task TaskLeave()
        {
            using var hold = ScreenTapManager.HoldTap();
            await _mainView.TaskPlayResultRightBottom(PlayKey.Out, token);
        }
    }

    /// <summary>Done only when the page is in: an early Next would leave it standing over the one that follows.</summary>
    async Task TaskPose(Func<Task> showDamage, CancellationToken token)
    {
        var showing = Task.CompletedTask;
        // Set before the pose starts, as the fighters' view calls it without a null check. That
        // call comes before the pose task ends, so the last await gets the page's own task and no
        // longer the completed one.
        _charaView.ActionResultDamageDisplay = () => showing = showDamage();
        await _charaView.TaskPlayStangingPlayerResultPose(token);
        await showing;
    }

    Task TaskClearStage(CancellationToken token) => Task.WhenAll(_skipView.TaskPlayButton(PlayKey.Out, token),
        _mainView.TaskPlayInGameChaostone(PlayKey.Out, token), _charaEffectFrontView.TaskPlayEnemyGauge(PlayKey.Out, token));

    Task TaskPlayDamagePage(PlayKey key, CancellationToken token) =>
        Task.WhenAll(_mainView.TaskPlayResultDamage(key, token), _mainView.TaskPlayResultRightBottom(key, token));

    Task TaskWaitNext(CancellationToken token)
    {
        // Set before the back key is bound, so that a press right after the binding is not
        // overwritten. A release that came before this line is lost.
        _isNextWait = true;
        _actionBackkeyButton(ButtonAction.Next);
        return Frames.While(() => _isNextWait, token);
    }
}
