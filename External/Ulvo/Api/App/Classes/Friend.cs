/*
 * Holds the messages for friend cards and chaostones, following, profiles and user search.
 * Requests without members are bare calls that send no parameters. User lists share the element
 * type PartsResponse.Friend, whose prefix is needed because plain Friend means this namespace.
 */
namespace Api.App.Classes.Friend;

[MemoryPackable]
public partial class CardRequest : IClassesRequest;

[MemoryPackable]
public partial class CardResponse : AnClassesResponse
{
    public List<FriendCard>? FriendCardList { get; set; }
}

[MemoryPackable]
public partial class ChaostoneRequest : IClassesRequest;

[MemoryPackable]
public partial class ChaostoneResponse : AnClassesResponse
{
    public List<FriendChaostone>? FriendChaostoneList { get; set; }
}

[MemoryPackable]
public partial class ChaostoneDetailRequest : IClassesRequest
{
    public long FriendUserId { get; set; }
    /// <summary>
    /// Both numbers are long, so swapping them still compiles; the first names the owner and this
    /// one the stone.
    /// </summary>
    public long ChaostoneNo { get; set; }
}

[MemoryPackable]
public partial class ChaostoneDetailResponse : AnClassesResponse
{
    /// <summary>
    /// A single nullable record and not a list, so check it for null before use.
    /// </summary>
    public UChaostone? UChaostone { get; set; }
}

[MemoryPackable]
public partial class FollowRequest : IClassesRequest
{
    public long UserId { get; set; }
}

[MemoryPackable]
public partial class FollowResponse : AnClassesResponse
{
    public UpdateInfo? UpdateInfo { get; set; }
}

[MemoryPackable]
public partial class FolloweeRequest : IClassesRequest;

[MemoryPackable]
public partial class FolloweeResponse : AnClassesResponse
{
    /// <summary>
    /// FolloweeRequest has no members, so no user id or page can be asked for.
    /// </summary>
    public List<PartsResponse.Friend>? FolloweeList { get; set; }
}

[MemoryPackable]
public partial class ProfileRequest : IClassesRequest
{
    public long UserId { get; set; }
}

[MemoryPackable]
public partial class ProfileResponse : AnClassesResponse
{
    /// <summary>
    /// The card and stone are given as flat values rather than records, so a missing one can only
    /// show as 0, not as null.
    /// </summary>
    public long CardId { get; set; }
    public int CardLv { get; set; }
    public int Evolution { get; set; }
    public long ChaostoneId { get; set; }
    public int ChaostoneRank { get; set; }
    public int Score { get; set; }
    public List<UUser>? UUser { get; set; }
}

[MemoryPackable]
public partial class RecommendRequest : IClassesRequest;

[MemoryPackable]
public partial class RecommendResponse : AnClassesResponse
{
    /// <summary>
    /// Has the same name and element type as the list in FolloweeResponse, so only the response
    /// type tells recommended users from followed ones.
    /// </summary>
    public List<PartsResponse.Friend>? FolloweeList { get; set; }
}

[MemoryPackable]
public partial class SearchRequest : IClassesRequest
{
    /// <summary>
    /// Searches by OpenId, while SearchUserIdRequest searches by UserId. Both are long, so passing
    /// the wrong kind of id compiles.
    /// </summary>
    public long OpenId { get; set; }
}

[MemoryPackable]
public partial class SearchResponse : AnClassesResponse
{
    public List<PartsResponse.Friend>? FolloweeList { get; set; }
}

[MemoryPackable]
public partial class SearchUserIdRequest : IClassesRequest
{
    public long UserId { get; set; }
}

[MemoryPackable]
public partial class SearchUserIdResponse : AnClassesResponse
{
    /// <summary>
    /// Named FriendList here but FolloweeList in SearchResponse, so code that handles both searches
    /// has to read different properties.
    /// </summary>
    public List<PartsResponse.Friend>? FriendList { get; set; }
}

[MemoryPackable]
public partial class UnFollowRequest : IClassesRequest
{
    /// <summary>
    /// UnFollowResponse adds no members, unlike FollowResponse with its UpdateInfo, so the caller
    /// gets no changed records from the class itself.
    /// </summary>
    public long UserId { get; set; }
}

[MemoryPackable]
public partial class UnFollowResponse : AnClassesResponse;
