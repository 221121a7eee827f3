using Pelso.SystemManager.HttpRequest.Gasha;

namespace Pelso.Scene.Gasha.GashaIngame;

public enum GashaRollType
{
    PaidRoll = 0, SingleRoll = 1, TenShotRoll = 2, TicketSingleRoll = 3, TicketTenShotRoll = 4, FreeSingleRoll = 5, FreeTenShotRoll = 6,
    EventSingleRoll = 7, EventTenShotRoll = 8, EventTicketSingleRoll = 9, EventTicketTenShotRoll = 10,
}

/// <summary>One drawn card.</summary>
public sealed record GashaRollData(CardModel CardModel, bool IsNew, bool PickUp)
{
    public bool IsSSR => CardModel.Rarity == CCardRarity.SSR;
    public bool IsPickUpSSR => IsSSR && PickUp;

    /// <summary>Of several copies only the first is new.</summary>
    public static List<GashaRollData> Of(GashaModel gasha, IEnumerable<APIGasha.ResultCardInfo> cards)
    {
        HashSet<long> seen = [];
        return [.. cards.Select(card => new GashaRollData(
            card.CardModel, seen.Add(card.CardModel.CardId) && card.IsNew, gasha.PickupCardIdList.Contains(card.CardModel.CardId)))];
    }
}
