/*
 * Adds to the shared profile view what only another player's profile has: follow buttons, last
 * access and a moving picture.
 */
using Pelso.Scene.PlayerProfile.PlayerProfileTop;

namespace Pelso.Scene;

public sealed class FriendProfileTopView : PlayerProfileTopViewProfileBase
{
    [Field] OskorButton _buttonFollow = null!;
    [Field] OskorButton _buttonUnFollow = null!;
    [Field] FriendProfileTopAnimationView _animationView = null!;
    [Field] Text _lastAccessDate = null!;

    public FriendProfileTopAnimationView AnimationView => _animationView;
    public Observable<Unit> OnClickButtonFollow => _buttonFollow.OnClickAsObservable();
    public Observable<Unit> OnClickButtonUnFollow => _buttonUnFollow.OnClickAsObservable();

    /// <summary>
    /// The argument says whether following is possible, which is the reverse of being a friend.
    /// True shows the follow button and hides the unfollow button, so one of them is always active.
    /// </summary>
    public void SetActiveFollowButton(bool canFollow)
    {
        _buttonFollow.Object.SetActive(canFollow);
        _buttonUnFollow.Object.SetActive(!canFollow);
    }

    public void SetLastLogInDate(FriendModel friend) => _lastAccessDate.Value = LastAccess.Text(friend.LastAccessDate);

    public Task SetHonor(FriendModel friend, CancellationToken cancellationToken) => Honors.SetHonor(friend.HonorModel1, friend.HonorModel2, cancellationToken);
}
