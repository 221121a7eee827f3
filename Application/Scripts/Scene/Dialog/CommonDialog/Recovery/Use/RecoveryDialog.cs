namespace Pelso.Scene.Dialog;

/// <summary>Asks how many of an item, or how many diamonds, to use, and uses them.</summary>
public abstract class RecoveryDialogBase(RecoveryKind kind)
    : DialogBase(DialogSize.DialogL, DialogButtonType.Double, "Application/Resource/UI/Common/Prefab/Dialog/Dialog_Recovery.prefab")
{
    public override string TitleText => kind.Title;

    public override IDialogFacilitator CreateFacilitator() => new RecoveryDialogFacilitator(kind);

    /// <param name="ItemModel">none asks for diamonds</param>
    public sealed record DialogArgs(ItemModel? ItemModel) : IDialogArgs;

    /// <summary>A recovery that the server has refused is none of the three.</summary>
    /// <param name="IsDisplayShop">the player wants to buy diamonds; it is the caller who opens the shop</param>
    public sealed record DialogResult(bool IsCancel = false, bool IsRecovered = false, bool IsDisplayShop = false) : IDialogResult
    {
        public bool IsClose => !IsCancel;
    }
}

public sealed class RecoveryDialogBp() : RecoveryDialogBase(RecoveryKind.Bp)
{
    public static Task<DialogResult> Open(DialogArgs args, CancellationToken token) => Open<RecoveryDialogBp, DialogResult>(args, token);
}

public sealed class RecoveryDialogRp() : RecoveryDialogBase(RecoveryKind.Rp)
{
    public static Task<DialogResult> Open(DialogArgs args, CancellationToken token) => Open<RecoveryDialogRp, DialogResult>(args, token);
}
