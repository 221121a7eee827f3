/*
 * Sends a card's id and training count; Call stores the answer and refreshes the models.
 */
using Api.App.Classes.Card;

namespace Pelso.SystemManager.HttpRequest.Card;

public static class APICardTraining
{
    public static Task Request(CardModel cardModel, int addTrainingNum, CancellationToken cancellationToken) =>
        CardApi.Training.Call(new() { CardId = cardModel.CardId, Count = addTrainingNum }, cancellationToken);
}
