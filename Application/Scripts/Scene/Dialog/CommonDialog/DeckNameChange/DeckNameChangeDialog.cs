using Pelso.CommonComponent.BattleDeck;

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
    protected override BotButton[] Buttons => [BotButton.Gray("キャンセル"), BotButton.Pink("変更")];

    DeckNameChangeDialogView View => Roles.View<DeckNameChangeDialogView>();

    public override Task BeforeDialogIn(IDialogArgs? dialogArgs, IDialogFrame dialogFrame, CancellationToken cancellationToken)
    {
        View.InputText = Args.BattleDeckData.DeckName;
        return base.BeforeDialogIn(dialogArgs, dialogFrame, cancellationToken);
    }

    protected override IDialogResult Answer(int button) => button == 0 ? base.Answer(button) : new DeckNameChangeDialog.DialogResult(View.InputText);
}

public sealed class DeckNameChangeDialogView : ViewBase
{
    [Field] OskorInputField _inputField = null!;

    public string InputText { get => _inputField.Value; set => _inputField.Value = value; }
}
