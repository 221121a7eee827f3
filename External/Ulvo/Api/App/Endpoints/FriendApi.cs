namespace Api.App.Classes.Friend;

public static class FriendApi
{
    public static readonly ApiEndpoint<CardResponse> Card = new("/api/friend/card");
    public static readonly ApiEndpoint<ChaostoneResponse> Chaostone = new("/api/friend/chaostone");
    public static readonly ApiEndpoint<ChaostoneDetailRequest, ChaostoneDetailResponse> ChaostoneDetail = new("/api/friend/chaostonedetail");
    public static readonly ApiEndpoint<FolloweeResponse> Followee = new("/api/friend/followee");
    public static readonly ApiEndpoint<FollowRequest, FollowResponse> Follow = new("/api/friend/follow");
    public static readonly ApiEndpoint<UnFollowRequest, UnFollowResponse> UnFollow = new("/api/friend/unfollow");
    public static readonly ApiEndpoint<RecommendResponse> Recommend = new("/api/friend/recommend");
    public static readonly ApiEndpoint<SearchRequest, SearchResponse> Search = new("/api/friend/search");
    public static readonly ApiEndpoint<SearchUserIdRequest, SearchUserIdResponse> SearchUserId = new("/api/friend/searchuserid");
    public static readonly ApiEndpoint<ProfileRequest, ProfileResponse> Profile = new("/api/friend/profile");
}
