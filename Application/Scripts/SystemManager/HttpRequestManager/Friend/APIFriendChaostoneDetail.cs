using Api.App.Classes.Friend;

namespace Pelso.SystemManager.HttpRequest.User;

/// <summary>A lent stone as a whole model, with a plain copy of its card in the place of the player's own.</summary>
public static class APIFriendChaostoneDetail
{
    public sealed record Result(ChaostoneModel FriendChaostoneModel);

    public static async Task<Result> Request(long friendUserId, long chaostoneNo, CancellationToken cancellationToken)
    {
        var response = await FriendApi.ChaostoneDetail.Send(new() { FriendUserId = friendUserId, ChaostoneNo = chaostoneNo }, cancellationToken);
        var stone = DomainModelManager.CreateChaostoneModel(response.UChaostone!);
        stone.CardModel = DomainModelManager.CreateCardModel(new UCard { CardId = stone.CardId, CardLv = 1 });
        await ResourceManager.DownloadCardResources(stone.CardId, true, true, cancellationToken);
        return new(stone);
    }
}
