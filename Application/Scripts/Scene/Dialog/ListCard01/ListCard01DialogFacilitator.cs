/*
 * Picks the list model that fits the dialog type and shares it with the presenter, which enables
 * or disables the decision button through a callback. When the dialog ends, the selected card is
 * read from the model and the sort and filter settings are saved.
 */
using static Pelso.Scene.Dialog.ListCard01.ListCard01DialogDefines;

namespace Pelso.Scene.Dialog.ListCard01;

public sealed class ListCard01DialogFacilitator : DialogFacilitatorBase<ListCard01Dialog.DialogArgs>
{
    ListCard01DialogModelControlBase _model = null!;
    ListCard01DialogPresenter _presenter = null!;

    protected override BotButton[] Buttons => [BotButton.Close, BotButton.Decision];
    /// <summary>
    /// Button 0 is Close and gives no card, even if one is selected.
    /// </summary>
    protected override IDialogResult Answer(int button) => new ListCard01Dialog.DialogResult(button == 0 ? null : _model.GetSelectedCardModel());

    protected override PresenterBase CreatePresenter()
    {
        // All has no arm of its own; it takes the last one, as any unknown value would.
        AddModels(_model = Args.DialogType switch
        {
            DialogType.CharacterExtract => new ListCard01DialogModelControlTypeCharacterExtract(Args),
            DialogType.WithoutCard => new ListCard01DialogModelControlTypeWithoutCard(Args),
            DialogType.Tutorial => new ListCard01DialogModelControlTypeTutorial(Args),
            _ => new ListCard01DialogModelControlTypeAll(Args),
        });
        return _presenter = new(Roles, _model, isEnabled => CurrentFrame.BotButtonSet!.BotButton2!.SetEnable(isEnabled));
    }

    public override async Task<IDialogResult> DialogMain(CancellationToken cancellationToken)
    {
        // The tutorial keeps this answer without a card, since it runs its guide instead of
        // waiting for a button.
        var answer = Answer(0);
        if (_model is ListCard01DialogModelControlTypeTutorial guided) await _presenter.TaskTutorial(guided, cancellationToken);
        else answer = await base.DialogMain(cancellationToken);
        // Runs after either way, also when the dialog was closed without a choice, but not when
        // the wait throws on cancellation.
        _model.SortFilterSave();
        return answer;
    }
}
