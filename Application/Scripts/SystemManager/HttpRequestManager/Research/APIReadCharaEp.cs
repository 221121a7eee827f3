/*
 * Reports a read character episode, with the choice made, for the run's current part and turn,
 * then stores the answer's rows and turns its rewards into a Result.
 */
using Api.App.Classes.Research;

namespace Pelso.SystemManager.HttpRequest.Research;

public static class APIReadCharaEp
{
    public static async Task<Result> Request(long charaEpId, EpChoiceType epChoiceType, bool isFavorite, bool isBookmark, CancellationToken token)
    {
        var run = RunRows.Run;
        var answer = await ResearchApi.ReadCharaEpisode.Send(new()
        {
            ResearchPart = (int)run.CurrentPart, ResearchTurn = run.CurrentTurn, CharaEpId = charaEpId,
            IsFavorite = isFavorite, IsBookmark = isBookmark, ChoiceNo = (int)epChoiceType,
        }, token);
        // The delegates fit the row type: merge the raw rows, refresh the models, then join them.
        // The skills travel with the run's rows.
        await ReadEpResult.Store(new(answer.UResearch, answer.UResearchLog) { Chaoskills = answer.UResearchChaoskill }, answer.UCharaEp,
            ServerDataManager.MergeUCharaEp, DomainModelManager.UpdateCharaEpModels, DomainModelManager.UpdateCharaEpRelations, token);
        return new(answer.ResearchRewardEventInfo, answer.UResearchChaoskill);
    }

    public sealed class Result(ResearchRewardEventInfo? rewards, List<UResearchChaoskill>? chaoskills) : ReadEpResult(rewards, chaoskills);
}
