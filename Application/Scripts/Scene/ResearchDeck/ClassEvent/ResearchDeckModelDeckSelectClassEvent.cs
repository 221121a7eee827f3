/*
 * Puts itself between the base model and the caller's deck handler. SetActionDeckEditData keeps
 * the caller's action and gives the base DeckEditData instead, which runs that action first, then
 * recounts the event totals and hands them to ActionSetClassEventData.
 */
using Pelso.CommonComponent.ResearchDeckEdit;
using Pelso.Scene.Dialog.ClassEventSpecialEffect;
using Pelso.Scene.Dialog.ListCard01;
using Pelso.Scene.Dialog.RentalSupportSelect;

namespace Pelso.Scene.ResearchDeck.ClassEvent;

/// <summary>Works out what the deck on show is worth in the event, and tells the pickers of the event.</summary>
public sealed class ResearchDeckModelDeckSelectClassEvent(ClassEventModel classEvent) : ResearchDeckModelDeckSelect
{
    readonly ResearchDeckClassEventData _classEventData = new(classEvent.EventId);
    Action<ResearchDeckEditData, List<Sprite?>> _action = null!;

    public long ClassEventId => classEvent.EventId;
    /// <summary>
    /// Has to be set before the base first reports a deck, because DeckEditData calls it without a
    /// null check.
    /// </summary>
    public Action<ResearchDeckClassEventData> ActionSetClassEventData { get; set; } = null!;

    public override void SetActionDeckEditData(Action<ResearchDeckEditData, List<Sprite?>> action)
    {
        // Stored before the base call, so DeckEditData finds it even if the base reports a deck at
        // once.
        _action = action;
        base.SetActionDeckEditData(DeckEditData);
    }

    public Task ButtonAcion() => ClassEventSpecialEffectDialog.Open(new(classEvent, DeckEditControl.CurrentDeckEditData), CancellationToken);

    protected override void AddCardListDialogArg(ListCard01Dialog.DialogArgs args) => args.ClassEventId = ClassEventId;
    protected override void AddCardListFollowDialogArg(RentalSupportSelectDialog.DialogArgs args) => args.ClassEventId = ClassEventId;

    void DeckEditData(ResearchDeckEditData deckEditData, List<Sprite?> sprites)
    {
        _action(deckEditData, sprites);
        // One data object serves every deck, so without this the previous deck's totals would be
        // added in. Receivers get that same object, whose values change with the next deck.
        _classEventData.Reset();
        _classEventData.Set(deckEditData.GetDeckEditCardModels());
        ActionSetClassEventData(_classEventData);
    }
}
