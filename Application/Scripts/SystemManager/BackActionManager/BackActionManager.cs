using Pelso.Engine.Events;

namespace Pelso.SystemManager;

/// <summary>One meaning for the back key and for the header's back button.</summary>
public sealed class BackActionManager : SystemManagerBase<BackActionManager>
{
    const double SecondsBetweenPresses = .5;

    readonly Stack<(Action? Action, CancellationToken Token)> _backKeyActions = new();
    readonly CancellationTokenSource _onBackKeyDown = new();
    bool _enableBackKey;
    double _lastPress = double.NegativeInfinity;
    Action? _backButtonAction;

    public async Task Initialize()
    {
        await ScreenTapManager.WhenReady(CancellationTokenOnDeleteSystem);
        _enableBackKey = true;
        Frames.Each(FramePhase.Update, WatchBackKey, _onBackKeyDown.Token);
        SetReady(true);
    }

    public static void SetEnableBackKey(bool isEnabled) => Manager._enableBackKey = isEnabled;

    /// <summary>The action serves one press, and only while its token lives.</summary>
    public static void SetBackKeyAction(Action? action, CancellationToken cancellationToken)
    {
        Manager.DropEnded();
        Manager._backKeyActions.Push((action, cancellationToken));
    }

    /// <summary>
    /// What the header's back button does on this screen, once. The first screen after an interruption keeps the way back
    /// to the interrupted one; the second gives it up.
    /// </summary>
    public static void SetBackButtonAction(Action action)
    {
        Manager._backButtonAction = action;
        if (SceneManager.CurrentInterruptSceneInfo is not { } interrupted) return;
        interrupted.AddInterruptCount();
        if (interrupted.InterruptCount > 1) SceneManager.ClearInterruptScene();
    }

    public static void ExecBackKeyAction()
    {
        while (Manager._backKeyActions.TryPop(out var entry))
        {
            if (entry.Token.IsCancellationRequested) continue;
            entry.Action?.Invoke();
            return;
        }
        if (HeaderManager.CanTapBackButton) ExecBackButtonAction();
    }

    public static void ExecBackButtonAction()
    {
        if (SceneManager.CurrentInterruptSceneInfo is { } interrupted)
        {
            if (interrupted.SceneType == SceneType.ResearchIngame)
                DialogManager.OpenResearchReturnDialog(CancellationTokenOnDeleteSystem).Forget();
            else SceneManager.MoveTo(interrupted.SceneType, interrupted.SceneArgs).Forget();
        }
        else if (Manager._backButtonAction is { } action)
        {
            Manager._backButtonAction = null;
            action();
        }
        else SceneManager.MoveTo(SceneType.HomeTop, null).Forget();
    }

    protected override Task OnDeleteManager(CancellationToken cancellationToken)
    {
        if (cancellationToken.IsCancellationRequested) return Task.FromCanceled(cancellationToken);
        _onBackKeyDown.Cancel();
        return Task.CompletedTask;
    }

    // They would hold on to their dialogs and scenes until the key is pressed, which may never happen.
    void DropEnded()
    {
        while (_backKeyActions.TryPeek(out var last) && last.Token.IsCancellationRequested) _backKeyActions.Pop();
    }

    void WatchBackKey()
    {
        DropEnded();
        if (!Input.WasPressed(Key.Escape) || !_enableBackKey) return;
        // A screen may take the key while taps are held off; a dialog that waits may not.
        if (!ScreenTapManager.IsEnabledTap && !(ScreenTapManager.IsButtonOverride && DialogManager.Waiting is [])) return;
        if (TutorialManager.IsFilterActive) return;
        if (Clock.UnscaledTime - _lastPress < SecondsBetweenPresses) return;
        _lastPress = Clock.UnscaledTime;
        ExecBackKeyAction();
    }
}
