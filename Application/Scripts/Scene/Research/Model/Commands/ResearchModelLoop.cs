using Command = Pelso.Scene.Research.ResearchDefinition.CommandAction;

namespace Pelso.Scene.Research;

/// <summary>Repeat mode: when the run is over, the next begins by itself. It can always be switched off, but on only while a command is awaited.</summary>
public sealed class ResearchModelLoop(bool isLoop) : ResearchCommandModel(Command.LoopDialog)
{
    bool _isLoopLock;

    public bool IsLoopActive { get; private set; } = isLoop;
    public Action<bool> ActionSetAutoFromLoopConfirm { get; set; } = null!;
    public Action<Command, int> ActionSetButtonColorIndex { get; set; } = null!;

    /// <summary>The button gets past the tap gate, and would ask on top of what is just opening.</summary>
    bool IsAskingRefused => _isLoopLock || !ScreenTapManager.IsEnabledTap;

    public void Initialize() => SetButtonColor();

    /// <summary>Whether a tap on the button leaves auto mode running.</summary>
    public bool IsLoopAutoStop() => IsLoopActive || IsAskingRefused;

    public void LoopConfirmLock(bool isLocked)
    {
        _isLoopLock = isLocked;
        SetButtonColor();
    }

    public override void CommandAction()
    {
        if (!IsLoopActive && IsAskingRefused) return;
        SoundManager.PlaySeTap();
        if (!IsLoopActive) TaskOpenDialog().Launch();
        else
        {
            IsLoopActive = false;
            SetButtonColor();
        }
    }

    async Task TaskOpenDialog()
    {
        var answer = await WhileTalkWaits(() => LoopConfirmDialog.Open(new() { IsCheck = true }, Token));
        IsLoopActive = !answer.IsCancel;
        SetButtonColor();
        ActionSetAutoFromLoopConfirm(answer.IsCheck);
    }

    void SetButtonColor() => ActionSetButtonColorIndex(Command, IsLoopActive ? 1 : _isLoopLock ? 2 : 0);
}
