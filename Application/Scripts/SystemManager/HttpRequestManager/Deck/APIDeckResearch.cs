/*
 * Sends a list of research decks, each with one main card, three support cards and one stone, and
 * returns an empty result once the call has completed.
 */
using Api.App.Classes.Deck;

namespace Pelso.SystemManager.HttpRequest.Deck;

public static class APIDeckResearch
{
    /// <summary>
    /// The five ids at the end are all longs, so a wrong order compiles; the request below copies
    /// them by name.
    /// </summary>
    public sealed record ResearchDeckRequest(
        int DeckNo, string DeckName, long MainCardId, long SupportCardId1, long SupportCardId2, long SupportCardId3, long ChaostoneNo);

    public sealed record Result;

    public static async Task<Result> Request(List<ResearchDeckRequest> researchDeckRequestList, CancellationToken cancellationToken)
    {
        await DeckApi.Research.Call(new()
        {
            UResearchDeck = researchDeckRequestList.ConvertAll(static deck => new Api.App.Classes.Deck.UResearchDeck
            {
                DeckNo = deck.DeckNo, DeckName = deck.DeckName, MainCardId = deck.MainCardId, ChaostoneNo = deck.ChaostoneNo,
                SupportCardId1 = deck.SupportCardId1, SupportCardId2 = deck.SupportCardId2, SupportCardId3 = deck.SupportCardId3,
            }),
        }, cancellationToken);
        return new();
    }
}
