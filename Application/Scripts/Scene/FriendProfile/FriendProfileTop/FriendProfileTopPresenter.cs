/*
 * Fills another player's profile and handles following and unfollowing. Prepare requests the
 * detail, writes the texts, then loads icons, honours and illustration side by side. Name, comment
 * and lent items come from the FriendModel passed in, while the rank and illustration come from
 * the requested detail. The follow buttons are set and bound only once those loads have finished.
 */
using Pelso.Scene.PlayerProfile.PlayerProfileTop;
using Pelso.SystemManager.HttpRequest.User;

namespace Pelso.Scene;

public sealed class FriendProfileTopPresenter(Roles roles, FriendModel friendModel, bool isFriend) : PresenterBase(roles)
{
    readonly FriendProfileTopModelImageData _modelImage = roles.Model<FriendProfileTopModelImageData>();
    readonly FriendProfileTopView _viewMain = roles.View<FriendProfileTopView>();

    public override Task Prepare(CancellationToken cancellationToken) => InitAgent(cancellationToken);

    async Task InitAgent(CancellationToken cancellationToken)
    {
        var detail = (await APIFriendProfile.Request(friendModel, cancellationToken)).FriendDetail;
        _viewMain.SpriteNumRank.SetValue(detail.UserRank);
        _viewMain.TextUserName.Text = friendModel.UserName;
        _viewMain.SetComment(friendModel.Comment);
        _viewMain.SetLastLogInDate(friendModel);
        _viewMain.NameLentCard(friendModel.LeaderCardInfo.CardModel);
        _viewMain.NameLentChaostone(friendModel.RentalChaostoneInfo.CardModel);
        // If one of these loads fails, the await throws and the follow buttons below are never
        // bound.
        await Task.WhenAll(SetFriendCardIcon(), SetFriendChaostoneIcon(), SetFriendImage(detail), _viewMain.SetHonor(friendModel, Token));
        // isFriend gives the starting state only; later changes show in the buttons and not in
        // this value.
        _viewMain.SetActiveFollowButton(!isFriend);
        Bind(_viewMain.OnClickButtonFollow, async () =>
        {
            await APIFriendFollow.Request(friendModel.UserId, Token);
            // Reached only if the request succeeded, so a failed one leaves the follow button in
            // place.
            _viewMain.SetActiveFollowButton(false);
        }, DialogButtonSEType.Confirm);
        Bind(_viewMain.OnClickButtonUnFollow, async () =>
        {
            await APIFriendUnfollow.Request(friendModel.UserId, Token);
            _viewMain.SetActiveFollowButton(true);
        });
    }

    Task SetFriendCardIcon() => _viewMain.CardIcon.SetFriendCard(friendModel.LeaderCardInfo, new(), Token);
    Task SetFriendChaostoneIcon() => _viewMain.ChaostoneIcon.SetFriendChaostone(friendModel.RentalChaostoneInfo, new(), Token);

    /// <summary>
    /// Shows the still picture first, so there is something to see while the moving one loads over
    /// it.
    /// </summary>
    async Task SetFriendImage(APIFriendProfile.FriendDetail detail)
    {
        _modelImage.ModelCard = detail.FavoriteCardModel;
        await _modelImage.LoadPictures(Token);
        _viewMain.Illust.ShowStill(_modelImage.SpriteOf(detail.PlayerProfileIllustType));
        // Without a moving picture the still one is the final state and the animation view is not
        // touched.
        if (!detail.HasMovingPicture) return;
        var ending = PlayerProfileTopModelImageData.EndingOf(detail.PlayerProfileIllustType);
        // Relies on HasMovingPicture being true only when there is a favourite card, as the path
        // is taken from that card.
        await _viewMain.AnimationView.SetAnim(detail.FavoriteCardModel!.GetChaostone07Path(ending), Token);
    }
}
