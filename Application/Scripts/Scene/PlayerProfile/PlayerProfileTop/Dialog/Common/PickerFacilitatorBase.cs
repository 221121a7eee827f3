/*
 * Joins a picker's model and presenter to the flow of ChoiceFacilitatorBase, which ends the dialog
 * with a picked entry or the close button.
 */
namespace Pelso.Scene.PlayerProfile.PlayerProfileTop;

public abstract class PickerFacilitatorBase<TArgs, TEntry, TIcon> : ChoiceFacilitatorBase<TArgs>
    where TArgs : IDialogArgs where TEntry : class where TIcon : Component
{
    PickerPresenterBase<TEntry, TIcon> _presenterMain = null!;

    protected PickerModel<TEntry> Selection { get; private set; } = null!;

    protected override IChoiceModel Choice => Selection;
    protected override BotButton[] Buttons => [BotButton.Close];

    protected abstract PickerModel<TEntry> CreateSelection();
    protected abstract PickerPresenterBase<TEntry, TIcon> CreatePicker();

    protected override PresenterBase CreatePresenter()
    {
        // Selection is set and added first, so CreatePicker can already use it.
        AddModels(Selection = CreateSelection());
        return _presenterMain = CreatePicker();
    }

    public override async Task<IDialogResult> DialogMain(CancellationToken cancellationToken)
    {
        // The notice about an empty filter result comes before the wait for a pick.
        await _presenterMain.TellOfMismatch();
        return await base.DialogMain(cancellationToken);
    }
}
