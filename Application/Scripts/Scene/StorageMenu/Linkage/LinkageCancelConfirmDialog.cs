/*
 * Asks once more before a link is ended and gives the answer back to the caller. The facilitator
 * adds the user data and makes the presenter, which passes the view, that data and two text keys
 * to its base. No request is sent from here, so the caller has to act on IsCancel.
 */
using Pelso.Scene.Title;

namespace Pelso.Scene.StorageMenu;

/// <summary>The last question before a link is ended.</summary>
public sealed class LinkageCancelConfirmDialog() : DialogBase<LinkageCancelConfirmDialogFacilitator>(DialogSize.DialogM, DialogButtonType.Double,
    "Application/Resource/UI/Common/Prefab/Dialog/Transfer/Dialog_Transfer_Confirm.prefab")
{
    public override string TitleText => StringCategory.UICommonDialog.Text("Dialog_Transfered");

    public static Task<DialogResult> Open(CancellationToken cancellationToken) => Open<LinkageCancelConfirmDialog, DialogResult>(null, cancellationToken);

    public sealed record DialogResult(bool IsCancel) : IDialogResult;
}

public sealed class LinkageCancelConfirmDialogFacilitator : DialogFacilitatorBase
{
    public LinkageCancelConfirmDialogFacilitator() => AddModels(new LinkageCancelConfirmDialogModelUserData());

    protected override BotButton[] Buttons => [BotButton.Cancel, BotButton.Pink(StringCategory.UICommonDialog.Text("Btn_TransferCancel")).Tapping];
    protected override PresenterBase CreatePresenter() => new LinkageCancelConfirmDialogPresenterMain(Roles);
    /// <summary>
    /// The index follows the order of Buttons: 0 is Cancel and 1 is the pink button. Changing that
    /// order would turn the answer round.
    /// </summary>
    protected override IDialogResult Answer(int button) => new LinkageCancelConfirmDialog.DialogResult(button == 0);
}

/// <summary>
/// LinkageUserData reads the id and the name as this is constructed.
/// </summary>
public sealed class LinkageCancelConfirmDialogModelUserData : LinkageUserData;

public sealed class LinkageCancelConfirmDialogPresenterMain(Roles roles)
    : TransferConfirmPresenter(roles, roles.View<LinkageCancelConfirmDialogViewBody>(), roles.Model<LinkageCancelConfirmDialogModelUserData>(),
        "TransferedCancel_01", "TransferedCancel_02");

public sealed class LinkageCancelConfirmDialogViewBody : TransferConfirmDialogViewBody;
