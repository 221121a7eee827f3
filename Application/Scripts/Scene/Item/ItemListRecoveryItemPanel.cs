/*
 * Adds to the item cell whether a recovery item restores BP or RP, and how much, then leaves name,
 * count and picture to the base SetItem.
 */
using Pelso.Scene.InventoryList;

namespace Pelso.Scene.Item.ItemList;

public sealed class ItemListRecoveryItemPanel : ItemListItemPanel
{
    [Field] CommonUISptiteNum01View _recoveryAmount = null!;
    [Field] Text _itemEffectType = null!;

    /// <summary>
    /// False means only that it is neither BP effect; SetItem labels whatever is left as RP.
    /// </summary>
    public static bool IsForBp(ItemModel item) => item.EffectType is CItemEffectType.ItemRecoveryBPLarge or CItemEffectType.ItemRecoveryBPSmall;

    public override Task SetItem(ItemListItemData entry, CancellationToken cancellationToken)
    {
        _itemEffectType.Value = StringCategory.UIItemList.Text(IsForBp(entry.ItemModel!) ? "BPRecovery" : "RPRecovery");
        _recoveryAmount.SetValue(entry.ItemModel!.EffectValue);
        return base.SetItem(entry, cancellationToken);
    }
}
