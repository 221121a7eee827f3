/*
 * Sums the event bonuses of a deck's cards and reports each total together with whether it has
 * reached its cap. Both Set overloads add to _worth through EventWorth.Plus, and GetValueData
 * turns it into one entry per kind. Totals carry over between calls, so Reset has to come before
 * another deck is counted.
 */
using Pelso.CommonComponent.ResearchDeckEdit;
using Pelso.Rules;
using ValueType = Pelso.Scene.ResearchDeck.ClassEvent.ResearchDeckClassEventDefines.ValueType;

namespace Pelso.Scene.ResearchDeck.ClassEvent;

public static class ResearchDeckClassEventDefines
{
    public enum ValueType { None, SpecialEffect, Sticker, Ticket }
}

/// <summary>What the cards of a deck add in an event: points, stickers and tickets, each up to its cap.</summary>
public sealed class ResearchDeckClassEventData(long eventId)
{
    EventWorth _worth;

    /// <summary>
    /// IsMax tests for equality with EventWorth.Most, so it relies on a total stopping exactly at
    /// its cap.
    /// </summary>
    public IReadOnlyList<ValueData> GetValueData() =>
    [
        new(ValueType.SpecialEffect, _worth.Points, _worth.Points == EventWorth.Most.Points),
        new(ValueType.Sticker, _worth.Stickers, _worth.Stickers == EventWorth.Most.Stickers),
        new(ValueType.Ticket, _worth.Tickets, _worth.Tickets == EventWorth.Most.Tickets),
    ];

    /// <summary>
    /// Gives null for None, which has no entry in the list.
    /// </summary>
    public ValueData? GetValueData(ValueType valueType) => GetValueData().FirstOrDefault(value => value.ValueType == valueType);
    public void Reset() => _worth = default;

    /// <summary>Adds to what is there.</summary>
    public void Set(IEnumerable<ResearchDeckEditCardModel> cards)
    {
        // Places without a card add nothing.
        foreach (var place in cards)
            if (place.CardModel is { } card)
                Set(place.IsRental, card.GetEventPtSpecialEffectValue, card.GetStickerSpecialEffectValue, card.GetBossTicketSpecialEffectValue);
    }

    public void Set(bool isRental, Func<long, bool, int> points, Func<long, bool, int> stickers, Func<long, bool, int> tickets) =>
        _worth = _worth.Plus(new(points(eventId, isRental), stickers(eventId, isRental), tickets(eventId, isRental)));

    public sealed record ValueData(ValueType ValueType, int EffectValue, bool IsMax);
}
