using Api.AppSystem.Classes;
using MemoryPack;

namespace Pelso.SystemManager.HttpRequest.Gasha;

/// <summary>What every draw does, whatever it is paid with.</summary>
public static class APIGasha
{
    public record ResultCardInfo(CardModel CardModel, bool IsNew);

    public sealed record Result(List<ResultCardInfo> ResultCardInfoList, bool IsNeedSynthesis)
    {
        /// <summary>The card of a single draw.</summary>
        public ResultCardInfo ResultCardInfo => ResultCardInfoList[0];
    }

    /// <summary>Notices stay paused, so that none gives the cards away before they are revealed.</summary>
    internal static async Task<Result> Draw<TRequest, TResponse>(
        ApiEndpoint<TRequest, TResponse> endpoint, TRequest request, Action report, CancellationToken token)
        where TRequest : class, IClassesRequest, IMemoryPackable<TRequest>
        where TResponse : AnClassesResponse, IMemoryPackable<TResponse>
    {
        token.ThrowIfCancellationRequested();
        NotificationManager.SetPause(true);
        var response = await endpoint.Send(request, token);
        // Which cards are new can be told only before the answer is stored.
        var result = new Result(CardsOf(AnswerRows.RewardsIn(response)!), LeavesCopies(AnswerRows.ChangesIn(response)));
        report();
        await ApiCall.Store(response, token);
        using (ResourceManager.HoldNowLoading()) await ResourceManager.DownloadCardResources(true, true, token);
        return result;
    }

    internal static List<ResultCardInfo> CardsOf(CommonRewardList cards) =>
        [.. from info in cards.ItemEventInfo let card = DomainModelManager.GetCardModel(info.OptionId)! select new ResultCardInfo(card, !card.HasCard)];

    internal static bool LeavesCopies(UpdateInfo? changes) => changes?.RewardUpdate?.UTmpCard is [_, ..];
}
