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

    public CardModel CardModel { get; set; } = null!;
    public IEventModel? EventModel { get; set; }

    public int GetEventPtSpecialEffectValue(int cardEvolution) => ByEvolution(
        cardEvolution, mEventSpecialEffect.Evolution0EventPtSpecialEffectValue, mEventSpecialEffect.Evolution1EventPtSpecialEffectValue,
        mEventSpecialEffect.Evolution2EventPtSpecialEffectValue, mEventSpecialEffect.Evolution3EventPtSpecialEffectValue,
        mEventSpecialEffect.Evolution4EventPtSpecialEffectValue);

    public int GetStickerSpecialEffectValue(int cardEvolution) => ByEvolution(
        cardEvolution, mEventSpecialEffect.Evolution0StickerSpecialEffectValue, mEventSpecialEffect.Evolution1StickerSpecialEffectValue,
        mEventSpecialEffect.Evolution2StickerSpecialEffectValue, mEventSpecialEffect.Evolution3StickerSpecialEffectValue,
        mEventSpecialEffect.Evolution4StickerSpecialEffectValue);

    public int GetBossTicketSpecialEffectValue(int cardEvolution) => ByEvolution(
        cardEvolution, mEventSpecialEffect.Evolution0BossTicketSpecialEffectValue, mEventSpecialEffect.Evolution1BossTicketSpecialEffectValue,
        mEventSpecialEffect.Evolution2BossTicketSpecialEffectValue, mEventSpecialEffect.Evolution3BossTicketSpecialEffectValue,
        mEventSpecialEffect.Evolution4BossTicketSpecialEffectValue);

    static int ByEvolution(int evolution, params ReadOnlySpan<int> values) =>
        evolution >= 0 && evolution < values.Length ? values[evolution]
            : throw new NotImplementedException($"No event bonus for {evolution} limit breaks.");
}

public sealed class EventSpecialEffectCardModelCollection
    : DomainModelCollectionBase<EventSpecialEffectCardModel, EventSpecialEffectCardModelCollection>
{
    public EventSpecialEffectCardModelCollection FilterByCardId(long cardId) => FindAll(m => m.CardId == cardId);
    public EventSpecialEffectCardModelCollection FilterByEventId(long eventId) => FindAll(m => m.EventId == eventId);

    public EventSpecialEffectCardModelCollection FilterByEventSpecialEffectCategory(CEventSpecialEffectCategory eventSpecialEffectCategory) =>
        FindAll(m => m.EventSpecialEffectCategory == eventSpecialEffectCategory);
}

public static class EventSpecialEffectCardModelCollectionUtil
{
    public static EventSpecialEffectCardModelCollection ToCollection(this IEnumerable<EventSpecialEffectCardModel> models) => [.. models];
}
