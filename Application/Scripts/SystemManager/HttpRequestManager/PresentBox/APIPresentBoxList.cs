using Api.App.Classes.PresentBoxContent;

namespace Pelso.SystemManager.HttpRequest.PresentBox;

/// <summary>What waits in the box, in the server's order.</summary>
public static class APIPresentBoxList
{
    const string APIURL = "/api/presentboxcontent/list";

    public sealed record Result(List<APIPresentBox.PresentBoxInfo> PresentBoxInfoList);

    public static async Task<Result> Request(CancellationToken cancellationToken) =>
        new(((await ApiCall.Send<ListResponse>(APIURL, cancellationToken)).UPresentBoxContent ?? []).ConvertAll(static row => new APIPresentBox.PresentBoxInfo(row)));
}
