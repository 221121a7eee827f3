/*
 * Sends four characters, their costumes and a privacy flag as a single entry, and returns an empty
 * result when the call has completed.
 */
using Api.App.Classes.Deck;
using Api.App.Classes.PartsRequest;

namespace Pelso.SystemManager.HttpRequest.Deck;

/// <summary>Who stands in the base, and in which costume.</summary>
public static class APIDeckDearness
{
    public sealed record Result;

    public static async Task<Result> Request(long charaId1, long charaId2, long charaId3, long charaId4,
        long costumeSDId1, long costumeSDId2, long costumeSDId3, long costumeSDId4, bool isPrivate, CancellationToken cancellationToken)
    {
        // Character and costume belong together by slot number. All eight ids are longs, so
        // swapped arguments compile without a warning.
        var deck = new CharaCostumeSD
        {
            CharaId1 = charaId1, CharaId2 = charaId2, CharaId3 = charaId3, CharaId4 = charaId4, IsPrivate = isPrivate,
            CostumeSDId1 = costumeSDId1, CostumeSDId2 = costumeSDId2, CostumeSDId3 = costumeSDId3, CostumeSDId4 = costumeSDId4,
        };
        await DeckApi.Dearness.Call(new() { CharaCostumeSDList = [deck] }, cancellationToken);
        return new();
    }
}
