/*
 * Shows a linked player their link and lets them begin to end it. The facilitator adds the user
 * data and makes the presenter, which hands view, data and text key to its base. The pink button
 * only moves the caller on to further questions, and the link is still there when this dialog
 * closes.
 */
using Pelso.Scene.Title;

namespace Pelso.Scene.StorageMenu;

/// <summary>Tells a player that they are linked, and offers to end that.</summary>
public sealed class LinkageTransferedDialog() : DialogBase<LinkageTransferedDialogFacilitator>(DialogSize.DialogS, DialogButtonType.Double,
    "Application/Resource/UI/Common/Prefab/Dialog/Transfer/Dialog_Transfer_Circumstances.prefab")
{
    public override string TitleText => StringCategory.UICommonDialog.Text("Dialog_Transfered");

    public static Task<DialogResult> Open(CancellationToken cancellationToken) => Open<LinkageTransferedDialog, DialogResult>(null, cancellationToken);

    public sealed record DialogResult(bool IsCancel) : IDialogResult;
}

public sealed class LinkageTransferedDialogFacilitator : DialogFacilitatorBase
{
    public LinkageTransferedDialogFacilitator() => AddModels(new LinkageTransferedDialogModelUserData());

    protected override BotButton[] Buttons => [BotButton.Cancel, BotButton.Pink(StringCategory.UICommonDialog.Text("Btn_TransferCancel")).Tapping];
    protected override PresenterBase CreatePresenter() => new LinkageTransferedDialogPresenterMain(Roles);
    /// <summary>
    /// Cancel is first in Buttons, so index 0 gives IsCancel true and the pink button, 1, gives
    /// false.
    /// </summary>
    protected override IDialogResult Answer(int button) => new LinkageTransferedDialog.DialogResult(button == 0);
}

public sealed class LinkageTransferedDialogModelUserData : LinkageUserData;

public sealed class LinkageTransferedDialogPresenterMain(Roles roles)
    : TransferCircumstancesPresenter(roles, roles.View<LinkageTransferedDialogViewBody>(), roles.Model<LinkageTransferedDialogModelUserData>(),
        "Transfered_01");

public sealed class LinkageTransferedDialogViewBody : TransferCompleteDialogViewBody;
