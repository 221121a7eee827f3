using Api.App.Classes.PartsResponse;
using Pelso.Definitions;

namespace Pelso.Rules;

/// <summary>What a card, or the deck of a run, adds in an event: a percent of the points, and counts of stickers and tickets.</summary>
public readonly record struct EventWorth(int Points, int Stickers, int Tickets)
{
    public static EventWorth Most => new(
        CEventSpecialEffect.MaxEventPtSpecialEffect, CEventSpecialEffect.MaxEventStickerSpecialEffect, CEventSpecialEffect.MaxBossTicketSpecialEffect);

    /// <summary>A borrowed card gives points alone, and those of no limit break.</summary>
    public static EventWorth Of(MEventSpecialEffect set, int evolution, bool isRental) => isRental
        ? new(EventCardBonus.Points(set, 0), 0, 0)
        : new(EventCardBonus.Points(set, evolution), EventCardBonus.Stickers(set, evolution), EventCardBonus.Tickets(set, evolution));

    /// <summary>Each of the three stops at its cap.</summary>
    public EventWorth Plus(EventWorth card) => new(
        Math.Min(Points + card.Points, Most.Points), Math.Min(Stickers + card.Stickers, Most.Stickers), Math.Min(Tickets + card.Tickets, Most.Tickets));
}
