using Api.App.Classes.Research;

namespace Pelso.SystemManager.HttpRequest.Research;

/// <summary>Withdraws the run's one reservation.</summary>
public static class APIResearchRequestCancel
{
    public const string APIURL = "/api/research/requestcancel";

    public static async Task<Result> Request(CancellationToken token)
    {
        await new RunRows((await ApiCall.Send<RequestCancelResponse>(APIURL, token)).UResearch).Store(token);
        return new();
    }

    public sealed record Result;
}
