namespace Pelso.Scene.Dialog.Option;

/// <summary>The player's settings. A change counts at once, and is saved when the dialog closes.</summary>
public sealed class OptionDialog() : DialogBase<OptionDialogFacilitator>(DialogSize.DialogL, DialogButtonType.Single,
    "Application/Resource/UI/Common/Prefab/Dialog/Dialog_Option.prefab")
{
    public override string TitleText => StringCategory.UICommonDialog.Text("Dialog_Option");
    public override DialogButtonType TopButtonType => DialogButtonType.Triple;

    public static Task<DialogResult> Open(DialogArgs args, CancellationToken cancellationToken) => Open<OptionDialog, DialogResult>(args, cancellationToken);

    public sealed record DialogArgs(OptionDialogCommon.DialogType DialogType) : IDialogArgs;

    public sealed record DialogResult : IDialogResult;
}
