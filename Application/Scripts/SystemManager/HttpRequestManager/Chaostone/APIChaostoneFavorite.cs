/*
 * Sends the wanted favorite state of one stone, found by its ChaostoneNo, and Call stores the
 * answer.
 */
using Api.App.Classes.Chaostone;

namespace Pelso.SystemManager.HttpRequest.Chaostone;

public static class APIChaostoneFavorite
{
    public static Task Request(ChaostoneModel chaostoneModel, bool isFavorite, CancellationToken cancellationToken) =>
        ChaostoneApi.ChangeFavorite.Call(new() { ChaostoneNo = chaostoneModel.ChaostoneNo, IsFavorite = isFavorite }, cancellationToken);
}
