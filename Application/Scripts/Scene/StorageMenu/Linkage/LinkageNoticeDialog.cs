/*
 * Shows the notes on linking and asks the player to agree to them. It has no presenter or model of
 * its own, because its single text is set by the facilitator in BeforeDialogIn. The caller reads
 * the choice from IsCancel.
 */
using Pelso.Scene.Title;

namespace Pelso.Scene.StorageMenu;

/// <summary>Tells what a link is for before the server is asked.</summary>
public sealed class LinkageNoticeDialog() : DialogBase<LinkageNoticeDialogFacilitator>(DialogSize.DialogW, DialogButtonType.Double,
    "Application/Resource/UI/Common/Prefab/Dialog/Transfer/Dialog_Transfer_Notes.prefab")
{
    public override string TitleText => StringCategory.UICommonDialog.Text("Dialog_TransferConfirm");

    public static Task<DialogResult> Open(CancellationToken cancellationToken) => Open<LinkageNoticeDialog, DialogResult>(null, cancellationToken);

    public sealed record DialogResult(bool IsCancel) : IDialogResult;
}

public sealed class LinkageNoticeDialogFacilitator : DialogFacilitatorBase
{
    protected override BotButton[] Buttons => [BotButton.Close, BotButton.Pink(StringCategory.UITitle.Text("Btn_Agree")).Tapping];
    /// <summary>
    /// Close is button 0 and gives true, while the button to agree is 1 and gives false.
    /// </summary>
    protected override IDialogResult Answer(int button) => new LinkageNoticeDialog.DialogResult(button == 0);

    public override Task BeforeDialogIn(IDialogArgs? dialogArgs, IDialogFrame dialogFrame, CancellationToken cancellationToken)
    {
        // Set before the base is called, so the words are in place when the dialog comes in.
        Roles.View<LinkageNoticeDialogViewBody>().SetText(StringCategory.UICommonDialog.Text("TransferConfirm_01"));
        return base.BeforeDialogIn(dialogArgs, dialogFrame, cancellationToken);
    }
}

public sealed class LinkageNoticeDialogViewBody : TransferNoticeDialogViewBody;
