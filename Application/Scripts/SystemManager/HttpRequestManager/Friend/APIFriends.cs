/*
 * Lists, finds, follows and unfollows other players. The followed and recommended lists go through
 * FriendPictures.Befriend, which builds the models and awaits their pictures. The two searches
 * build at most one model and download nothing. Following and unfollowing return an empty result,
 * so a caller that shows a list must update or request it again itself.
 */
using Api.App.Classes.Friend;

namespace Pelso.SystemManager.HttpRequest.User;

public static class APIFriendFollowee
{
    public sealed record Result(FriendModelCollection FolloweeFriendModelCollection);

    public static async Task<Result> Request(CancellationToken cancellationToken) =>
        new(await FriendPictures.Befriend((await FriendApi.Followee.Send(cancellationToken)).FolloweeList!, cancellationToken));
}

public static class APIFriendRecommend
{
    public sealed record Result(FriendModelCollection RecommendFriendModelCollection);

    /// <summary>
    /// The recommended players also arrive under the name FolloweeList, though they come from
    /// another endpoint.
    /// </summary>
    public static async Task<Result> Request(CancellationToken cancellationToken) =>
        new(await FriendPictures.Befriend((await FriendApi.Recommend.Send(cancellationToken)).FolloweeList!, cancellationToken));
}

/// <summary>By the number that players tell one another.</summary>
public static class APIFriendSearch
{
    public sealed class Result(SearchResponse response)
    {
        /// <summary>
        /// Built once with the result. It is null when nobody has this number, and only the first
        /// match is used otherwise.
        /// </summary>
        public FriendModel? FriendModel { get; } = response.FolloweeList!.Select(DomainModelManager.CreateFriendModel).FirstOrDefault();
    }

    public static async Task<Result> Request(long openId, CancellationToken cancellationToken) =>
        new(await FriendApi.Search.Send(new() { OpenId = openId }, cancellationToken));
}

/// <summary>By the id that a borrowed card or stone carries.</summary>
public static class APIFriendSearchUserId
{
    public sealed class Result(SearchUserIdResponse response)
    {
        /// <summary>
        /// Null when the id finds nobody, so callers must check before they open a profile.
        /// </summary>
        public FriendModel? FriendModel { get; } = response.FriendList!.Select(DomainModelManager.CreateFriendModel).FirstOrDefault();
    }

    public static async Task<Result> Request(long userId, CancellationToken cancellationToken) =>
        new(await FriendApi.SearchUserId.Send(new() { UserId = userId }, cancellationToken));
}

public static class APIFriendFollow
{
    public sealed record Result;

    public static async Task<Result> Request(long userId, CancellationToken cancellationToken)
    {
        await FriendApi.Follow.Call(new() { UserId = userId }, cancellationToken);
        return new();
    }
}

public static class APIFriendUnfollow
{
    public sealed record Result;

    public static async Task<Result> Request(long userId, CancellationToken cancellationToken)
    {
        // The answer is dropped; the caller learns only that the request has completed.
        await FriendApi.UnFollow.Send(new() { UserId = userId }, cancellationToken);
        return new();
    }
}
