/*
 * Ties the steps before a run to one event: each subclass holds the event's model and puts its
 * EventId into the arguments that its base step is about to open a dialog with. The deck step does
 * more, as it also drives the event's value panel. Its Connect takes the panel from the view, and
 * its wrapper around the deck callback refills it each time a deck is reported.
 */
using Pelso.CommonComponent.ResearchDeckEdit;
using Pelso.Scene.Dialog.ClassEventSpecialEffect;
using Pelso.Scene.Dialog.ListCard01;
using Pelso.Scene.Dialog.RentalSupportSelect;
using Pelso.Scene.Dialog.ResearchDeckCheck;

namespace Pelso.Scene.ResearchDeck.ClassEvent;

public sealed class ResearchDeckModelCharaSelectClassEvent(ClassEventModel classEvent) : ResearchDeckModelCharaSelect
{
    protected override void AddCardListDialogArg(ListCard01Dialog.DialogArgs args) => args.ClassEventId = classEvent.EventId;
}

/// <summary>Shows what the deck is worth in the event, and marks the cards that count.</summary>
public sealed class ResearchDeckModelDeckSelectClassEvent(ClassEventModel classEvent) : ResearchDeckModelDeckSelect
{
    ResearchDeckClassEventValues _values = null!;

    /// <summary>
    /// The panel is taken before base.Connect, because that call installs the deck callback which
    /// writes to it.
    /// </summary>
    public override void Connect(ResearchDeck02View view)
    {
        (view.EditView.ClassEventId, _values) = (classEvent.EventId, view.ClassEventValues);
        _values.Object.SetActive(true);
        _values.GetComponent<OskorButton>()!.OnClickAsObservable()
            .Bind(() => ClassEventSpecialEffectDialog.Open(new(classEvent, DeckEditControl.CurrentDeckEditData), CancellationToken), CancellationToken);
        base.Connect(view);
    }

    /// <summary>
    /// Called from the base's Connect with the view's own action, which still runs first; the
    /// event's totals are then made anew from the deck's cards, so nothing carries over from the
    /// deck before.
    /// </summary>
    public override void SetActionDeckEditData(Action<ResearchDeckEditData, List<Sprite?>> action) => base.SetActionDeckEditData((deck, sprites) =>
    {
        action(deck, sprites);
        var totals = new ResearchDeckClassEventData(classEvent.EventId);
        totals.Set(deck.GetDeckEditCardModels());
        _values.SetEffectValueData(totals);
    });

    protected override void AddCardListDialogArg(ListCard01Dialog.DialogArgs args) => args.ClassEventId = classEvent.EventId;
    protected override void AddCardListFollowDialogArg(RentalSupportSelectDialog.DialogArgs args) => args.ClassEventId = classEvent.EventId;
}

public sealed class ResearchDeckModelAreaSelectClassEvent(ClassEventModel classEvent) : ResearchDeckModelAreaSelect
{
    protected override void AddConfirmDialogArgs(ResearchDeckCheckDialogConfirm.DialogArgsConfirm args) => args.ClassEventId = classEvent.EventId;
}
