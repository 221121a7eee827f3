namespace Pelso.Scene;

/// <summary>For a dialog that more ends than the buttons at its foot.</summary>
public abstract class DialogStateModel : ModelBase
{
    public bool DoCloseDialog { get; set; }

    /// <summary>What the opener is to do once the dialog has gone.</summary>
    public Action? NextAction { get; set; }

    public Task WaitCloseDialog(CancellationToken cancellationToken) => Frames.Until(() => DoCloseDialog, cancellationToken);

    public void Cancel()
    {
        SoundManager.PlaySeCancel();
        DoCloseDialog = true;
    }
}
