/*
 * Fetches the log of the present box and wraps each row in a PresentBoxHistoryInfo, keeping the
 * order of the answer.
 */
using Api.App.Classes.PresentBoxContent;

namespace Pelso.SystemManager.HttpRequest.PresentBox;

public static class APIPresentBoxHistory
{
    public sealed record Result(List<APIPresentBox.PresentBoxHistoryInfo> PresentBoxHistoryInfoList);

    public static async Task<Result> Request(CancellationToken cancellationToken)
    {
        var response = await PresentBoxContentApi.History.Send(cancellationToken);
        return new([.. response.UPresentBoxContentLog!.Select(static row => new APIPresentBox.PresentBoxHistoryInfo(row))]);
    }
}
