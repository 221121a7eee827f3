/*
 * Runs the use dialog over a model made for BP or for RP. The model settles the state of the
 * confirm button when the presenter is created; caption, enabling and the outcome of a tap all
 * follow from it.
 */
using static Pelso.Scene.Dialog.RecoveryDialogDefines;

namespace Pelso.Scene.Dialog;

abstract class RecoveryDialogFacilitatorBase(RecoveryDialogModel model) : DialogFacilitatorBase<RecoveryDialogBase.DialogArgs>
{
    protected override BotButton[] Buttons =>
        [BotButton.Close, BotButton.Pink(StringCategory.UICommonDialog.Text(model.ConfirmButtonType == ConfirmButtonType.Buy ? "Btn_DiaBuy" : "Btn_Use02"))];

    protected override PresenterBase CreatePresenter()
    {
        // Must come before the presenter is used, which reads the data and status that this
        // creates.
        model.Initialize(Args);
        return new RecoveryDialogPresenter(Roles, model);
    }

    public override async Task BeforeDialogIn(IDialogArgs? dialogArgs, IDialogFrame dialogFrame, CancellationToken cancellationToken)
    {
        await base.BeforeDialogIn(dialogArgs, dialogFrame, cancellationToken);
        dialogFrame.BotButtonSet!.BotButton2!.SetEnable(model.ConfirmButtonType != ConfirmButtonType.Disable);
    }

    /// <summary>
    /// 0 is the close button, first in Buttons. Any other tap goes to the model, which either asks
    /// for the shop or uses the source.
    /// </summary>
    public override async Task<IDialogResult> DialogMain(CancellationToken cancellationToken) =>
        await CurrentFrame.BotButtonSet!.WhenButtonTap(cancellationToken) == 0
            ? new RecoveryDialogBase.DialogResult(DialogCloseType.None)
            : await model.TaskExecuteRecovery(cancellationToken);
}

sealed class RecoveryDialogFacilitatorBp() : RecoveryDialogFacilitatorBase(new RecoveryDialogBpModel());

sealed class RecoveryDialogFacilitatorRp() : RecoveryDialogFacilitatorBase(new RecoveryDialogRpModel());
