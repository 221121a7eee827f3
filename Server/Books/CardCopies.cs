namespace Pelso.Server.Books;

/// <summary>The first copy of a card is the card; further ones wait for the synthesis.</summary>
public static class CardCopies
{
    /// <summary>Whether one more copy would become an item, once those that wait have raised the limit.</summary>
    public static bool WouldConvert(Visit visit, long cardId) => visit.Rows<UCard>().Find(cardId) is { } card
        && card.Evolution + visit.Rows<UTmpCard>().Count(copy => copy.CardId == cardId) >= CCardEvolution.CardEvolutionMax;

    /// <summary>Every waiting copy raises its card's limit, or becomes an item when that is as high as it goes.</summary>
    /// <returns>the items</returns>
    public static CommonRewardList Synthesise(Visit visit)
    {
        List<Reward> items = [];
        foreach (var card in visit.Rows<UTmpCard>().Select(copy => visit.Rows<UCard>().Need(copy.CardId)))
        {
            if (card.Evolution < CCardEvolution.CardEvolutionMax)
            {
                visit.Report(Deed.CardEvolution, subject: card.CardId, level: ++card.Evolution);
                continue;
            }
            var rarity = visit.Master<MCard>(card.CardId).CardRarity;
            items.Add(Reward.Item(visit.Masters<MCardConversion>().First(row => row.CardRarity == rarity).ItemId, CCardSynthesis.CardSynthesisItemNum));
        }
        visit.Rows<UTmpCard>().Clear();
        return visit.Give(new Source(CAllItemGetRouteType.PresentBox, Message: "重なったカードのかわりです。"), items);
    }

    internal static void Add(Visit visit, long cardId)
    {
        var (cards, waiting) = (visit.Rows<UCard>(), visit.Rows<UTmpCard>());
        visit.Report(Deed.CardGet, subject: visit.Master<MCard>(cardId).CharaId);
        Albums.Keep(visit, cardId);
        if (cards.Has(cardId)) waiting.Put(new UTmpCard { No = (int)waiting.NextKey, CardId = cardId });
        else cards.Put(new UCard { CardId = cardId, CardLv = 1, InsDate = visit.Now });
    }
}
