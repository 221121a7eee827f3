/*
 * Runs a dialog whose picking logic lives in a PickerPresenter. CreatePresenter keeps the
 * presenter that the subclass supplies, BeforeDialogIn connects it to the change button and lets
 * it build its panels, and Answer asks it for the result.
 */
namespace Pelso.Scene.Dialog.HomeSetting;

/// <summary>A picker's dialog: "change" can be tapped only while the choice differs from what is stored.</summary>
public abstract class PickerFacilitator<TArgs, TEntry> : DialogFacilitatorBase<TArgs> where TArgs : IDialogArgs where TEntry : class
{
    PickerPresenter<TEntry> _presenterMain = null!;

    protected override BotButton[] Buttons => [BotButton.Cancel, BotButton.Pink(StringCategory.UIHome.Text("Btn_Change"))];

    public override async Task BeforeDialogIn(IDialogArgs? dialogArgs, IDialogFrame dialogFrame, CancellationToken cancellationToken)
    {
        await base.BeforeDialogIn(dialogArgs, dialogFrame, cancellationToken);
        // This has to precede TaskCreate, which ends by reporting IsChanged; set later, the button
        // would not hear the starting state. CreatePresenter must have run by now, as it fills
        // _presenterMain.
        _presenterMain.UpdateButton = dialogFrame.BotButtonSet!.BotButton2!.SetEnable;
        _presenterMain.TaskCreate();
    }

    protected abstract PickerPresenter<TEntry> CreatePicker();

    protected sealed override PresenterBase CreatePresenter() => _presenterMain = CreatePicker();
    /// <summary>
    /// Button 0 is Cancel, the first of Buttons.
    /// </summary>
    protected sealed override IDialogResult Answer(int button) => _presenterMain.CloseDialog(isCancel: button == 0);
}
