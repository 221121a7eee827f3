namespace Pelso.Scene.StorageMenu;

/// <summary>The last question before a link is ended.</summary>
public sealed class LinkageCancelConfirmDialog() : DialogBase<LinkageCancelConfirmDialogFacilitator>(DialogSize.DialogM, DialogButtonType.Double,
    "Application/Resource/UI/Common/Prefab/Dialog/Transfer/Dialog_Transfer_Confirm.prefab")
{
    public override string TitleText => StringCategory.UICommonDialog.Text("Dialog_Transfered");

    public static Task<DialogResult> Open(CancellationToken cancellationToken) => Open<LinkageCancelConfirmDialog, DialogResult>(null, cancellationToken);

    public sealed record DialogResult(bool IsCancel) : IDialogResult;
}

public sealed class LinkageCancelConfirmDialogFacilitator : LinkageDialogFacilitator
{
    protected override BotButton[] Buttons => CancelOrUnlink;
    protected override IDialogResult Answer(int button) => new LinkageCancelConfirmDialog.DialogResult(button == 0);

    protected override void Fill()
    {
        var body = Roles.View<Title.TransferConfirmDialogViewBody>();
        body.SetTopBodyText(Words("TransferedCancel_01"));
        body.SetBotBodyText(Words("TransferedCancel_02"));
        body.SetUserIdText(UserIdText);
        body.SetUserNameText(UserNameText);
    }
}
