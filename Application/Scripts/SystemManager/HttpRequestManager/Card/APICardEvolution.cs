/*
 * Sends a card's id and evolution count through Call, which refreshes the models before the task
 * ends.
 */
using Api.App.Classes.Card;

namespace Pelso.SystemManager.HttpRequest.Card;

public static class APICardEvolution
{
    public static Task Request(CardModel cardModel, int addEvolutionNum, CancellationToken cancellationToken) =>
        CardApi.Evolution.Call(new() { CardId = cardModel.CardId, Count = addEvolutionNum }, cancellationToken);
}
