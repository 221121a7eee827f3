/*
 * Stores the run row that the server returns for the cancellation, which brings the local run up
 * to date; the Result carries no data.
 */
using Api.App.Classes.Research;

namespace Pelso.SystemManager.HttpRequest.Research;

/// <summary>Withdraws the run's one reservation.</summary>
public static class APIResearchRequestCancel
{
    public static async Task<Result> Request(CancellationToken token)
    {
        await new RunRows((await ResearchApi.RequestCancel.Send(token)).UResearch).Store(token);
        return new();
    }

    public sealed record Result;
}
