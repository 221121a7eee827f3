/*
 * Starts a run with the chosen deck and makes it the run in progress. If a run model exists,
 * Request first has that run deleted, on the server and locally. After the start call it stores
 * the user status and the deck, then hands the run's own rows to RunRows.Rebuild, which creates
 * the models. The Result is read from those models, so it comes last.
 */
using Api.App.Classes.Research;

namespace Pelso.SystemManager.HttpRequest.Research;

/// <summary>Begins a run; one that is unfinished is given up first.</summary>
public static class APIResearchStart
{
    /// <param name="rentalUserId">who lends the fourth support; -1 for an own card</param>
    public static async Task<Result> Request(CResearchArea area, int useDeckNo, string deckName, long mainCardId, long supportCardId1, long supportCardId2,
        long supportCardId3, long supportCardId4, long chaostoneNo, long rentalUserId, CancellationToken token)
    {
        // Awaited in full before the start, as the deletion would otherwise clear the rows of the
        // new run.
        if (DomainModelManager.IsCreatedResearchModel) await APIResearchDelete.Request(token);
        var answer = await ResearchApi.Start.Send(new()
        {
            ResearchAreaId = (long)area, UseDeckNo = useDeckNo, RentalUserId = rentalUserId,
            UResearchDeck = new()
            {
                DeckNo = useDeckNo, DeckName = deckName, MainCardId = mainCardId, SupportCardId1 = supportCardId1, SupportCardId2 = supportCardId2,
                SupportCardId3 = supportCardId3, SupportCardId4 = supportCardId4, ChaostoneNo = chaostoneNo,
            },
        }, token);
        AdjustManager.SendResearchStart();
        ServerDataManager.UpdateUStatus(answer.UStatus);
        ServerDataManager.MergeUResearchDeck(answer.UResearchDeck);
        // Both sets of models are refreshed before either is joined.
        await Task.WhenAll(DomainModelManager.UpdateUserStatusModel(answer.UStatus, token),
            DomainModelManager.UpdateResearchDeckModels(answer.UResearchDeck, token));
        await Task.WhenAll(DomainModelManager.UpdateUserStatusRelations(token), DomainModelManager.UpdateResearchDeckRelations(token));
        // Rebuild and not Store, because Store only updates models, and a new run needs them
        // created.
        await new RunRows(answer.UResearch, answer.UResearchLog)
        {
            Places = answer.UResearchResearchPlace, Requests = answer.UResearchResearchRequest, Chaoskills = answer.UResearchChaoskill,
        }.Rebuild(token);
        LocalPushManager.RequestRpMaxPush();
        return new(RunRows.Run, DomainModelManager.GetResearchEpModel(RunRows.Run.CurrentEpId));
    }

    public sealed record Result(ResearchModel ResearchModel, ResearchEpModel? ResearchEpModel);
}
