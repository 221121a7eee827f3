using Api.App.Classes.Tutorial;

namespace Pelso.SystemManager.HttpRequest.Tutorial;

/// <summary>Reports who went on the practice run, for which the server makes the first stone.</summary>
public static class APITutorialResearchResult
{
    public sealed record Result;

    public static async Task<Result> Request(long mainCardId, long support1, long support2, long support3, long support4, CancellationToken cancellationToken)
    {
        await TutorialApi.ResearchResult.Call(new()
        {
            MainTutorialProgress = (int)CMainTutorialProgress.ResearchResult, MainCardId = mainCardId,
            SupportCardId1 = support1, SupportCardId2 = support2, SupportCardId3 = support3, SupportCardId4 = support4,
        }, cancellationToken);
        return new();
    }
}
