/*
 * Sends the numbers of the chosen presents, downloads card resources and then builds the result
 * from the answer.
 */
using Api.App.Classes.PresentBoxContent;

namespace Pelso.SystemManager.HttpRequest.PresentBox;

/// <summary>Receives presents, and fetches the pictures of cards that are new.</summary>
public static class APIPresentBoxGet
{
    public sealed record Result(
        int UnreceivedCount, int DeletedCount, List<APIPresentBox.PresentBoxInfo> PresentBoxInfoList, List<ICommonItemRewardInfo> RewardList,
        bool IsNeedSynthesis);

    public static async Task<Result> Request(List<long> presentBoxContentNoList, CancellationToken cancellationToken)
    {
        var numbers = presentBoxContentNoList.ConvertAll(static no => new PresentBoxContent { PresentBoxContentNo = no });
        var response = await PresentBoxContentApi.Get.Call(new() { PresentBoxContentNoList = numbers }, cancellationToken);
        // Runs after the server has answered, so a failed or cancelled download reaches the caller
        // although the receiving call is already done. The loading sign is let go in either case.
        using (ResourceManager.HoldNowLoading()) await ResourceManager.DownloadCardResources(true, true, cancellationToken);
        // The last value is true with at least one temporary card; a null or empty list gives
        // false.
        return new(response.UnreceivedCount, response.DeletedCount,
            [.. response.UPresentBoxContent!.Select(static row => new APIPresentBox.PresentBoxInfo(row))],
            ICommonItemRewardInfoUtil.ConvertToICommonItemRewardInfo(response.RewardList!.ItemEventInfo!),
            response.UpdateInfo!.RewardUpdate!.UTmpCard is [_, ..]);
    }
}
