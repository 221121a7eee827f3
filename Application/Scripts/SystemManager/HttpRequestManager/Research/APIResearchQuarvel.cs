/*
 * Stores the run row that the server returns, then reads score and rank from the refreshed run,
 * not from the answer itself.
 */
using Api.App.Classes.Research;

namespace Pelso.SystemManager.HttpRequest.Research;

/// <summary>The transformation, which settles the score.</summary>
public static class APIResearchQuarvel
{
    public static async Task<Result> Request(CancellationToken token)
    {
        await new RunRows((await ResearchApi.Quarvel.Send(token)).UResearch).Store(token);
        return new(RunRows.Run.Score, RunRows.Run.ChaostoneRank);
    }

    public sealed record Result(int Score, CChaostoneRank ChaostoneRank);
}
