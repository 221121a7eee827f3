namespace Api.App.Classes.User;

[MemoryPackable]
public partial class LoginRequest : IClassesRequest;

[MemoryPackable]
public partial class LoginResponse : AnClassesResponse
{
    public Master? Master { get; set; }
    public User? User { get; set; }
}

[MemoryPackable]
public partial class Master
{
    public List<MBeginnerLoginBonus>? MBeginnerLoginBonus { get; set; }
    public List<MBeginnerLoginBonusRewardContent>? MBeginnerLoginBonusRewardContent { get; set; }
    public List<MNormalLoginBonus>? MNormalLoginBonus { get; set; }
    public List<MNormalLoginBonusRewardContent>? MNormalLoginBonusRewardContent { get; set; }
    public List<MTotalLoginBonusRewardContent>? MTotalLoginBonusRewardContent { get; set; }
    public List<MLimitedLoginBonus>? MLimitedLoginBonus { get; set; }
    public List<MLimitedLoginBonusRewardContent>? MLimitedLoginBonusRewardContent { get; set; }
    public List<MPlayerBirthdayLoginBonus>? MPlayerBirthdayLoginBonus { get; set; }
    public List<MPlayerBirthdayLoginBonusRewardContent>? MPlayerBirthdayLoginBonusRewardContent { get; set; }
}

[MemoryPackable]
public partial class User
{
    public UpdateInfo? UpdateInfo { get; set; }
    public List<ULogin>? ULogin { get; set; }
    public List<UBeginnerLoginBonus>? UBeginnerLoginBonus { get; set; }
    public List<UNormalLoginBonus>? UNormalLoginBonus { get; set; }
    public List<ULimitedLoginBonus>? ULimitedLoginBonus { get; set; }
    public List<UPlayerBirthdayLoginBonus>? UPlayerBirthdayLoginBonus { get; set; }
    public List<UDearnessLvChara>? UDearnessLvChara { get; set; }
    public List<UExchangeReward>? UExchangeReward { get; set; }
}

[MemoryPackable]
public partial class RegisterRequest : IClassesRequest
{
    public string? UserName { get; set; }
    public string? PlayerName { get; set; }
    public int FirstPersonType { get; set; }
}

[MemoryPackable]
public partial class RegisterResponse : AnClassesResponse;

[MemoryPackable]
public partial class HomeRequest : IClassesRequest
{
    public long CharaId { get; set; }
    public long CostumeLive2DId { get; set; }
    public long BgId { get; set; }
    public bool IsChangeBg { get; set; }
    public long BGMId { get; set; }
}

[MemoryPackable]
public partial class HomeResponse : AnClassesResponse
{
    public List<UHome>? UHome { get; set; }
    public UpdateInfo? UpdateInfo { get; set; }
}

[MemoryPackable]
public partial class ProfileRequest : IClassesRequest
{
    public string? UserName { get; set; }
    public string? PlayerName { get; set; }
    public int FirstPersonType { get; set; }
}

[MemoryPackable]
public partial class ProfileResponse : AnClassesResponse
{
    public List<UUser>? UUser { get; set; }
    public UpdateInfo? UpdateInfo { get; set; }
}

[MemoryPackable]
public partial class CommentRequest : IClassesRequest
{
    public string? Comment { get; set; }
}

[MemoryPackable]
public partial class CommentResponse : AnClassesResponse
{
    public List<UUser>? UUser { get; set; }
    public UpdateInfo? UpdateInfo { get; set; }
}

[MemoryPackable]
public partial class ProfileIllustRequest : IClassesRequest
{
    public long FavoriteCardId { get; set; }
    public int PlayerProfileIllustType { get; set; }
}

[MemoryPackable]
public partial class ProfileIllustResponse : AnClassesResponse
{
    public List<UUser>? UUser { get; set; }
    public UpdateInfo? UpdateInfo { get; set; }
}

[MemoryPackable]
public partial class HonorRequest : IClassesRequest
{
    public long HonorId1 { get; set; }
    public long HonorId2 { get; set; }
}

[MemoryPackable]
public partial class HonorResponse : AnClassesResponse
{
    public List<UUser>? UUser { get; set; }
    public UpdateInfo? UpdateInfo { get; set; }
}

[MemoryPackable]
public partial class PlayerBirthdayRequest : IClassesRequest
{
    public string? PlayerBirthday { get; set; }
}

[MemoryPackable]
public partial class PlayerBirthdayResponse : AnClassesResponse
{
    public List<UUser>? UUser { get; set; }
    public UpdateInfo? UpdateInfo { get; set; }
}

[MemoryPackable]
public partial class UserBirthdayRequest : IClassesRequest
{
    public string? UserBirthday { get; set; }
}

[MemoryPackable]
public partial class UserBirthdayResponse : AnClassesResponse
{
    public List<UUser>? UUser { get; set; }
}

[MemoryPackable]
public partial class ConsentTermRequest : IClassesRequest;

[MemoryPackable]
public partial class ConsentTermResponse : AnClassesResponse;

[MemoryPackable]
public partial class CheckLinkageRequest : IClassesRequest;

[MemoryPackable]
public partial class CheckLinkageResponse : AnClassesResponse
{
    public bool IsLinkage { get; set; }
}

[MemoryPackable]
public partial class LinkageRequest : IClassesRequest
{
    public string? AuthCode { get; set; }
}

[MemoryPackable]
public partial class LinkageResponse : AnClassesResponse;

[MemoryPackable]
public partial class LinkageCancelRequest : IClassesRequest;

[MemoryPackable]
public partial class LinkageCancelResponse : AnClassesResponse;

[MemoryPackable]
public partial class StoreLeadRequest : IClassesRequest;

[MemoryPackable]
public partial class StoreLeadResponse : AnClassesResponse
{
    public List<UUser>? UUser { get; set; }
}

[MemoryPackable]
public partial class StoreTransitionRequest : IClassesRequest;

[MemoryPackable]
public partial class StoreTransitionResponse : AnClassesResponse
{
    public List<UUser>? UUser { get; set; }
}

[MemoryPackable]
public partial class IndividualmessageRequest : IClassesRequest
{
    public long IndividualMessageId { get; set; }
}

[MemoryPackable]
public partial class IndividualmessageResponse : AnClassesResponse
{
    public List<UIndividualMessage>? UIndividualMessage { get; set; }
}
