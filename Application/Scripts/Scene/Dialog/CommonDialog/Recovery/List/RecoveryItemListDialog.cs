namespace Pelso.Scene.Dialog;

/// <summary>Everything that can refill one kind of points. It closes when something has been used, or for the shop.</summary>
public abstract class RecoveryItemListDialogBase(RecoveryKind kind)
    : DialogBase(DialogSize.DialogM, DialogButtonType.Single, "Application/Resource/UI/Common/Prefab/Dialog/Dialog_RecoveryItemList.prefab")
{
    public override string TitleText => kind.Title;

    public override IDialogFacilitator CreateFacilitator() => new RecoveryItemListDialogFacilitator(kind, OpenUseDialog);

    protected abstract Task<RecoveryDialogBase.DialogResult> OpenUseDialog(RecoveryDialogBase.DialogArgs args, CancellationToken cancellationToken);

    /// <param name="IsExecuted">points have been recovered</param>
    public sealed record DialogResult(bool IsExecuted) : IDialogResult;
}

public sealed class RecoveryItemListDialogBp() : RecoveryItemListDialogBase(RecoveryKind.Bp)
{
    public static Task<DialogResult> Open(CancellationToken token) => Open<RecoveryItemListDialogBp, DialogResult>(null, token);

    protected override Task<RecoveryDialogBase.DialogResult> OpenUseDialog(RecoveryDialogBase.DialogArgs args, CancellationToken token) =>
        RecoveryDialogBp.Open(args, token);
}

public sealed class RecoveryItemListDialogRp() : RecoveryItemListDialogBase(RecoveryKind.Rp)
{
    public static Task<DialogResult> Open(CancellationToken token) => Open<RecoveryItemListDialogRp, DialogResult>(null, token);

    protected override Task<RecoveryDialogBase.DialogResult> OpenUseDialog(RecoveryDialogBase.DialogArgs args, CancellationToken token) =>
        RecoveryDialogRp.Open(args, token);
}
