/*
 * Changes the player's profile in two separate calls, one for the names and the first person, one
 * for the picture. Both send their values and then return the user status from DomainModelManager,
 * read after the call has ended.
 */
using Api.App.Classes.User;

namespace Pelso.SystemManager.HttpRequest.User;

/// <summary>Changes the names that the player has given at the first start.</summary>
public static class APIUserProfile
{
    public sealed record Result(UserStatusModel UserStatusModel);

    public static async Task<Result> Request(string userName, string playerName, int firstPersonType, CancellationToken cancellationToken)
    {
        var request = new ProfileRequest { UserName = userName, PlayerName = playerName, FirstPersonType = firstPersonType };
        await UserApi.Profile.Call(request, cancellationToken);
        // Taken from the shared models and not built from the arguments, so it shows what the
        // program holds after the call.
        return new(DomainModelManager.GetUserStatusModel());
    }
}

/// <summary>Chooses the picture that stands for the player.</summary>
public static class APIUserProfileIllust
{
    public sealed record Result(UserStatusModel UserStatusModel);

    /// <summary>
    /// The card and the type of picture are sent as a pair, so a caller who changes one must pass
    /// the present value of the other.
    /// </summary>
    public static async Task<Result> Request(long favoriteCardId, int playerProfileIllustType, CancellationToken cancellationToken)
    {
        var request = new ProfileIllustRequest { FavoriteCardId = favoriteCardId, PlayerProfileIllustType = playerProfileIllustType };
        await UserApi.ProfileIllust.Call(request, cancellationToken);
        return new(DomainModelManager.GetUserStatusModel());
    }
}
