/*
 * Ends the run on the server first and drops the local rows and models only once that call has
 * returned.
 */
using Api.App.Classes.Research;

namespace Pelso.SystemManager.HttpRequest.Research;

/// <summary>Gives the run up.</summary>
public static class APIResearchDelete
{
    public static async Task<Result> Request(CancellationToken token)
    {
        await ResearchApi.Delete.Send(token);
        await RunRows.Drop(token);
        // Only an interrupt scene that leads into the run is cleared; another one stays.
        if (SceneManager.CurrentInterruptSceneInfo?.SceneType == SceneType.ResearchIngame) SceneManager.ClearInterruptScene();
        return new();
    }

    public sealed record Result;
}
