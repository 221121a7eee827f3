/*
 * Changes the player's names and profile picture, and lists the item log with the newest first.
 * Both changes report a deed, but only when the stored values really differ.
 */
using Api.App.Classes.Item;
using Api.App.Classes.User;

namespace Pelso.Server.Areas;

/// <summary>The player's names and picture, and the log of what came from where.</summary>
sealed class ProfileArea : IArea
{
    public void Add(Routes routes) => routes
        .Add(UserApi.Profile, static (visit, request) =>
        {
            var user = visit.Player.User;
            // Taken before Name writes to the user, and compared with what the user holds
            // afterwards, not with the request.
            var before = (user.UserName, user.PlayerName, user.FirstPersonType);
            UserArea.Name(user, request.UserName, request.PlayerName, request.FirstPersonType);
            if (before != (user.UserName, user.PlayerName, user.FirstPersonType)) visit.Report(Deed.ProfileChange);
            return new();
        })
        .Add(UserApi.ProfileIllust, static (visit, request) =>
        {
            var user = visit.Player.User;
            // The picture's card must be among the player's own.
            visit.Rows<UCard>().Need(request.FavoriteCardId);
            if (!Enum.IsDefined((CPlayerProfileIllustType)request.PlayerProfileIllustType)) throw Refusal.Unknown("kind of picture");
            // Compared before the assignment below, which would make both sides equal.
            if ((user.FavoriteCardId, user.PlayerProfileIllustType) != (request.FavoriteCardId, request.PlayerProfileIllustType))
                visit.Report(Deed.ProfileChange);
            (user.FavoriteCardId, user.PlayerProfileIllustType) = (request.FavoriteCardId, request.PlayerProfileIllustType);
            return new();
        })
        .Add(ItemApi.History, static visit => new() { UAllItemGetLog = [.. visit.Rows<UAllItemGetLog>().OrderByDescending(static row => row.LogNo)] });
}
