namespace Pelso.Scene.Dialog;

/// <summary>Whether the dialog is to close, and what its opener is to do then.</summary>
public sealed class WebViewDialogModelDialogState : ModelBase
{
    public bool DoCloseDialog { get; set; }
    public Action? NextAction { get; set; }

    public async Task<int> WaitCloseDialog(CancellationToken cancellationToken)
    {
        await Frames.Until(() => DoCloseDialog, cancellationToken);
        return 0;
    }
}
