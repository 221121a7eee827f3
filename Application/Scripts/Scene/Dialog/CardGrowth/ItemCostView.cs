/*
 * Shows one item of a growth's cost with its icon, name and two counts, and attaches the item's
 * detail popup to the icon. The returned task covers the icon's loading; the texts are set at
 * once.
 */
using Pelso.Scene.Torix;

namespace Pelso.Scene.Dialog;

public sealed class ItemCostView : Component
{
    [Field] IconItemView _iconItem = null!;
    [Field] Text _itemName = null!;
    [Field] TorixCardSpriteItemNumView _itemCount = null!;

    public Task Show(ItemCost cost, Transform popUpContent, CancellationToken cancellationToken)
    {
        _itemName.Value = cost.ItemModel.ItemName;
        // The order is decided by the ItemCost: owned 3 of needed 5 gives 3 and 5 through
        // OwnedOfNeeded, but 5 and 3 through NeededOfOwned.
        _itemCount.SetValue(cost.First, cost.Second);
        _itemCount.SetTextColor(cost.IsShort ? 1 : 0);
        // The counts stand beside the icon, so its own number would be a second, confusing figure.
        _iconItem.HideItemNum();
        PopUpDialogItemDetail.SetUp(_iconItem, cost.ItemModel, popUpContent, cancellationToken);
        return _iconItem.SetItemIcon(cost.ItemModel, cancellationToken);
    }
}
