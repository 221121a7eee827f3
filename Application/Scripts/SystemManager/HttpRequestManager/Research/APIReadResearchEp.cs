/*
 * Reports a read research episode and stores the answer, and beyond the rewards tells the caller
 * which state the run is in afterwards.
 */
using Api.App.Classes.Research;

namespace Pelso.SystemManager.HttpRequest.Research;

public static class APIReadResearchEp
{
    public static async Task<Result> Request(long researchEpId, EpChoiceType epChoiceType, bool isFavorite, bool isBookmark, CancellationToken token)
    {
        var run = RunRows.Run;
        var answer = await ResearchApi.ReadResearchEpisode.Send(new()
        {
            ResearchPart = (int)run.CurrentPart, ResearchTurn = run.CurrentTurn, ResearchEpId = researchEpId,
            IsFavorite = isFavorite, IsBookmark = isBookmark, ChoiceNo = (int)epChoiceType,
        }, token);
        await ReadEpResult.Store(new(answer.UResearch, answer.UResearchLog) { Chaoskills = answer.UResearchChaoskill }, answer.UResearchEp,
            ServerDataManager.MergeUResearchEp, DomainModelManager.UpdateResearchEpModels, DomainModelManager.UpdateResearchEpRelations, token);
        // The store refreshes the run's model in place, so the local taken before the call shows
        // the new state here.
        return new(answer.ResearchRewardEventInfo, answer.UResearchChaoskill)
        {
            NextResearchState = run.CurrentResearchState,
            EdEpType = run.CurrentResearchState == CResearchState.Quarvel ? run.GetResearchEdEpType() : CResearchEdEpType.NonEdEp,
        };
    }

    public sealed class Result(ResearchRewardEventInfo? rewards, List<UResearchChaoskill>? chaoskills) : ReadEpResult(rewards, chaoskills)
    {
        public CResearchState NextResearchState { get; init; }
        /// <summary>
        /// NonEdEp unless the run stands at Quarvel after the store; only then is the run asked for
        /// its type.
        /// </summary>
        public CResearchEdEpType EdEpType { get; init; }
        /// <summary>
        /// Overrides the base value with 0, so a bonus entry in the rewards does not show through
        /// this result.
        /// </summary>
        public override int SupportEpOccurrenceBonusValue => 0;
    }
}
