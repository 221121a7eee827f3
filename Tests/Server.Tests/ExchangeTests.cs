/*
 * Checks the exchange counters: price, stock, what a bought card does, and what a new month
 * resets. `Offer` picks goods from the master data the device loaded at its last `StartUp`, and
 * `Of` turns them into a request. Moving the clock therefore needs a new `StartUp` before the
 * device sees other counters.
 */
using Api.App.Classes.Exchange;
using Api.App.Classes.User;
using Pelso.Rules;

namespace Pelso.Server.Tests;

public sealed class ExchangeTests : IDisposable
{
    const long CoinCounter = 3, PointCounter = 2;

    readonly Device _device = new(FirstPlayer.Experienced);

    public void Dispose() => _device.Dispose();

    /// <summary>
    /// Takes the first offer of the counter with a content of this type, and throws if there is
    /// none.
    /// </summary>
    MExchangeReward Offer(long counter, CCommonRewardType type) => _device.Master.MExchangeReward!.First(offer => offer.ExchangeId == counter
        && _device.Master.MExchangeRewardContent!.Exists(content => content.ExchangeRewardId == offer.ExchangeRewardId
            && content.CommonRewardType == (int)type));

    static ExchangeRequest Of(MExchangeReward offer, int count) => new() { ExchangeRewardId = offer.ExchangeRewardId, Count = count };

    [Fact]
    public void An_exchange_takes_the_price_and_keeps_to_the_stock()
    {
        var (offer, coins) = (Offer(CoinCounter, CCommonRewardType.Item), _device.Status.Coin);
        Assert.Equal(15, _device.Call(ExchangeApi.Exchange, Of(offer, 3)).RewardList!.ItemEventInfo![0].Num);
        Assert.Equal(coins - 3 * offer.ExchangeConsumeNum, _device.Status.Coin);
        // Three are already bought, so limit - 2 more would make limit + 1, one above the stock.
        Assert.Equal((433, 11), _device.Refused(ExchangeApi.Exchange, Of(offer, offer.ExchangeLimitCount - 2)));
        Assert.Equal((400, 1), _device.Refused(ExchangeApi.Exchange, Of(offer, 0)));
        Assert.Equal((400, 1), _device.Refused(ExchangeApi.Exchange, Of(offer, int.MinValue)));
        // The player lacks the points here; the next test gives 200 and the same purchase goes
        // through.
        Assert.Equal((441, 1), _device.Refused(ExchangeApi.Exchange, Of(Offer(PointCounter, CCommonRewardType.Card), 1)));
    }

    [Fact]
    public void A_further_copy_breaks_the_limit_at_once()
    {
        _device.Arrange(static visit => visit.Give(CAllItemGetRouteType.GashaPt, new Reward(CCommonRewardType.GashaPt, 11, 200)));
        _device.Call(ExchangeApi.Exchange, Of(Offer(PointCounter, CCommonRewardType.Card), 1));
        // The bought copy raises the card's Evolution to 2 and leaves no row waiting in UTmpCard.
        Assert.Equal((2, 0), _device.Look(static visit => (visit.Rows<UCard>().Need(1).Evolution, visit.Rows<UTmpCard>().Count)));
    }

    [Fact]
    public void Goods_come_back_with_the_month_but_not_what_is_owned_once_and_an_ended_counter_is_gone()
    {
        MExchangeReward[] offers = [Offer(CoinCounter,
            CCommonRewardType.Item), Offer(CoinCounter, CCommonRewardType.BGM), Offer(PointCounter, CCommonRewardType.Item)];
        foreach (var offer in offers) _device.Call(ExchangeApi.Exchange, Of(offer, 1));
        _device.Now = _device.Now.AddDays(7 * (GameCalendar.TurnsOfCycle + 2));
        _device.StartUp();
        _device.Call(UserApi.Login);
        // Two rows remain of three purchases: the goods are back at 0, the BGM stays at 1, and the
        // ended counter's row is gone.
        Assert.Equal([0, 1], _device.Rows<UExchangeReward>().Select(static row => row.ExchangeCount));
        Assert.DoesNotContain(_device.Master.MExchange!, static counter => counter.ExchangeId == PointCounter);
        // The offer was picked before `StartUp` replaced the master data, so the ended counter can
        // still be asked for it.
        Assert.Equal((400, 2), _device.Refused(ExchangeApi.Exchange, Of(offers[2], 1)));
    }
}
