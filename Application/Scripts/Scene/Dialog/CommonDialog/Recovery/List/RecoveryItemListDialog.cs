namespace Pelso.Scene.Dialog;

/// <summary>Everything that can refill one kind of points. It closes when something has been used, or for the shop.</summary>
public abstract class RecoveryItemListDialogBase(RecoveryKind kind)
    : DialogBase(DialogSize.DialogM, DialogButtonType.Single, "Application/Resource/UI/Common/Prefab/Dialog/Dialog_RecoveryItemList.prefab")
{
    public override string TitleText => kind.Title;

    /// <param name="IsOver">diamonds are not offered, since they would pass the maximum</param>
    public sealed record DialogArgs(bool IsOver) : IDialogArgs;

    /// <param name="IsExecuted">points have been recovered</param>
    public sealed record DialogResult(bool IsExecuted) : IDialogResult;
}

public sealed class RecoveryItemListDialogBp() : RecoveryItemListDialogBase(RecoveryKind.Bp)
{
    public static Task<DialogResult> Open(CancellationToken token) =>
        Open<RecoveryItemListDialogBp, DialogResult>(new DialogArgs(RecoveryKind.Bp.IsOver), token);

    public override IDialogFacilitator CreateFacilitator() => new RecoveryItemListDialogFacilitatorBp();
}

public sealed class RecoveryItemListDialogRp() : RecoveryItemListDialogBase(RecoveryKind.Rp)
{
    public static Task<DialogResult> Open(CancellationToken token) =>
        Open<RecoveryItemListDialogRp, DialogResult>(new DialogArgs(RecoveryKind.Rp.IsOver), token);

    public override IDialogFacilitator CreateFacilitator() => new RecoveryItemListDialogFacilitatorRp();
}
