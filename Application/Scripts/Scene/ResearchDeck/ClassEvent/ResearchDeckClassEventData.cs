using Pelso.CommonComponent.ResearchDeckEdit;
using ValueType = Pelso.Scene.ResearchDeck.ClassEvent.ResearchDeckClassEventDefines.ValueType;

namespace Pelso.Scene.ResearchDeck.ClassEvent;

public static class ResearchDeckClassEventDefines
{
    public enum ValueType { None, SpecialEffect, Sticker, Ticket }
}

/// <summary>What the cards of a deck add in an event: points, stickers and tickets, each up to its cap.</summary>
public sealed class ResearchDeckClassEventData(long eventId)
{
    readonly ValueData[] _valueDatas =
    [
        new(ValueType.SpecialEffect, CEventSpecialEffect.MaxEventPtSpecialEffect), new(ValueType.Sticker, CEventSpecialEffect.MaxEventStickerSpecialEffect),
        new(ValueType.Ticket, CEventSpecialEffect.MaxBossTicketSpecialEffect),
    ];

    public IReadOnlyList<ValueData> GetValueData() => _valueDatas;
    public ValueData? GetValueData(ValueType valueType) => Array.Find(_valueDatas, value => value.ValueType == valueType);
    public void Reset() => Array.ForEach(_valueDatas, static value => value.Reset());

    /// <summary>Adds to what is there.</summary>
    public void Set(IEnumerable<ResearchDeckEditCardModel> cards)
    {
        foreach (var place in cards)
            if (place.CardModel is { } card)
                Set(place.IsRental, card.GetEventPtSpecialEffectValue, card.GetStickerSpecialEffectValue, card.GetBossTicketSpecialEffectValue);
    }

    public void Set(bool isRental, Func<long, bool, int> points, Func<long, bool, int> stickers, Func<long, bool, int> tickets)
    {
        foreach (var (value, worth) in _valueDatas.Zip([points, stickers, tickets])) value.Set(worth(eventId, isRental));
    }

    public sealed class ValueData(ValueType valueType, int valueMax)
    {
        public ValueType ValueType => valueType;
        public int EffectValue { get; private set; }
        public bool IsMax => EffectValue == valueMax;

        public void Set(int value) => EffectValue = Math.Min(EffectValue + value, valueMax);
        public void Reset() => EffectValue = 0;
    }
}
