/*
 * Adds the event's id to the arguments of the card list dialog, and otherwise behaves as its base.
 */
using Pelso.Scene.Dialog.ListCard01;

namespace Pelso.Scene.ResearchDeck.ClassEvent;

public sealed class ResearchDeckModelCharaSelectClassEvent(ClassEventModel classEvent) : ResearchDeckModelCharaSelect
{
    protected override void AddCardListDialogArg(ListCard01Dialog.DialogArgs args) => args.ClassEventId = classEvent.EventId;
}
