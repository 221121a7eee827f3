/*
 * Connects the shared deck control to the dialog for renaming a deck.
 */
using Pelso.CommonComponent.BattleDeck;
using Pelso.Scene.Dialog.DeckNameChange;

namespace Pelso.Scene.Torix.TorixBattleDeck;

public sealed class TorixBattleDeckModelControl() : BattleDeckModelControlBase(new())
{
    public override void Initialize(BattleDeckResourceHandler resourceHandler)
    {
        // Assigned before the base initializes, so the callback is already there during its
        // set-up.
        BattleDeckControl.FuncTaskDeckNameChangeDialog = TaskDeckNameChangeDialog;
        base.Initialize(resourceHandler);
    }

    async Task TaskDeckNameChangeDialog()
    {
        // A null answer leaves the name as it is.
        if (await DeckNameChangeDialog.Open(new(Deck), Token) is { } renamed) BattleDeckControl.SetActiveDataDeckName(renamed.DeckName);
    }
}
