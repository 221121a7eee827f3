/*
 * Tells for each drawn card whether it is new and picked up, as the result and the door's omen
 * read it.
 */
using Pelso.SystemManager.HttpRequest.Gasha;

namespace Pelso.Scene.Gasha.GashaIngame;

/// <summary>One drawn card.</summary>
public sealed record GashaRollData(CardModel CardModel, bool IsNew, bool PickUp)
{
    public bool IsSSR => CardModel.Rarity == CCardRarity.SSR;
    public bool IsPickUpSSR => IsSSR && PickUp;

    /// <summary>Of several copies only the first is new.</summary>
    public static List<GashaRollData> Of(GashaModel gasha, IEnumerable<APIGasha.ResultCardInfo> cards)
    {
        HashSet<long> seen = [];
        // HashSet.Add is false for a repeated id, so ids 7, 7, both flagged new, give true, then
        // false.
        return [.. cards.Select(card => new GashaRollData(
            card.CardModel, seen.Add(card.CardModel.CardId) && card.IsNew, gasha.PickupCardIdList.Contains(card.CardModel.CardId)))];
    }
}
