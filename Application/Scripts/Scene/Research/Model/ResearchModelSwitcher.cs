using Pelso.Scene.Home.HomeTop;
using static Pelso.Scene.Research.ResearchDefinition;

namespace Pelso.Scene.Research;

/// <summary>Leads every button of the screen to the model that answers it, and gives the back key its meaning.</summary>
public sealed class ResearchModelSwitcher : ModelBase
{
    readonly Dictionary<CommandAction, Action> _commands = [];
    readonly Cancellation _backKey = new();
    CancellationToken _screen;
    BackKeyType _backKeyType;
    Action? _viewAction;
    bool _isDisabled;

    /// <summary>The request list is open, which leaves only help and the way back.</summary>
    bool _isExclusive;

    public Action ActionAutoStop { get; set; } = null!;

    /// <summary>Holds auto mode without switching it off.</summary>
    public Action ActionAutoLock { get; set; } = null!;
    public Action ActionAutoUnlock { get; set; } = null!;
    public Action<CommandAction> ActionSetAutoCommandAction { get; set; } = null!;
    public Func<bool> FuncGetIsLoopAutoStop { get; set; } = null!;

    public void AddCommandAction(CommandAction command, Action action) => _commands.TryAdd(command, action);
    public void SetActionDisable() => _isDisabled = true;
    public void SetSwitcherActiveDisable(bool isDisabled) => _isDisabled = isDisabled;
    public void SetExclusiveReset() => _isExclusive = false;
    public void SetBackkeyCancelCancellation(CancellationToken screen) => _screen = screen;

    /// <summary>But for the three modes, taps are blocked from here until the command lets them through again.</summary>
    public void ActionButtonSubscribe(CommandAction command)
    {
        if (_isDisabled || _isExclusive && command is not (CommandAction.Help or CommandAction.BackBtn)) return;
        if (!_commands.TryGetValue(command, out var run)) return;
        var isMode = command is CommandAction.Auto or CommandAction.Skip or CommandAction.LoopDialog;
        var keepsAuto = command == CommandAction.LoopDialog ? FuncGetIsLoopAutoStop() : isMode;
        if (!isMode) ResearchCommon.SystemScreenTapEnable(true);
        run();
        if (_isExclusive && command == CommandAction.Help) return;
        _isExclusive = command == CommandAction.Request;
        ActionSetAutoCommandAction(command);
        if (!keepsAuto) ActionAutoStop();
    }

    public void SetBackKeyType(BackKeyType type)
    {
        DisposeBackKeyAction();
        if (type == BackKeyType.Pause) return;
        if (type != BackKeyType.Resume) _backKeyType = type;
        _backKey.CreateCancellationTokenSource(_screen);
        BackActionManager.SetBackKeyAction(OnBackKey, _backKey.Token);
    }

    public void SetBackKeyViewAction(Action action)
    {
        _viewAction = action;
        SetBackKeyType(BackKeyType.ViewActionn);
    }

    public void DisposeBackKeyAction() => _backKey.Dispose();

    void OnBackKey()
    {
        var type = _backKeyType;
        if (type != BackKeyType.ViewActionn && !ScreenTapManager.IsEnabledTap)
        {
            // The key gets past the tap gate for the sake of the text box. A command that is under way would never give its block back.
            SetBackKeyType(BackKeyType.Resume);
            return;
        }
        _backKeyType = BackKeyType.None;
        if (type == BackKeyType.ViewActionn) _viewAction?.Invoke();
        else if (type == BackKeyType.Back) ActionButtonSubscribe(CommandAction.BackBtn);
        else if (type == BackKeyType.ToHome) GoHome().Forget("home");
    }

    async Task GoHome()
    {
        SoundManager.PlaySeTap();
        ActionAutoLock();
        try { await SceneManager.MoveTo(SceneType.HomeTop, new HomeTopScene.SceneArgs()); }
        catch (Exception) when (!_screen.IsCancellationRequested)
        {
            // The player has stayed in the run.
            SetBackKeyType(BackKeyType.ToHome);
            ActionAutoUnlock();
            throw;
        }
    }
}
