/*
 * Picks a card's event bonus from the numbered columns of its row. Each public method hands the
 * five columns of one kind to At, which takes the one at the index of the limit breaks. EventWorth
 * puts the three kinds together and caps their sums.
 */
using Api.App.Classes.PartsResponse;

namespace Pelso.Rules;

/// <summary>What a card of an event's bonus set adds, by its limit breaks.</summary>
public static class EventCardBonus
{
    /// <summary>
    /// The columns must stay in the order 0 to 4, since their position is the number of limit
    /// breaks.
    /// </summary>
    public static int Points(MEventSpecialEffect set, int evolution) => At(evolution,
        set.Evolution0EventPtSpecialEffectValue, set.Evolution1EventPtSpecialEffectValue, set.Evolution2EventPtSpecialEffectValue,
        set.Evolution3EventPtSpecialEffectValue, set.Evolution4EventPtSpecialEffectValue);

    public static int Stickers(MEventSpecialEffect set, int evolution) => At(evolution,
        set.Evolution0StickerSpecialEffectValue, set.Evolution1StickerSpecialEffectValue, set.Evolution2StickerSpecialEffectValue,
        set.Evolution3StickerSpecialEffectValue, set.Evolution4StickerSpecialEffectValue);

    public static int Tickets(MEventSpecialEffect set, int evolution) => At(evolution,
        set.Evolution0BossTicketSpecialEffectValue, set.Evolution1BossTicketSpecialEffectValue, set.Evolution2BossTicketSpecialEffectValue,
        set.Evolution3BossTicketSpecialEffectValue, set.Evolution4BossTicketSpecialEffectValue);

    /// <summary>
    /// Accepts 0 to 4 with the five values given above; any other number throws instead of counting
    /// as no bonus.
    /// </summary>
    static int At(int evolution, params ReadOnlySpan<int> values) =>
        evolution >= 0 && evolution < values.Length ? values[evolution] : throw new NotImplementedException($"No event bonus for {evolution} limit breaks.");
}
