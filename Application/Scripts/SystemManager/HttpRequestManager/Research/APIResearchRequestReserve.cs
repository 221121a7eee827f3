/*
 * Reserves a request of either kind through one call, which takes the kind and the id but no part
 * or turn, and stores the returned run row.
 */
using Api.App.Classes.Research;

namespace Pelso.SystemManager.HttpRequest.Research;

public static class APIResearchRequestReserve
{
    public static async Task<Result> Request(IResearchRequest researchRequest, CancellationToken token)
    {
        var answer = await ResearchApi.RequestReserve.Send(
            new() { ResearchCategory = (int)researchRequest.RequestType, ResearchRequestId = researchRequest.ResearchRequestId }, token);
        await new RunRows(answer.UResearch).Store(token);
        return new();
    }

    public sealed record Result;
}
