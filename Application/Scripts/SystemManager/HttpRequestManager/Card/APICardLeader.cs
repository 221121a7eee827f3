/*
 * Names a card as leader; the models change only through the stored answer.
 */
using Api.App.Classes.Card;

namespace Pelso.SystemManager.HttpRequest.Card;

public static class APICardLeader
{
    public static Task Request(CardModel cardModel, CancellationToken cancellationToken) =>
        CardApi.ChangeLeader.Call(new() { CardId = cardModel.CardId }, cancellationToken);
}
