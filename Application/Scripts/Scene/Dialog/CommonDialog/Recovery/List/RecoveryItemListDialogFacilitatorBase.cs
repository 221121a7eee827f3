/*
 * Runs the list dialog over a model made for BP or for RP. The presenter fills the view from that
 * model; the dialog ends by its button or by model.Closed, and the flags of the model give the
 * result and tell whether the shop follows.
 */
namespace Pelso.Scene.Dialog;

abstract class RecoveryItemListDialogFacilitatorBase(RecoveryItemListDialogModel model) : DialogFacilitatorBase<RecoveryItemListDialogBase.DialogArgs>
{
    protected override BotButton[] Buttons => [BotButton.Close];
    protected override PresenterBase CreatePresenter() => new RecoveryItemListDialogPresenter(Roles, model, Args);

    public override async Task<IDialogResult> DialogMain(CancellationToken cancellationToken)
    {
        // Awaited twice: first for whichever task ends first, then for that task's own exception.
        await await Task.WhenAny(base.DialogMain(cancellationToken), model.Closed);
        return new RecoveryItemListDialogBase.DialogResult(model.IsRecoveryExecuted);
    }

    public override Task AfterDialogOut(CancellationToken cancellationToken)
    {
        if (model.IsDisplayShop) ShopManager.Display();
        return base.AfterDialogOut(cancellationToken);
    }
}

sealed class RecoveryItemListDialogFacilitatorBp() : RecoveryItemListDialogFacilitatorBase(new RecoveryItemListDialogBpModel());

sealed class RecoveryItemListDialogFacilitatorRp() : RecoveryItemListDialogFacilitatorBase(new RecoveryItemListDialogRpModel());
