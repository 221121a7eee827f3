/*
 * Sets up the loan list's model and presenter, and ends the dialog with a frame button, answered
 * as Cancel, or with the presenter's Chosen, whichever comes first.
 */
using static Pelso.Scene.Dialog.RentalSupportSelect.RentalSupportSelectDialogDefines;

namespace Pelso.Scene.Dialog.RentalSupportSelect;

public sealed class RentalSupportSelectDialogFacilitator : DialogFacilitatorBase<RentalSupportSelectDialog.DialogArgs>
{
    RentalSupportSelectDialogPresenter _presenter = null!;

    protected override BotButton[] Buttons => [BotButton.Close];
    protected override IDialogResult Answer(int button) => new RentalSupportSelectDialog.DialogResult(DialogCloseType.Cancel);

    protected override PresenterBase CreatePresenter()
    {
        // Must precede the presenter, whose field initialisers fetch this model from Roles.
        AddModels(new RentalSupportSelectDialogModel(Args));
        return _presenter = new(Roles);
    }

    public override async Task<IDialogResult> DialogMain(CancellationToken cancellationToken) =>
        await await Task.WhenAny(base.DialogMain(cancellationToken), _presenter.Chosen);
}
