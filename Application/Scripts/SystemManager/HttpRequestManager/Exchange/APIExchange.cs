/*
 * Trades for a reward the given number of times and returns what was received.
 */
using Api.App.Classes.Exchange;

namespace Pelso.SystemManager.HttpRequest.Gasha;

public static class APIExchange
{
    public sealed record Result(List<ICommonItemRewardInfo> RewardList);

    public static async Task<Result> Request(long exchangeRewardId, int exchangeCount, CancellationToken cancellationToken)
    {
        var response = await ExchangeApi.Exchange.Call(new() { ExchangeRewardId = exchangeRewardId, Count = exchangeCount }, cancellationToken);
        // The answer is expected to carry a reward list; without one this line throws.
        return new(ICommonItemRewardInfoUtil.ConvertToICommonItemRewardInfo(response.RewardList!.ItemEventInfo!));
    }
}
