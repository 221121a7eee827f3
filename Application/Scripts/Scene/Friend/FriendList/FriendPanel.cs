/*
 * Fills one row of the friend list from a FriendModel. FriendPanel writes the name and last
 * access, then picks by sort type which of its two child panels is shown and filled, the leader
 * card or the lent stone. Either child sets its texts and numbers at once and hands back only the
 * load of its picture, which FriendPanel joins with the honours into a single task. Calling
 * SetPanel again refills the same row for another player.
 */
using Pelso.Scene.Dialog.SortFilter;

namespace Pelso.Scene.Friend.FriendList;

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

    /// <summary>
    /// Both buttons feed one stream that carries no value, so a listener learns that one was
    /// pressed but not which; it has to know the current follow state itself.
    /// </summary>
    public Observable<Unit> OnClickFollowButton => _followButton.OnClickAsObservable().Merge(_unfollowButton.OnClickAsObservable());
    public Observable<Unit> OnClickProfileButton => _profileButton.OnClickAsObservable();

    public Task SetPanel(FriendModel friend, SortType sortType, bool isFollow, CancellationToken cancellationToken)
    {
        // A sort type not named here shows the stone: Level gives the card, Emotion the stone. A
        // new sort type that concerns the card has to be added to this list.
        var showsCard = sortType is SortType.Rarity or SortType.Character or SortType.Level or SortType.Evolution or SortType.LoginDate;
        _userName.Value = friend.UserName;
        _lastAccessDate.Value = LastAccess.Text(friend.LastAccessDate);
        _cardPanel.Object.SetActive(showsCard);
        _chaostonePanel.Object.SetActive(!showsCard);
        _followButton.Object.SetActive(!isFollow);
        _unfollowButton.Object.SetActive(isFollow);
        // Only the visible child is filled, so the hidden one keeps what an earlier call left in
        // it.
        return Task.WhenAll(_honors.SetHonor(friend.HonorModel1, friend.HonorModel2, cancellationToken),
            showsCard ? _cardPanel.SetPanel(friend, sortType, cancellationToken) : _chaostonePanel.SetPanel(friend, sortType, cancellationToken));
    }
}

public sealed class FriendCardPanel : Component
{
    [Field] CardIcon01View _cardIcon = null!;
    [Field] Text _charaName = null!;
    [Field] Text _cardName = null!;
    [Field] CommonUISptiteNum01View _level = null!;

    /// <summary>
    /// Lives as long as the panel, so repeated calls of SetPanel hand the same instance to the
    /// icon's load.
    /// </summary>
    readonly LatestLoad _picture = new();

    public Task SetPanel(FriendModel friend, SortType sortType, CancellationToken cancellationToken)
    {
        var card = friend.LeaderCardInfo.CardModel;
        _cardName.Value = StringCategory.UICommonDialog.Text("CardName", card.CardName, "");
        _charaName.Value = card.CharaModel.CharaName;
        _level.SetValue(friend.LeaderCardInfo.CardLv);
        // Not awaited here, so the class icon below is set without waiting for the picture.
        var loading = _cardIcon.SetFriendCard(friend.LeaderCardInfo, _picture, cancellationToken);
        _cardIcon.ShowClassIconImg(sortType == SortType.Character);
        if (sortType == SortType.Character) _cardIcon.SetClassLog(card.CharaModel.ClassModel.ClassType);
        return loading;
    }
}

public sealed class FriendChaostonePanel : Component
{
    [Field] ChaostoneIcon01View _chaostoneIcon = null!;
    [Field] CommonUISptiteNum01View _totalEmotions = null!;
    [Field] CommonUISptiteNum01View _redEmotions = null!;
    [Field] CommonUISptiteNum01View _blueEmotions = null!;
    [Field] CommonUISptiteNum01View _yellowEmotions = null!;
    [Field] CommonUISptiteNum01View _greenEmotions = null!;

    readonly LatestLoad _picture = new();

    public Task SetPanel(FriendModel friend, SortType sortType, CancellationToken cancellationToken)
    {
        var stone = friend.RentalChaostoneInfo;
        int ValueOf(CAttributeType colour) => stone.AttributeValueSet.GetAttributeValue(colour).Value;
        _totalEmotions.SetValue(stone.Score);
        _redEmotions.SetValue(ValueOf(CAttributeType.Red));
        _blueEmotions.SetValue(ValueOf(CAttributeType.Blue));
        _yellowEmotions.SetValue(ValueOf(CAttributeType.Yellow));
        _greenEmotions.SetValue(ValueOf(CAttributeType.Green));

        var loading = _chaostoneIcon.SetFriendChaostone(stone, _picture, cancellationToken);
        // These three sort types leave before any power is turned on. Emotion gets the total only,
        // and the others get the total and the value of the stone's own colour.
        if (sortType is SortType.Attribute or SortType.ChaostoneRank or SortType.ChaostoneCharacter) return loading;
        _chaostoneIcon.EnableTotalCombatPower();
        // For a red stone whose red value is 120, this passes 120 and Red.
        if (sortType != SortType.Emotion) _chaostoneIcon.SetEmotionPower(ValueOf(stone.AttributeType), stone.AttributeType);
        return loading;
    }
}
