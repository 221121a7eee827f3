/*
 * Shows one reward through either its item icon or its card icon, the other being switched off.
 * What the number means is up to the caller: the next reward and the featured one pass the points
 * still missing, a list row the points required.
 */
namespace Pelso.Scene.Event.EventTop;

/// <summary>A card or an item, with its name and a number of points.</summary>
public sealed class EventRewardView : Component
{
    [Field] IconItemView _itemIcon = null!;
    [Field] CardIcon01View _cardIcon = null!;
    [Field] Text _itemName = null!;
    [Field] EventTopSpriteNum _points = null!;

    public IconItemView ItemIcon => _itemIcon;
    public CardIcon01View CardIcon => _cardIcon;

    public void Set(EventRewardInfo reward, long points)
    {
        _itemIcon.Object.SetActive(!reward.IsTypeCard);
        _cardIcon.Object.SetActive(reward.IsTypeCard);
        _itemName.Value = reward.ItemName;
        _points.SetValue(points);
        // The model decides which icon is filled, while IsTypeCard decides which is visible, so
        // the two have to agree.
        if (reward.CardModel is { } card)
        {
            _cardIcon.SetCardIconNo05WithoutSprite(card);
            _cardIcon.SetCardImg(reward.Icon);
            // At this size nobody could read them.
            _cardIcon.ShwNewIcon(false);
            _cardIcon.ShowNum(false);
        }
        else
        {
            _itemIcon.SetItemIconWithoutTexture(reward.CommonItemRewardInfo);
            _itemIcon.SetItemSprite(reward.Icon);
        }
    }
}
