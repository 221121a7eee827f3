/*
 * Fills one row of the friend list and remembers whether its player is followed. The sort type
 * decides between the card panel and the stone panel, and the row's colour follows the same
 * choice. The follow state can later be changed alone through SetFollowButtons, without loading
 * the row again.
 */
using OskorUI.ColorManagement;
using Pelso.Scene.Dialog.SortFilter;

namespace Pelso.Scene;

/// <summary>One player of the list, with the card or the stone, whichever the list is sorted by.</summary>
public sealed class FriendPanel : Component
{
    [Field] Text _userName = null!;
    [Field] FriendCardPanel _cardPanel = null!;
    [Field] FriendChaostonePanel _chaostonePanel = null!;
    [Field] HonorPlates _honors = null!;
    [Field] OskorButton _followButton = null!;
    [Field] OskorButton _unfollowButton = null!;
    [Field] Text _lastAccessDate = null!;
    [Field] OskorButton _profileButton = null!;
    [Field] OskorColorSetController _colour = null!;

    /// <summary>
    /// Tells a listener of OnClickFollowButton which of the two buttons was showing, as the merged
    /// click carries no value.
    /// </summary>
    public bool IsFollow { get; private set; }

    public Observable<Unit> OnClickFollowButton => _followButton.OnClickAsObservable().Merge(_unfollowButton.OnClickAsObservable());
    public Observable<Unit> OnClickProfileButton => _profileButton.OnClickAsObservable();

    public Task SetPanel(FriendModel friend, SortType sortType, bool isFollow, CancellationToken cancellationToken)
    {
        var showsCard = sortType is SortType.Rarity or SortType.Character or SortType.Level or SortType.Evolution or SortType.LoginDate;
        _userName.Value = friend.UserName;
        _lastAccessDate.Value = LastAccess.Text(friend.LastAccessDate);
        _cardPanel.Object.SetActive(showsCard);
        _chaostonePanel.Object.SetActive(!showsCard);
        // The attribute's number is used directly as the index, so the colour sets must stand in
        // the order of the enum's values.
        _colour.applyingColorSetIndex = (int)(showsCard ? friend.LeaderCardInfo.CardModel.AttributeType1 : friend.RentalChaostoneInfo.AttributeType);
        SetFollowButtons(isFollow);
        // Honours and picture load side by side, and the task ends when both have.
        return Task.WhenAll(_honors.SetHonor(friend.HonorModel1, friend.HonorModel2, cancellationToken),
            showsCard ? _cardPanel.SetPanel(friend, sortType, cancellationToken) : _chaostonePanel.SetPanel(friend, sortType, cancellationToken));
    }

    /// <summary>
    /// Sets the flag and both buttons together, so that exactly one button is active and IsFollow
    /// agrees with it.
    /// </summary>
    public void SetFollowButtons(bool isFollow)
    {
        IsFollow = isFollow;
        _followButton.Object.SetActive(!isFollow);
        _unfollowButton.Object.SetActive(isFollow);
    }
}
