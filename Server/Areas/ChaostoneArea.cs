/*
 * Serves the marks a player sets on stones (favorite, lock, rental) and the sale of stones. The
 * marks are written straight to the stone's row, and Sell later reads them, since a stone with one
 * of them cannot be sold. A sale also takes away the stones it accepts and hands over items and
 * coins in their place.
 */
using Api.App.Classes.Chaostone;

namespace Pelso.Server.Areas;

/// <summary>The marks on a player's stones, and their sale.</summary>
sealed class ChaostoneArea : IArea
{
    public void Add(Routes routes) => routes
        .Add(ChaostoneApi.Sell, Sell)
        .Add(ChaostoneApi.ChangeFavorite, static (visit, request) =>
        {
            visit.Rows<UChaostone>().Need(request.ChaostoneNo).IsFavorite = request.IsFavorite;
            return new();
        })
        .Add(ChaostoneApi.ChangeLock, static (visit, request) =>
        {
            visit.Rows<UChaostone>().Need(request.ChaostoneNo).IsLock = request.IsLock;
            return new();
        })
        .Add(ChaostoneApi.ChangeRental, static (visit, request) =>
        {
            var lent = visit.Rows<UChaostone>().Need(request.ChaostoneNo);
            // One pass marks the chosen stone and unmarks the others, so a single stone is lent at
            // a time.
            foreach (var stone in visit.Rows<UChaostone>()) stone.IsRental = stone == lent;
            visit.IsAnswerDropped = true;
            return new();
        });

    static SellResponse Sell(Visit visit, SellRequest request)
    {
        var (stones, named) = (visit.Rows<UChaostone>(), Refusal.Listed(request.SaleChaostoneNoList));
        if (named.Count is < 1 or > ChaostoneSale.MostStones) throw Refusal.Unreadable($"a sale of {named.Count} stones");
        // Stones that a current run or a saved deck refers to. Selling one would leave a number
        // there with no stone behind it.
        HashSet<long> inUse =
        [
            .. visit.Rows<UResearch>().Select(static run => run.ChaostoneNo),
            .. visit.Rows<UResearchDeck>().Select(static deck => deck.ChaostoneNo),
            .. visit.Rows<UBattleDeck>().SelectMany(static deck => new[] { deck.ChaostoneNo1, deck.ChaostoneNo2, deck.ChaostoneNo3, deck.ChaostoneNo4 }),
        ];
        List<MChaostoneSell> prices = [];
        // The lookups run lazily, each after the previous stone was removed, so a number listed
        // twice is sought again when its row is already gone.
        foreach (var stone in named.Select(entry => stones.Need(entry.ChaostoneNo)))
        {
            // The count shrinks with each removal, so the last stone always stays: of three
            // stones, a sale of all three is refused at the third.
            if (stone.IsLock || stone.IsFavorite || stone.IsRental || inUse.Contains(stone.ChaostoneNo) || stones.Count == 1)
                throw Refusal.NotNow($"the stone {stone.ChaostoneNo} is not for sale");
            prices.Add(visit.Masters<MChaostoneSell>().First(row => row.ChaostoneRank == stone.ChaostoneRank && row.Attribute == stone.Attribute));
            stones.Remove(stone);
        }
        visit.Report(Deed.ChaostoneSell, named.Count);
        // Items are summed by kind, and coins are CoinNum times ItemNum. Rows of the same item
        // with ItemNum 2 and 3 and CoinNum 100 and 50 give five items and 350 coins.
        var rewards = visit.Give(CAllItemGetRouteType.ChaostoneSell,
        [
            .. prices.GroupBy(static price => price.ItemId, static (item, same) => Reward.Item(item, same.Sum(static price => price.ItemNum))),
            Reward.Coins(prices.Sum(static price => (long)price.CoinNum * price.ItemNum)),
        ]);
        return new() { UChaostone = [.. stones], RewardList = rewards };
    }
}
