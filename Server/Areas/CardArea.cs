using Api.App.Classes.Card;
using Api.App.Classes.PartsResponse;
using Pelso.Definitions;
using Pelso.Server.Frame;
using Pelso.Server.Players;

namespace Pelso.Server.Areas;

static class CardArea
{
    public static void Add(Endpoints endpoints) => endpoints.Add("/api/card/synthesis", Synthesis);

    /// <summary>Every waiting copy raises its card's limit, or becomes an item when that is as high as it goes.</summary>
    static SynthesisResponse Synthesis(Visit visit)
    {
        var (cards, waiting) = (visit.Player.Rows.Of<UCard>(), visit.Player.Rows.Of<UTmpCard>());
        var items = new List<ItemEventInfo>();
        foreach (var copy in waiting.ToArray())
        {
            waiting.Remove(copy);
            var card = cards.Find(copy.CardId) ?? throw Refusal.Unknown($"card as {copy.CardId}");
            if (card.Evolution < CCardEvolution.CardEvolutionMax)
            {
                card.Evolution++;
                cards.Put(card);
                continue;
            }
            var rarity = visit.World.Basic.MCard!.First(row => row.CardId == copy.CardId).CardRarity;
            var item = visit.World.Low.MCardConversion!.First(row => row.CardRarity == rarity).ItemId;
            Rewards.Grant(visit, (int)CCommonRewardType.Item, item, 1);
            items.Add(new() { CommonRewardType = (int)CCommonRewardType.Item, OptionId = item, Num = 1 });
        }
        return new() { ConversionItemList = new() { ItemEventInfo = items }, UpdateInfo = visit.Changes };
    }
}
