/*
 * Joins the use dialog's view to its model. Prepare hands the view its button handler and first
 * figures; each tap then changes the shared status object, and the view is drawn again from it.
 */
using static Pelso.Scene.Dialog.RecoveryDialogDefines;

namespace Pelso.Scene.Dialog;

sealed class RecoveryDialogPresenter(Roles roles, RecoveryDialogModel model) : PresenterBase(roles)
{
    readonly RecoveryDialogView _view = roles.View<RecoveryDialogView>();

    public override Task Prepare(CancellationToken cancellationToken)
    {
        _view.SetButtonAction(ButtonAction);
        _view.SetUseItemData(model.RecoveryDialogUseStatus);
        return _view.SetRecoveryData(model.RecoveryDialogData, cancellationToken);
    }

    void ButtonAction(ButtonActionType action, int arg)
    {
        SoundManager.PlaySeTap();
        var status = model.RecoveryDialogUseStatus;
        // Argument 1 means up, to the maximum or by a step; any other value means down.
        switch (action, arg)
        {
            case (ButtonActionType.MinMax, 1): status.SetMax(); break;
            case (ButtonActionType.MinMax, _): status.SetMin(); break;
            case (ButtonActionType.IncreamentDecrement, 1): status.Increment(); break;
            case (ButtonActionType.IncreamentDecrement, _): status.Decrement(); break;
            case (ButtonActionType.TransactionsLaw, _):
                // ButtonAction cannot await, so the legal page is started as a flow of its own.
                ButtonFlow.Start(() =>
                    LegalPage.Show("DialogTitle_SCTADisclosure", ServerDataManager.GetInfoConfigURLSpecifiedCommercialTransactionLaw(), Token));
                break;
        }
        // Needed after each change, since the view is given the new figures only here.
        _view.SetUseItemData(status);
    }
}
