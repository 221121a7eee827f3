using Api.App.Classes.Research;

namespace Pelso.SystemManager.HttpRequest.Research;

/// <summary>Reports the last fight, which is always won.</summary>
public static class APIResearchBattle
{
    public static async Task<Result> Request(CancellationToken token)
    {
        await new RunRows((await ResearchApi.Battle.Send(token)).UResearch).Store(token);
        return new();
    }

    public sealed record Result;
}
