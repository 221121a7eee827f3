using static Pelso.Scene.StandardBattle.StandardBattleIngame.StandardBattleIngameDefines;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

public sealed partial class StandardBattleIngameView
{
    const int WinSound = 51, LoseSound = 52;

    int _resultSeId;
    bool _isNextWait;

    public void ReleaseNextWait() => _isNextWait = false;

    /// <summary>From the entrance to the moment before the finish.</summary>
    public async Task TaskStagingBattle(CancellationToken token)
    {
        _skipView.Play(PlayKey.In);
        await Frames.Delay(1, token);
        _charaView.PrepareZoom();
        var (zoomOut, move) = (new TaskCompletionSource(), new TaskCompletionSource());
        await Task.WhenAll(_charaEffectBackView.TaskPlayEffectSandby(() => zoomOut.TrySetResult(), token), _inGameView.Chaostone.TaskPlay(PlayKey.In, token),
            _charaView.TaskPlayStangingStandBy(zoomOut.Task, token));
        await Frames.Delay(1, token);

        await _inGameView.TaskPlayLinkSkill(token);
        _charaView.SetGainMotionBattleSkill();
        await _charaEffectFrontView.TaskPlayBattleSKill(token);
        await Frames.Delay(.5, token);

        await Task.WhenAll(_charaEffectBackView.TaskPlayEffectBattleStart(() => move.TrySetResult(), token),
            _charaView.TaskPlayStangingBattleStart(move.Task, token));
        await Frames.Delay(.5, token);
        await Task.WhenAll(_charaEffectBackView.TaskPlayBattleStartEnd(token), _charaEffectFrontView.TaskPlayBattleStartEnd(token));
        await Frames.Delay(.5, token);

        await _charaView.TaskPlayStangingAttack(token);
        await _charaView.TaskPlayStangingSpecialAttackPrepare(token);
        _skipView.Play(PlayKey.Out);
    }

    public async Task TaskStangingFinish(CChara mainChara, CancellationToken token)
    {
        var finish = _inGameView.FinishButton;
        _skipView.Play(PlayKey.Off);
        using (ScreenTapManager.HoldTap()) await finish.TaskPlay(PlayKey.In, token);
        _actionBackkeyAction(finish.ManualButtonClickAction);
        await Frames.Until(() => finish.IsPressed, token);
        _actionBackkeyButton(ButtonAction.Skip);
        await Task.WhenAll(Pressed(), _charaEffectFrontView.TaskPlayFinishCutIn(token));
        await _charaView.TaskPlayStangingSpecialAttack(mainChara, token);

        async Task Pressed()
        {
            await finish.TaskPlayPressed(token);
            _skipView.Play(PlayKey.In);
        }
    }

    public async Task TaskStangingResult(CancellationToken token)
    {
        using (ScreenTapManager.HoldTap())
        {
            await TaskClearStage(token);
            await _charaView.TaskPlayStangingPlayerTransformCancel(token);
            await _charaView.TaskPlayStangingPlayerResultPose(token);
            SoundManager.PlaySe01Common(_resultSeId);
            await Task.WhenAll(TaskPlayWithButtons(_resultView.Damage, PlayKey.In, token),
                _charaEffectFrontView.EnemyGauge.TaskEnemyGaugeReulstAddDisplay(token));
        }
        await TaskWaitNext(token);
        using var hold = ScreenTapManager.HoldTap();
        _charaEffectFrontView.ReleaseChaostone08();
        await Task.WhenAll(TaskPlayWithButtons(_resultView.Damage, PlayKey.Out, token), _charaEffectFrontView.EnemyGauge.TaskEnemyGaugeForceOut(token));
    }

    /// <summary>The heroes keep their suits, as the story goes on.</summary>
    public async Task TaskStangingStoryResult(CancellationToken token)
    {
        using var hold = ScreenTapManager.HoldTap();
        await TaskClearStage(token);
        await _charaView.TaskPlayStangingPlayerResultPose(token);
        await TaskPlayWithButtons(_resultView.Damage, PlayKey.In, token);
    }

    public async Task TaskStangingReward(CancellationToken token)
    {
        using (ScreenTapManager.HoldTap())
        {
            await _resultView.Result01.TaskPlayIn(token);
            await _resultView.RightBottom.TaskPlay(PlayKey.In, token);
        }
        await TaskWaitNext(token);
        using (ScreenTapManager.HoldTap()) await TaskPlayWithButtons(_resultView.Result01, PlayKey.Out, token);
        await TaskPlayDearness(token);
    }

    public async Task TaskStangingSummarize(CancellationToken token)
    {
        await Frames.Delay(1, token);
        await _charaView.TaskPlayStangingSummrize(token);
        using (ScreenTapManager.HoldTap())
        {
            await _resultView.Summarize.TaskReportPanelDisplay(token);
            _resultView.RightBottom.HiddenSubButton();
            await _resultView.RightBottom.TaskPlay(PlayKey.In, token);
        }
        await TaskWaitNext(token);
        using (ScreenTapManager.HoldTap()) await TaskPlayWithButtons(_resultView.Summarize, PlayKey.Out, token);
        await TaskPlayDearness(token);
    }

    public async Task TaskPlayResultFinish(CancellationToken token)
    {
        using var hold = ScreenTapManager.HoldTap();
        _resultView.SetRightButtonReplayDisplay();
        await _resultView.RightBottom.TaskPlay(PlayKey.In, token);
    }

    async Task TaskPlayDearness(CancellationToken token)
    {
        _resultView.RightBottom.HiddenSubButton();
        await _resultView.Result02.TaskPlay(PlayKey.In, token);
        using (var skip = new Cancellation())
        {
            skip.CreateCancellationTokenSource(token);
            _screenTouchView.ActionTouchScreen = skip.TaskCancel;
            _screenTouchView.ScreenTouchActive(true);
            _actionBackkeyAction(skip.TaskCancel);
            await _resultView.Result02.TaskDearnessStaging(skip.Token);
            token.ThrowIfCancellationRequested();
            _screenTouchView.ScreenTouchActive(false);
        }
        await _resultView.RightBottom.TaskPlay(PlayKey.In, token);
        await TaskWaitNext(token);
        using var hold = ScreenTapManager.HoldTap();
        await _resultView.RightBottom.TaskPlay(PlayKey.Out, token);
    }

    Task TaskClearStage(CancellationToken token) => Task.WhenAll(
        _skipView.TaskPlay(PlayKey.Out, token), _inGameView.Chaostone.TaskPlay(PlayKey.Out, token), _charaEffectFrontView.TaskPlayEnemyGaugeOut(token));

    Task TaskPlayWithButtons(StandardBattleIngameAnimationBase page, PlayKey key, CancellationToken token) =>
        Task.WhenAll(page.TaskPlay(key, token), _resultView.RightBottom.TaskPlay(key, token));

    Task TaskWaitNext(CancellationToken token)
    {
        _isNextWait = true;
        _actionBackkeyButton(ButtonAction.Next);
        return Frames.While(() => _isNextWait, token);
    }
}
