using Api.App.Classes.User;

namespace Pelso.SystemManager.HttpRequest.User;

/// <summary>Changes the names that the player has given at the first start.</summary>
public static class APIUserProfile
{
    const string APIURL = "/api/user/profile";

    public sealed record Result(UserStatusModel UserStatusModel);

    public static async Task<Result> Request(string userName, string playerName, int firstPersonType, CancellationToken cancellationToken)
    {
        var request = new ProfileRequest { UserName = userName, PlayerName = playerName, FirstPersonType = firstPersonType };
        var response = await ApiCall.Send<ProfileRequest, ProfileResponse>(APIURL, request, cancellationToken);
        return new(await Apply(response.UpdateInfo, response.UUser, cancellationToken));
    }

    internal static async Task<UserStatusModel> Apply(UpdateInfo? updateInfo, List<UUser>? users, CancellationToken cancellationToken)
    {
        await ApiCall.Apply(updateInfo, cancellationToken, () => ServerDataManager.UpdateUUser(users),
            [() => DomainModelManager.UpdateUserStatusModel(users, cancellationToken)],
            [() => DomainModelManager.UpdateUserStatusRelations(cancellationToken)]);
        return DomainModelManager.GetUserStatusModel();
    }
}

/// <summary>Chooses the picture that stands for the player.</summary>
public static class APIUserProfileIllust
{
    const string APIURL = "/api/user/profileillust";

    public sealed record Result(UserStatusModel UserStatusModel);

    public static async Task<Result> Request(long favoriteCardId, int playerProfileIllustType, CancellationToken cancellationToken)
    {
        var request = new ProfileIllustRequest { FavoriteCardId = favoriteCardId, PlayerProfileIllustType = playerProfileIllustType };
        var response = await ApiCall.Send<ProfileIllustRequest, ProfileIllustResponse>(APIURL, request, cancellationToken);
        return new(await APIUserProfile.Apply(response.UpdateInfo, response.UUser, cancellationToken));
    }
}
