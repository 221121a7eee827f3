/*
 * Lets the player edit a deck's name and returns the text when the change is confirmed. The
 * presenter puts the present name into the field, and the facilitator watches the field to enable
 * the confirming button only for names that PlayerTexts accepts. The deck itself is not changed
 * here: whoever opened the dialog gets the new name and has to apply it.
 */
using Pelso.CommonComponent.BattleDeck;
using Pelso.Engine.Events;
using Pelso.Rules;

namespace Pelso.Scene.Dialog.DeckNameChange;

/// <summary>Asks for a deck's new name, which may be empty.</summary>
public sealed class DeckNameChangeDialog() : DialogBase<DeckNameChangeDialogFacilitator>(DialogSize.DialogM, DialogButtonType.Double,
    "Application/Resource/UI/Scene/TorixBattleDeck/Prefab/PrefabParts/Dialog/Dialog_DeckNameChange.prefab")
{
    public override string TitleText => StringCategory.UITorix.Text("DeckNameChange");

    /// <returns>none when it was cancelled</returns>
    public static async Task<DialogResult?> Open(DialogArgs args, CancellationToken token) =>
        await DialogManager.Open<DeckNameChangeDialog>(args, token) as DialogResult;

    public sealed record DialogArgs(BattleDeckData BattleDeckData) : IDialogArgs;
    public sealed record DialogResult(string DeckName) : IDialogResult;
}

public sealed class DeckNameChangeDialogFacilitator : DialogFacilitatorBase<DeckNameChangeDialog.DialogArgs>
{
    DeckNameChangeDialogPresenter _presenter = null!;

    /// <summary>
    /// The order matters to Answer, which takes index 0 as cancel, and to BeforeDialogIn, which
    /// enables the second button.
    /// </summary>
    protected override BotButton[] Buttons => [BotButton.Gray("キャンセル"), BotButton.Pink("変更")];

    protected override PresenterBase CreatePresenter() => _presenter = new(Roles, Args);
    protected override IDialogResult Answer(int button) => button == 0 ? base.Answer(button) : new DeckNameChangeDialog.DialogResult(_presenter.DeckName);

    /// <summary>The decks are sent when their screen is left, and a name that is refused then would take all that was edited with it.</summary>
    public override async Task BeforeDialogIn(IDialogArgs? dialogArgs, IDialogFrame dialogFrame, CancellationToken cancellationToken)
    {
        await base.BeforeDialogIn(dialogArgs, dialogFrame, cancellationToken);
        // Watches the result of the check, not the text. The button is set once on subscribing and
        // then only when the result flips: going from one accepted name to another sends nothing,
        // going to a refused one sends false.
        Observable.EveryValueChanged(_presenter, static presenter => PlayerTexts.IsDeckName(presenter.DeckName))
            .Subscribe(dialogFrame.BotButtonSet!.BotButton2!.SetEnable).RegisterTo(Roles.Token);
    }
}

public sealed class DeckNameChangeDialogPresenter(Roles roles, DeckNameChangeDialog.DialogArgs args) : PresenterBase(roles)
{
    readonly DeckNameChangeDialogView _view = roles.View<DeckNameChangeDialogView>();

    /// <summary>
    /// Read from the field each time, so the check and the answer see the same text.
    /// </summary>
    public string DeckName => _view.InputText;

    public override Task Start(CancellationToken cancellationToken)
    {
        _view.SetText(args.BattleDeckData.DeckName);
        return Task.CompletedTask;
    }
}

public sealed class DeckNameChangeDialogView : ViewBase
{
    [Field] OskorInputField _inputField = null!;
    [Field] OskorButton _button = null!;

    public string InputText => _inputField.Value;

    public void SetText(string text) => _inputField.Value = text;

    /// <summary>
    /// The button puts the focus on the input field, and does nothing when there is no current
    /// event system.
    /// </summary>
    protected override void OnCreated() => _button.Clicked += () => EventSystem.Current?.Select(_inputField.Object);
}
