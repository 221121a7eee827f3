/*
 * Prepares another player's profile and wires its follow buttons. The detail is requested first,
 * since the rank, the favourite card and the kind of illustration come from it.
 */
using Pelso.SystemManager.HttpRequest.User;

namespace Pelso.Scene;

public sealed class FriendProfileTopPresenter(Roles roles, FriendModel friendModel, bool isFriend) : PresenterBase(roles)
{
    readonly FriendProfileTopModelImageData _modelImage = roles.Model<FriendProfileTopModelImageData>();
    readonly FriendProfileTopView _viewMain = roles.View<FriendProfileTopView>();

    public override async Task Prepare(CancellationToken cancellationToken)
    {
        var detail = (await APIFriendProfile.Request(friendModel, cancellationToken)).FriendDetail;
        _modelImage.ModelCard = detail.FavoriteCardModel;
        // ModelCard is set before the pictures are loaded, and SpriteOf is asked only after this
        // wait.
        await Task.WhenAll(_viewMain.SetFriend(friendModel, detail.UserRank, Token), _modelImage.LoadPictures(Token));
        _viewMain.Illust.ShowStill(_modelImage.SpriteOf(detail.PlayerProfileIllustType));
        _viewMain.SetActiveFollowButton(!isFriend);
        // The buttons swap only after the request has returned; if it throws, they stay as they
        // were.
        Bind(_viewMain.OnClickButtonFollow, async () =>
        {
            await APIFriendFollow.Request(friendModel.UserId, Token);
            _viewMain.SetActiveFollowButton(false);
        }, DialogButtonSEType.Confirm);
        Bind(_viewMain.OnClickButtonUnFollow, async () =>
        {
            await APIFriendUnfollow.Request(friendModel.UserId, Token);
            _viewMain.SetActiveFollowButton(true);
        });
    }
}
