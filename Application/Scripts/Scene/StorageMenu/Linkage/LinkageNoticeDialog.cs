namespace Pelso.Scene.StorageMenu;

/// <summary>Tells what a link is for before the server is asked.</summary>
public sealed class LinkageNoticeDialog() : DialogBase<LinkageNoticeDialogFacilitator>(DialogSize.DialogW, DialogButtonType.Double,
    "Application/Resource/UI/Common/Prefab/Dialog/Transfer/Dialog_Transfer_Notes.prefab")
{
    public override string TitleText => StringCategory.UICommonDialog.Text("Dialog_TransferConfirm");

    public static Task<DialogResult> Open(CancellationToken cancellationToken) => Open<LinkageNoticeDialog, DialogResult>(null, cancellationToken);

    public sealed record DialogResult(bool IsCancel) : IDialogResult;
}

public sealed class LinkageNoticeDialogFacilitator : LinkageDialogFacilitator
{
    protected override BotButton[] Buttons => [BotButton.Close, BotButton.Pink(StringCategory.UITitle.Text("Btn_Agree")).Tapping];
    protected override IDialogResult Answer(int button) => new LinkageNoticeDialog.DialogResult(button == 0);

    protected override void Fill() => Roles.View<Title.TransferNoticeDialogViewBody>().SetText(Words("TransferConfirm_01"));
}
