/*
 * Joins the model of the recovery list to its view, then has the view build the entries.
 */
namespace Pelso.Scene.Dialog;

sealed class RecoveryItemListDialogPresenter(Roles roles, RecoveryItemListDialogModel model, RecoveryItemListDialogBase.DialogArgs args) : PresenterBase(roles)
{
    readonly RecoveryItemListDialogView _view = roles.View<RecoveryItemListDialogView>();

    public override Task Start(CancellationToken cancellationToken)
    {
        model.ActionSetDiaPanelNum = _view.SetDiaPanelNum;
        // Set before the panels are made, because the view has no handler of its own for a tap.
        _view.ActionButtonEvent = entry => model.TaskDialogOpenRecovery(entry, Token);
        _view.SetNgText(model.GetNgText());
        return _view.TaskInitialize(model.GetRecoveryItemListDatas(args), Token);
    }
}
