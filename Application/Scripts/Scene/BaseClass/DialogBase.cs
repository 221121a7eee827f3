/*
 * Describes a dialog to DialogManager and gives subclasses a typed way to open it. Open has the
 * manager run the dialog and casts what comes back; the generic variant also supplies the
 * facilitator.
 */
namespace Pelso.Scene;

/// <summary>Names a dialog's frame, title, buttons and body, and makes its facilitator.</summary>
public abstract class DialogBase(DialogSize size, DialogButtonType botButtonType, string bodyPath) : IDialog
{
    public DialogSize DialogSize => size;
    public abstract string TitleText { get; }
    public virtual DialogButtonType TopButtonType => DialogButtonType.None;
    public virtual DialogButtonType BotButtonType => botButtonType;
    public string DialogBodyPath => bodyPath;
    public abstract IDialogFacilitator CreateFacilitator();

    /// <summary>
    /// The dialog must answer with a TResult: any other result type makes the cast throw once the
    /// dialog is over.
    /// </summary>
    protected static async Task<TResult> Open<TDialog, TResult>(IDialogArgs? args, CancellationToken cancellationToken)
        where TDialog : IDialog, new() where TResult : IDialogResult => (TResult)await DialogManager.Open<TDialog>(args, cancellationToken);
}

public abstract class DialogBase<TFacilitator>(DialogSize size, DialogButtonType botButtonType, string bodyPath) : DialogBase(size, botButtonType, bodyPath)
    where TFacilitator : IDialogFacilitator, new()
{
    /// <summary>
    /// Each call makes a new one, since DialogFacilitatorBase disposes its token source in Unload
    /// and cannot serve a second opening.
    /// </summary>
    public override IDialogFacilitator CreateFacilitator() => new TFacilitator();
}
