using Pelso.Scene.Dialog;
using Pelso.Scene.Gasha.GashaTop;

namespace Pelso.Scene.Event.EventTop;

/// <summary>A card or an item, with its name and a number of points.</summary>
public sealed class EventRewardView : Component
{
    [Field] IconItemView _itemIcon = null!;
    [Field] CardIcon01View _cardIcon = null!;
    [Field] Text _itemName = null!;
    [Field] EventTopSpriteNum _points = null!;

    public Task Set(EventRewardInfo reward, int points, CancellationToken token)
    {
        var card = reward.CardModel;
        _itemIcon.Object.SetActive(card == null);
        _cardIcon.Object.SetActive(card != null);
        _itemName.Value = reward.Name;
        _points.SetValue(points);
        return card == null ? _itemIcon.SetItemIcon(reward.CommonItemRewardInfo, token) : _cardIcon.SetCardModelNo5(card, token);
    }

    /// <summary>For a long tap.</summary>
    public void OfferDetails(EventRewardInfo reward, Transform popUpLink, CancellationToken token)
    {
        if (reward.CardModel is { } card) _cardIcon.OnLongTapIcon.Bind(() => GashaCardDetailDialog.Open(new(card), token), token);
        else if (reward.CommonItemRewardInfo.RewardType != CCommonRewardType.EventStory)
            PopUpDialogItemDetail.SetUp(_itemIcon, reward.CommonItemRewardInfo, popUpLink, token);
    }
}
