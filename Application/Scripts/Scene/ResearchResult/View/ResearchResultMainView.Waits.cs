namespace Pelso.Scene.ResearchResult;

/// <summary>What a tap, the back key or auto mode may end.</summary>
public sealed partial class ResearchResultMainView
{
    const double GaugeSeconds = 2, AutoPressSeconds = 1;

    [Field] ScreenTouchView _screenTouchView = null!;
    bool _isAutoTrigger, _isAutoStop;

    /// <param name="isAutoStop">the last press is the player's</param>
    public void SetActiveAuto(bool isActive, bool isAutoStop) => (_isAutoTrigger, _isAutoStop) = (isActive, isAutoStop);

    public void AutoStop() => _isAutoTrigger &= !_isAutoStop;

    public async Task TaskWaitNextButton()
    {
        await TaskWaitPress(press => rightBottomView.ActionClick = press);
        SoundManager.PlaySeConfirm();
    }

    async Task TaskWaitTap()
    {
        _screenTouchView.ScreenTouchActiveWithNext(true);
        await TaskWaitPress(press => _screenTouchView.ActionTouchScreen = press);
        SoundManager.PlaySeTap();
        _screenTouchView.ScreenTouchActiveWithNext(false);
    }

    Task TaskWaitPress(Action<Action?> listen)
    {
        var autoPress = Clock.UnscaledTime + AutoPressSeconds;
        return TaskUntilPressed(listen, () => _isAutoTrigger && Clock.UnscaledTime >= autoPress);
    }

    /// <param name="step">is given the share of the time that has passed; the caller sets the final values</param>
    async Task TaskWithTouchSkip(Action<double> step)
    {
        var (start, isSounding) = (Clock.UnscaledTime, false);
        _screenTouchView.ScreenTouchActive(true);
        await TaskUntilPressed(press => _screenTouchView.ActionTouchScreen = press, () =>
        {
            var share = (Clock.UnscaledTime - start) / GaugeSeconds;
            if (share >= 1) return true;
            if (!isSounding)
            {
                isSounding = true;
                ResearchResultCommon.PlaySE(ResearchResultCommon.GaugeSound, () => isSounding = false);
            }
            step(share);
            return false;
        });
        _screenTouchView.ScreenTouchActive(false);
        ResearchResultCommon.StopSE(ResearchResultCommon.GaugeSound);
    }

    /// <param name="listen">hands the press to its control, and takes it away again</param>
    /// <param name="isOver">asked once a frame</param>
    async Task TaskUntilPressed(Action<Action?> listen, Func<bool> isOver)
    {
        var isPressed = false;
        using var wait = new Cancellation();
        wait.CreateCancellationTokenSource(Token);
        listen(() => isPressed = true);
        BackActionManager.SetBackKeyAction(() => isPressed = true, wait.Token);
        await Frames.Until(() => isPressed || isOver(), Token);
        listen(null);
    }
}
