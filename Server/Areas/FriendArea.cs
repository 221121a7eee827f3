/*
 * Shows other players to this one and keeps the list of whom the player follows. The people shown
 * all come from the Lenders of the world, each a user with one card, one stone and an idle time.
 * The friend lists filter these lenders through Friends, the lending lists turn each one into a
 * card or a stone, and the stone detail and the profile ask Follows for a single lender. Following
 * and unfollowing go to Follows, whose state the lists read back on the next request.
 */
using Api.App.Classes.Friend;
using Pelso.ServerData;

namespace Pelso.Server.Areas;

/// <summary>Other players: whom one follows, finds and borrows from.</summary>
sealed class FriendArea : IArea
{
    /// <summary>
    /// Followee and Recommend use the same test, once negated, so each lender appears in exactly
    /// one of the two. The stone detail needs both ids to agree: the lender is found by user, and a
    /// stone number other than that lender's is refused.
    /// </summary>
    public void Add(Routes routes) => routes
        .Add(FriendApi.Followee, static visit => new() { FolloweeList = Friends(visit, user => Follows.Has(visit, user.UserId)) })
        .Add(FriendApi.Recommend, static visit => new() { FolloweeList = Friends(visit, user => !Follows.Has(visit, user.UserId)) })
        .Add(FriendApi.Search, static (visit, request) => new() { FolloweeList = Friends(visit, user => user.OpenId == request.OpenId) })
        .Add(FriendApi.SearchUserId, static (visit, request) => new() { FriendList = Friends(visit, user => user.UserId == request.UserId) })
        .Add(FriendApi.Card, static visit => new() { FriendCardList = visit.World.Lenders.ConvertAll(lender => CardOf(visit, lender)) })
        .Add(FriendApi.Chaostone, static visit => new() { FriendChaostoneList = visit.World.Lenders.ConvertAll(lender => StoneOf(visit, lender)) })
        .Add(FriendApi.ChaostoneDetail, static (visit, request) => Follows.LenderOf(visit, request.FriendUserId).Chaostone is var stone
            && stone.ChaostoneNo == request.ChaostoneNo ? new() { UChaostone = stone } : throw Refusal.Unknown($"lent stone as {request.ChaostoneNo}"))
        .Add(FriendApi.Profile, Profile)
        .Add(FriendApi.Follow, static (visit, request) =>
        {
            Follows.Add(visit, request.UserId);
            return new();
        })
        .Add(FriendApi.UnFollow, static (visit, request) =>
        {
            Follows.Remove(visit, request.UserId);
            return new();
        });

    static ProfileResponse Profile(Visit visit, ProfileRequest request)
    {
        // The idle time is left out, as a profile shows no last access.
        var (user, card, stone, _) = Follows.LenderOf(visit, request.UserId);
        // The row is another player's, so the device has not been sent its own.
        visit.IsAnswerDropped = true;
        return new()
        {
            UUser = [user], CardId = card.CardId, CardLv = card.CardLv, Evolution = card.Evolution,
            ChaostoneId = stone.ChaostoneId, ChaostoneRank = stone.ChaostoneRank, Score = stone.Score,
        };
    }

    /// <summary>
    /// A search without a match gives an empty list, not a refusal.
    /// </summary>
    static List<Friend> Friends(Visit visit, Func<UUser, bool> which) =>
        [.. visit.World.Lenders.Where(lender => which(lender.User)).Select(lender => FriendOf(visit, lender))];

    /// <summary>
    /// Says nothing of whether the user is followed, unlike the two methods below, whose lists hold
    /// followed and other lenders side by side and so must mark each one.
    /// </summary>
    static Friend FriendOf(Visit visit, Lender lender)
    {
        // The idle time is in minutes and is counted back from the moment of the request: at
        // 12:00, an idle of 90 shows 10:30. The last access therefore moves along with the clock.
        var (user, card, stone, idle) = lender;
        return new()
        {
            UserId = user.UserId, UserName = user.UserName, Comment = user.Comment, HonorId1 = user.HonorId1, HonorId2 = user.HonorId2,
            CardId = card.CardId, CardLv = card.CardLv, Training = card.Training, Evolution = card.Evolution,
            ChaostoneId = stone.ChaostoneId, Attribute = stone.Attribute, ChaostoneRank = stone.ChaostoneRank, Score = stone.Score,
            Red = stone.Red, Blue = stone.Blue, Yellow = stone.Yellow, Green = stone.Green, ChaoskillList = stone.ChaoskillList,
            LastAccessDate = visit.Now.AddMinutes(-idle),
        };
    }

    /// <summary>
    /// Describes the lent card alone. The stone is skipped here, as the card is in StoneOf.
    /// </summary>
    static FriendCard CardOf(Visit visit, Lender lender)
    {
        var (user, card, _, idle) = lender;
        return new()
        {
            UserId = user.UserId, UserName = user.UserName, HonorId1 = user.HonorId1, HonorId2 = user.HonorId2,
            CardId = card.CardId, CardLv = card.CardLv, Training = card.Training, Evolution = card.Evolution,
            IsFollowed = Follows.Has(visit, user.UserId), LastAccessDate = visit.Now.AddMinutes(-idle),
        };
    }

    /// <summary>
    /// Carries the stone's number besides its values, because the detail request must send that
    /// number back together with the user's id.
    /// </summary>
    static FriendChaostone StoneOf(Visit visit, Lender lender)
    {
        var (user, _, stone, idle) = lender;
        return new()
        {
            UserId = user.UserId, UserName = user.UserName, HonorId1 = user.HonorId1, HonorId2 = user.HonorId2, ChaostoneNo = stone.ChaostoneNo,
            ChaostoneId = stone.ChaostoneId, Attribute = stone.Attribute, ChaostoneRank = stone.ChaostoneRank, Score = stone.Score,
            Red = stone.Red, Blue = stone.Blue, Yellow = stone.Yellow, Green = stone.Green, ChaoskillList = stone.ChaoskillList,
            IsFollowed = Follows.Has(visit, user.UserId), LastAccessDate = visit.Now.AddMinutes(-idle),
        };
    }
}
