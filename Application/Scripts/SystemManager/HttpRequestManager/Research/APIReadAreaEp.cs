/*
 * Sends the choice made in an area episode to the server, stores the returned run and episode rows
 * through ReadEpResult.Store, and hands the rewards back as a ReadEpResult.
 */
using Api.App.Classes.Research;

namespace Pelso.SystemManager.HttpRequest.Research;

public static class APIReadAreaEp
{
    public static async Task<Result> Request(long researchAreaEpId, EpChoiceType epChoiceType, bool isFavorite, bool isBookmark, CancellationToken token)
    {
        var run = RunRows.Run;
        var answer = await ResearchApi.ReadResearchAreaEpisode.Send(new()
        {
            ResearchPart = (int)run.CurrentPart, ResearchTurn = run.CurrentTurn, ResearchAreaEpId = researchAreaEpId,
            IsFavorite = isFavorite, IsBookmark = isBookmark, ChoiceNo = (int)epChoiceType,
        }, token);
        await ReadEpResult.Store(new(answer.UResearch, answer.UResearchLog) { Chaoskills = answer.UResearchChaoskill }, answer.UResearchAreaEp,
            ServerDataManager.MergeUResearchAreaEp, DomainModelManager.UpdateAreaEpModels, DomainModelManager.UpdateAreaEpRelations, token);
        // Built only after the store has finished, since the base constructor looks each skill up
        // by id among the models that the store refreshes.
        return new(answer.ResearchRewardEventInfo, answer.UResearchChaoskill);
    }

    public sealed class Result(ResearchRewardEventInfo? rewards, List<UResearchChaoskill>? chaoskills) : ReadEpResult(rewards, chaoskills);
}
