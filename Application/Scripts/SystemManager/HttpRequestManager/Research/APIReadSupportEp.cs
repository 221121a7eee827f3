/*
 * Reports a read support episode and stores the answer, and also tells how the bond of the
 * episode's card has changed.
 */
using Api.App.Classes.Research;

namespace Pelso.SystemManager.HttpRequest.Research;

public static class APIReadSupportEp
{
    public static async Task<Result> Request(long supportEpId, EpChoiceType epChoiceType, bool isFavorite, bool isBookmark, CancellationToken token)
    {
        var run = RunRows.Run;
        var cardId = DomainModelManager.GetSupportEpModel(supportEpId)!.CardId;
        // Noted before the store, which refreshes the card models in place. The first support card
        // with that id is watched; if none matches, BondResult ends up empty.
        var bonds = RunRows.WatchBonds(run.GetResearchSupportCardModelCollection().Where(card => card.CardId == cardId).Take(1));
        var answer = await ResearchApi.ReadSupportEpisode.Send(new()
        {
            ResearchPart = (int)run.CurrentPart, ResearchTurn = run.CurrentTurn, SupportEpId = supportEpId,
            IsFavorite = isFavorite, IsBookmark = isBookmark, ChoiceNo = (int)epChoiceType,
        }, token);
        await ReadEpResult.Store(new(answer.UResearch, answer.UResearchLog) { Chaoskills = answer.UResearchChaoskill }, answer.USupportEp,
            ServerDataManager.MergeUSupportEp, DomainModelManager.UpdateSupportEpModels, DomainModelManager.UpdateSupportEpRelations, token);
        // Called after the store, so each noted bond is paired with the new one. An unchanged bond
        // is listed too, with Before equal to After.
        return new(answer.ResearchRewardEventInfo, answer.UResearchChaoskill) { BondResult = bonds() };
    }

    public sealed class Result(ResearchRewardEventInfo? rewards, List<UResearchChaoskill>? chaoskills) : ReadEpResult(rewards, chaoskills)
    {
        public required List<(ResearchSupportCardModel Card, int Before, int After)> BondResult { get; init; }
    }
}
