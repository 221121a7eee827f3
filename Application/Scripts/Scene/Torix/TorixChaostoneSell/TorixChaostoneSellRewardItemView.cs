/*
 * Shows one reward of a sale in its slot, with the item's icon, the number of pieces and a pop-up
 * for its details. The slot is switched on or off before anything loads, so one hidden by an
 * earlier, shorter list comes back.
 */
using Pelso.Scene.Dialog;

namespace Pelso.Scene.Torix.TorixChaostoneSell;

public sealed class TorixChaostoneSellRewardItemView : Component
{
    [Field] IconItemView _iconItemView = null!;

    /// <summary>A slot whose item is unknown stays hidden.</summary>
    public async Task InitView(long itemId, int itemNum, Transform popUpDialogContent, CancellationToken cancellationToken)
    {
        var item = DomainModelManager.GetItemModel(itemId);
        Object.SetActive(item != null);
        if (item == null) return;
        PopUpDialogItemDetail.SetUp(_iconItemView, item, popUpDialogContent, cancellationToken);
        await _iconItemView.SetItemIcon(item, cancellationToken);
        _iconItemView.SetItemNum(itemNum);
    }
}
