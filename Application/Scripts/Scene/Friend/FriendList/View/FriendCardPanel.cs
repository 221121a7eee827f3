/*
 * Shows a friend's leader card in a list row: names, level and icon, with the class icon added
 * when the list is sorted by character.
 */
using Pelso.Scene.Dialog.SortFilter;

namespace Pelso.Scene;

public sealed class FriendCardPanel : Component
{
    [Field] CardIcon01View _cardIcon = null!;
    [Field] Text _charaName = null!;
    [Field] Text _cardName = null!;
    [Field] CommonUISptiteNum01View _level = null!;

    /// <summary>
    /// One instance serves the repeated loads of this panel, since a row may be refilled for
    /// another friend.
    /// </summary>
    readonly LatestLoad _picture = new();

    public Task SetPanel(FriendModel friend, SortType sortType, CancellationToken cancellationToken)
    {
        var card = friend.LeaderCardInfo.CardModel;
        _cardName.Value = StringCategory.UICommonDialog.Text("CardName", card.CardName, "");
        _charaName.Value = card.CharaModel.CharaName;
        _level.SetValue(friend.LeaderCardInfo.CardLv);
        // The returned task covers the picture only; the texts, level and class icon are set
        // before the method returns.
        var loading = _cardIcon.SetFriendCard(friend.LeaderCardInfo, _picture, cancellationToken);
        _cardIcon.ShowClassIconImg(sortType == SortType.Character);
        if (sortType == SortType.Character) _cardIcon.SetClassLog(card.CharaModel.ClassModel.ClassType);
        return loading;
    }
}
