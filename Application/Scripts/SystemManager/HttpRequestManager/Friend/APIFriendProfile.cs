/*
 * Loads another player's profile and the pictures it shows. Request joins the FriendModel the
 * caller already holds with the user row from the server into one FriendDetail. It then collects
 * the paths that this detail calls for, and returns only after their download has been awaited.
 */
using Api.App.Classes.Friend;

namespace Pelso.SystemManager.HttpRequest.User;

public static class APIFriendProfile
{
    public sealed record Result(FriendDetail FriendDetail);

    /// <summary>
    /// Name, rank, birthdays and comment come from the fresh user row; last access, honors, the
    /// leader card and the lent stone come from the given friend, and are as old as that model.
    /// </summary>
    public sealed class FriendDetail(FriendModel friend, UUser user)
    {
        public long UserId => user.UserId;
        public long OpenId => user.OpenId;
        public int UserRank => user.UserRank;
        public string UserName => user.UserName ?? "";
        public string PlayerName => user.PlayerName ?? "";
        public CFirstPersonType FirstPersonType => user.FirstPersonType.As<CFirstPersonType>();
        public CPlayerProfileIllustType PlayerProfileIllustType => user.PlayerProfileIllustType.As<CPlayerProfileIllustType>();
        public string UserBirthday => user.UserBirthday ?? "";
        public string PlayerBirthday => user.PlayerBirthday ?? "";
        public string ProfileComment => user.Comment ?? "";
        public DateTimeOffset InsDate => user.InsDate;
        public DateTimeOffset LastAccessDate => friend.LastAccessDate;
        public FriendModel.CardInfo LeaderCardInfo => friend.LeaderCardInfo;
        public FriendModel.ChaostoneInfo RentalChaostoneInfo => friend.RentalChaostoneInfo;
        public HonorModel? HonorModel1 => friend.HonorModel1;
        public HonorModel? HonorModel2 => friend.HonorModel2;
        /// <summary>
        /// Looked up once at construction and replaceable afterwards. HasMovingPicture reads the
        /// current value, so setting another card can change its answer.
        /// </summary>
        public CardModel? FavoriteCardModel { get; set; } = DomainModelManager.GetCardModel(user.FavoriteCardId);

        /// <summary>Of the friend's cards only the one that is lent tells its limit breaks.</summary>
        public bool HasMovingPicture => PlayerProfileIllustType != CPlayerProfileIllustType.Card
            && FavoriteCardModel?.CardId == LeaderCardInfo.CardId && FavoriteCardModel.HasChaostoneMovieAt(LeaderCardInfo.Evolution);
    }

    public static async Task<Result> Request(FriendModel friendModel, CancellationToken cancellationToken)
    {
        var response = await FriendApi.Profile.Send(new() { UserId = friendModel.UserId }, cancellationToken);
        // The answer holds a list of users; the first is taken, and an empty list throws.
        var detail = new FriendDetail(friendModel, response.UUser![0]);
        var favorite = detail.FavoriteCardModel;
        // Null unless the moving picture may be shown, which turns both prefab paths below into
        // nulls that Download skips. A favorite card 7 beside a leader card 9 gives null; with
        // card 7 in both, the leader's Evolution decides.
        var moving = detail.HasMovingPicture ? favorite : null;
        await FriendPictures.Download(
        [
            detail.HonorModel1?.GetLogoHonorPath(), detail.HonorModel2?.GetLogoHonorPath(),
            detail.LeaderCardInfo.GetCard01Path(), detail.RentalChaostoneInfo.GetChaostone01Path(),
            favorite?.GetCard03Path(), favorite?.GetChaostone03Path(CResearchEdEpType.EdEp1), favorite?.GetChaostone03Path(CResearchEdEpType.EdEp2),
            moving?.GetChaostone07PrefabPath(CResearchEdEpType.EdEp1), moving?.GetChaostone07PrefabPath(CResearchEdEpType.EdEp2),
        ], cancellationToken);
        return new(detail);
    }
}
