/*
 * Fetches the presents in the box and wraps each row in a PresentBoxInfo, keeping the order of the
 * answer.
 */
using Api.App.Classes.PresentBoxContent;

namespace Pelso.SystemManager.HttpRequest.PresentBox;

public static class APIPresentBoxList
{
    public sealed record Result(List<APIPresentBox.PresentBoxInfo> PresentBoxInfoList);

    public static async Task<Result> Request(CancellationToken cancellationToken) =>
        new([.. (await PresentBoxContentApi.List.Send(cancellationToken)).UPresentBoxContent!.Select(static row => new APIPresentBox.PresentBoxInfo(row))]);
}
