/*
 * Ties a card to a special effect of an event and works out what it adds at a given number of
 * limit breaks. One row names the card, and the other holds the event, the category and the
 * figures from which EventCardBonus gets points, stickers and tickets. The evolution is passed in
 * and not read from CardModel, so the same effect serves the player's card, a borrowed one or the
 * card recorded with a stone.
 */
using Pelso.Rules;

namespace Pelso.DomainModel;

/// <summary>What a card adds in an event, rising with its limit breaks.</summary>
public sealed class EventSpecialEffectCardModel(MEventSpecialEffectCard mEventSpecialEffectCard, MEventSpecialEffect mEventSpecialEffect)
    : DomainModelBase<EventSpecialEffectCardModel>
{
    public override long ID => EventSpecialEffectCardId;
    public long EventSpecialEffectCardId => mEventSpecialEffectCard.EventSpecialEffectCardId;
    public long CardId => mEventSpecialEffectCard.CardId;
    public long EventId => mEventSpecialEffect.EventId;
    public CEventSpecialEffectCategory EventSpecialEffectCategory =>
        mEventSpecialEffect.EventSpecialEffectCategory.As<CEventSpecialEffectCategory>();

    /// <summary>
    /// Linked after construction. The value methods do not read it, so they work before that.
    /// </summary>
    public CardModel CardModel { get; set; } = null!;
    public IEventModel? EventModel { get; set; }

    public int GetEventPtSpecialEffectValue(int cardEvolution) => EventCardBonus.Points(mEventSpecialEffect, cardEvolution);
    public int GetStickerSpecialEffectValue(int cardEvolution) => EventCardBonus.Stickers(mEventSpecialEffect, cardEvolution);
    public int GetBossTicketSpecialEffectValue(int cardEvolution) => EventCardBonus.Tickets(mEventSpecialEffect, cardEvolution);
}

public sealed class EventSpecialEffectCardModelCollection
    : DomainModelCollectionBase<EventSpecialEffectCardModel, EventSpecialEffectCardModelCollection>
{
    public EventSpecialEffectCardModelCollection FilterByCardId(long cardId) => FindAll(m => m.CardId == cardId);
    /// <summary>
    /// CardModel uses the result only when it holds exactly one effect, while ChaostoneModel adds
    /// up the points of them all.
    /// </summary>
    public EventSpecialEffectCardModelCollection FilterByEventId(long eventId) => FindAll(m => m.EventId == eventId);

    public EventSpecialEffectCardModelCollection FilterByEventSpecialEffectCategory(CEventSpecialEffectCategory eventSpecialEffectCategory) =>
        FindAll(m => m.EventSpecialEffectCategory == eventSpecialEffectCategory);
}

public static class EventSpecialEffectCardModelCollectionUtil
{
    public static EventSpecialEffectCardModelCollection ToCollection(this IEnumerable<EventSpecialEffectCardModel> models) => [.. models];
}
