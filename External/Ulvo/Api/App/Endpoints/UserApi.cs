namespace Api.App.Classes.User;

public static class UserApi
{
    public static readonly ApiEndpoint<RegisterRequest, RegisterResponse> Register = new("/api/user/register", (432, 2));
    public static readonly ApiEndpoint<LoginResponse> Login = new("/api/user/login");
    public static readonly ApiEndpoint<ConsentTermResponse> ConsentTerm = new("/api/user/consentterm");
    public static readonly ApiEndpoint<HomeRequest, HomeResponse> Home = new("/api/user/home");
    public static readonly ApiEndpoint<ProfileRequest, ProfileResponse> Profile = new("/api/user/profile");
    public static readonly ApiEndpoint<ProfileIllustRequest, ProfileIllustResponse> ProfileIllust = new("/api/user/profileillust");
    public static readonly ApiEndpoint<CommentRequest, CommentResponse> Comment = new("/api/user/comment");
    public static readonly ApiEndpoint<HonorRequest, HonorResponse> Honor = new("/api/user/honor");
    public static readonly ApiEndpoint<PlayerBirthdayRequest, PlayerBirthdayResponse> PlayerBirthday = new("/api/user/playerbirthday");
    public static readonly ApiEndpoint<UserBirthdayRequest, UserBirthdayResponse> UserBirthday = new("/api/user/userbirthday");
    public static readonly ApiEndpoint<IndividualmessageRequest, IndividualmessageResponse> Individualmessage = new("/api/user/individualmessage");
    public static readonly ApiEndpoint<StoreLeadResponse> StoreLead = new("/api/user/storelead");
    public static readonly ApiEndpoint<StoreTransitionResponse> StoreTransition = new("/api/user/storetransition");
    public static readonly ApiEndpoint<CheckLinkageResponse> CheckLinkage = new("/api/user/checklinkage");
    public static readonly ApiEndpoint<LinkageRequest, LinkageResponse> Linkage = new("/api/user/linkage", (432, 32));
    public static readonly ApiEndpoint<LinkageCancelResponse> LinkageCancel = new("/api/user/linkagecancel");
}
