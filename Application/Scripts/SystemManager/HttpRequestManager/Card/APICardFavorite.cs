/*
 * Sends the wanted favorite state, not a toggle, and Call then stores what the server answers.
 */
using Api.App.Classes.Card;

namespace Pelso.SystemManager.HttpRequest.Card;

public static class APICardFavorite
{
    public static Task Request(CardModel cardModel, bool isFavorite, CancellationToken cancellationToken) =>
        CardApi.ChangeFavorite.Call(new() { CardId = cardModel.CardId, IsFavorite = isFavorite }, cancellationToken);
}
