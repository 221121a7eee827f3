/*
 * Sends a list of battle decks, each with a number, a name and four stone numbers, and returns an
 * empty result once the call has completed.
 */
using Api.App.Classes.Deck;

namespace Pelso.SystemManager.HttpRequest.Deck;

public static class APIDeckBattle
{
    public sealed record BattleDeckRequest(int DeckNo, string DeckName, long ChaostoneNo1, long ChaostoneNo2, long ChaostoneNo3, long ChaostoneNo4);

    public sealed record Result;

    public static async Task<Result> Request(List<BattleDeckRequest> battleDeckRequestList, CancellationToken cancellationToken)
    {
        // ConvertAll keeps the caller's order and sends an empty list as it is; nothing is checked
        // here beforehand.
        await DeckApi.Battle.Call(new()
        {
            UBattleDeck = battleDeckRequestList.ConvertAll(static deck => new Api.App.Classes.PartsRequest.UBattleDeck
            {
                DeckNo = deck.DeckNo, DeckName = deck.DeckName,
                ChaostoneNo1 = deck.ChaostoneNo1, ChaostoneNo2 = deck.ChaostoneNo2, ChaostoneNo3 = deck.ChaostoneNo3, ChaostoneNo4 = deck.ChaostoneNo4,
            }),
        }, cancellationToken);
        return new();
    }
}
