/*
 * Trades a player's currency for the goods of an exchange counter and keeps count of how often
 * each offer was taken. Exchange checks the term and the stock, takes the price, gives the goods
 * and reports the deed. The counts live in the player's UExchangeReward rows, which two events
 * tend: a new month sets some of them to zero, and a new turn removes those whose offer is gone or
 * has another end date.
 */
using Api.App.Classes.Exchange;
using Pelso.ServerData;

namespace Pelso.Server.Areas;

sealed class ExchangeArea : IArea
{
    /// <summary>
    /// NoLimit is the stock value of an offer that can be taken without end.
    /// </summary>
    const int MostAtOnce = 999, NoLimit = -1;

    public void Add(Routes routes)
    {
        routes.NewTurn += ForgetClosed;
        routes.NewMonth += Restock;
        routes.Add(ExchangeApi.Exchange, Exchange);
    }

    static ExchangeResponse Exchange(Visit visit, ExchangeRequest request)
    {
        var offer = visit.Master<MExchangeReward>(request.ExchangeRewardId);
        var counter = visit.Master<MExchange>(offer.ExchangeId);
        if (request.Count is < 1 or > MostAtOnce) throw Refusal.Unreadable($"an exchange {request.Count} times");
        // The counter and the offer each have an end, and the earlier one decides.
        if (!visit.IsWithin(counter.StartDate, counter.EndDate) || visit.Now > offer.EndDate) throw Refusal.NotNow("the counter is closed");
        var taken = visit.Rows<UExchangeReward>().FindOrAdd(new() { ExchangeRewardId = offer.ExchangeRewardId });
        // Raised first, so that the limit is held against the total including this request: with 8
        // taken of 10, asking for 3 makes 11 and is refused.
        taken.ExchangeCount += request.Count;
        if (offer.ExchangeLimitCount != NoLimit && taken.ExchangeCount > offer.ExchangeLimitCount) throw Refusal.NotNow("more than is in stock");

        // Currency gives a single unit, which is scaled twice: a price of 30 taken 4 times costs
        // 120. The goods below are multiplied by the same count.
        visit.Pay(Currency(counter).Times(offer.ExchangeConsumeNum).Times(request.Count));
        var goods = visit.Give(new(CAllItemGetRouteType.Exchange, counter.StringId),
            visit.Masters<MExchangeRewardContent>().Where(content => content.ExchangeRewardId == offer.ExchangeRewardId)
                .Select(content => new Reward(content.CommonRewardType, content.OptionId, content.Num).Times(request.Count)));
        // The exchange asks for no synthesis.
        CardCopies.Synthesise(visit);
        visit.Report(Deed.Exchange, request.Count, counter.ExchangeId);
        return new() { RewardList = goods };
    }

    /// <summary>
    /// One unit of what the counter takes. Only stickers and gacha points need the option id to
    /// tell which kind is meant. A type without a case here throws, so a new currency must be added
    /// before a counter can use it.
    /// </summary>
    static Reward Currency(MExchange counter) => (CExchangeConsumeType)counter.ExchangeConsumeType switch
    {
        CExchangeConsumeType.ExchangeSticker => new(CCommonRewardType.Sticker, counter.ExchangeConsumeOptionId, 1),
        CExchangeConsumeType.GashaPt => new(CCommonRewardType.GashaPt, counter.ExchangeConsumeOptionId, 1),
        CExchangeConsumeType.Coin => Reward.Coins(1),
        CExchangeConsumeType.Diamond => Reward.Diamonds(1),
        CExchangeConsumeType.DiamondPaid => Reward.PaidDiamonds(1),
        var type => throw Unlisted.Value(type, nameof(counter)),
    };

    /// <summary>A counter with a term keeps its counts until that ends.</summary>
    static void Restock(Visit visit)
    {
        // One content of a restocked type is enough to put the whole offer in the set.
        var restocked = visit.Masters<MExchangeRewardContent>().Where(static content => PurchaseLimit.IsRestocked((CCommonRewardType)content.CommonRewardType))
            .Select(static content => content.ExchangeRewardId).ToHashSet();
        foreach (var taken in visit.Rows<UExchangeReward>().Where(taken => restocked.Contains(taken.ExchangeRewardId)))
            if (visit.Master<MExchangeReward>(taken.ExchangeRewardId).EndDate == GameCalendar.Never) taken.ExchangeCount = 0;
    }

    /// <summary>
    /// The old end date comes from the world before the turn. An offer that was not in it has none,
    /// so the dates differ and the count is dropped.
    /// </summary>
    static void ForgetClosed(Visit visit, GameWorld before) => visit.Rows<UExchangeReward>().RemoveForNewTurn(taken =>
        visit.FindMaster<MExchangeReward>(taken.ExchangeRewardId) is not { } offer
        || offer.EndDate != before.Basic.MExchangeReward!.Find(old => old.ExchangeRewardId == taken.ExchangeRewardId)?.EndDate);
}
