namespace Pelso.Scene.StorageMenu;

/// <summary>Tells a player that they are linked, and offers to end that.</summary>
public sealed class LinkageTransferedDialog() : DialogBase<LinkageTransferedDialogFacilitator>(DialogSize.DialogS, DialogButtonType.Double,
    "Application/Resource/UI/Common/Prefab/Dialog/Transfer/Dialog_Transfer_Circumstances.prefab")
{
    public override string TitleText => StringCategory.UICommonDialog.Text("Dialog_Transfered");

    public static Task<DialogResult> Open(CancellationToken cancellationToken) => Open<LinkageTransferedDialog, DialogResult>(null, cancellationToken);

    public sealed record DialogResult(bool IsCancel) : IDialogResult;
}

public sealed class LinkageTransferedDialogFacilitator : LinkageDialogFacilitator
{
    protected override BotButton[] Buttons => CancelOrUnlink;
    protected override IDialogResult Answer(int button) => new LinkageTransferedDialog.DialogResult(button == 0);

    protected override void Fill() => FillCircumstances("Transfered_01");
}
