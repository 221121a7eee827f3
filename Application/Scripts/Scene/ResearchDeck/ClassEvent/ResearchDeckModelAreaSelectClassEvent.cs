/*
 * Adds the event's id to the arguments of the deck confirmation dialog, and otherwise behaves as
 * its base.
 */
using Pelso.Scene.Dialog.ResearchDeckCheck;

namespace Pelso.Scene.ResearchDeck.ClassEvent;

public sealed class ResearchDeckModelAreaSelectClassEvent(ClassEventModel classEvent) : ResearchDeckModelAreaSelect
{
    protected override void AddConfirmDialogArgs(ResearchDeckCheckDialogConfirm.DialogArgsConfirm args) => args.ClassEventId = classEvent.EventId;
}
