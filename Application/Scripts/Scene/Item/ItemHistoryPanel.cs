/*
 * Shows one row of the log of received things, as a card icon or as an item icon. SetPanel decides
 * by the reward type which of the two is active, writes the texts at once and returns the task
 * that loads the picture.
 */
using System.Globalization;
using Pelso.SystemManager.HttpRequest.Item;

namespace Pelso.Scene.Item.ItemList;

/// <summary>One thing that was received, with its way and its date.</summary>
public sealed class ItemHistoryPanel : Component
{
    [Field] IconItemView _itemView = null!;
    [Field] CardIcon01View _cardIcon01View = null!;
    [Field] Text _name = null!;
    [Field] Text _detail = null!;
    [Field] Text _date = null!;

    readonly LatestLoad _picture = new();

    public static string GetRouteText(APIItemHistory.ItemGetLogInfo row) => RouteText.OfHistory(row.RouteType, row.RouteOptionId, row.RouteMessage);

    public Task SetPanel(APIItemHistory.ItemGetLogInfo row, CancellationToken cancellationToken)
    {
        var isCard = row.RewardType == CCommonRewardType.Card;
        // Null also for a card that isn't found; then both icons are hidden, the name is empty and
        // there is nothing to load.
        var card = isCard ? DomainModelManager.GetCardModel(row.OptionId) : null;
        _itemView.Object.SetActive(!isCard);
        _cardIcon01View.Object.SetActive(card != null);
        _detail.Value = GetRouteText(row);
        // The slash and the colon in a format stand for the culture's separators, so the invariant
        // culture is what keeps them as written.
        _date.Value = row.InsDate.ToString("yyyy/MM/dd HH:mm", CultureInfo.InvariantCulture);
        if (isCard)
        {
            _name.Value = card == null ? "" : StringCategory.UICommonDialog.Text("CardName", card.CardName, card.CharaModel.CharaName);
            return card == null ? Task.CompletedTask : _cardIcon01View.SetCardModel(card, cancellationToken);
        }
        _name.Value = IconItemView.GetRewradName(row.RewardType, row.OptionId);
        _itemView.SetItemNum(row.Num);
        return _picture.Show(this, IconItemView.GetIconPath(row.RewardType, row.OptionId), _itemView.SetItemSprite, cancellationToken);
    }
}
