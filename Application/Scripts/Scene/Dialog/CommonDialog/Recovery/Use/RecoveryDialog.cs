namespace Pelso.Scene.Dialog;

/// <summary>Asks how many of an item, or how many diamonds, to use, and uses them.</summary>
public abstract class RecoveryDialogBase(RecoveryKind kind)
    : DialogBase(DialogSize.DialogL, DialogButtonType.Double, "Application/Resource/UI/Common/Prefab/Dialog/Dialog_Recovery.prefab")
{
    public override string TitleText => kind.Title;

    /// <param name="ItemModel">none asks for diamonds</param>
    public sealed record DialogArgs(ItemModel? ItemModel) : IDialogArgs;

    /// <param name="IsRecovered">not when the server has refused, though that closes the dialog too</param>
    public sealed record DialogResult(RecoveryDialogDefines.DialogCloseType CloseType, bool IsRecovered = false) : IDialogResult
    {
        public bool IsCancel => CloseType == RecoveryDialogDefines.DialogCloseType.None;
        public bool IsRefresh => CloseType == RecoveryDialogDefines.DialogCloseType.Refresh;
        public bool IsClose => !IsCancel && !IsRefresh;

        /// <summary>The player wants to buy diamonds; it is the caller who opens the shop.</summary>
        public bool IsDisplayShop => CloseType == RecoveryDialogDefines.DialogCloseType.DisplayShop;
    }
}

public sealed class RecoveryDialogBp() : RecoveryDialogBase(RecoveryKind.Bp)
{
    public static Task<DialogResult> Open(DialogArgs args, CancellationToken token) => Open<RecoveryDialogBp, DialogResult>(args, token);

    public override IDialogFacilitator CreateFacilitator() => new RecoveryDialogFacilitatorBp();
}

public sealed class RecoveryDialogRp() : RecoveryDialogBase(RecoveryKind.Rp)
{
    public static Task<DialogResult> Open(DialogArgs args, CancellationToken token) => Open<RecoveryDialogRp, DialogResult>(args, token);

    public override IDialogFacilitator CreateFacilitator() => new RecoveryDialogFacilitatorRp();
}
