/*
 * Shows a held entry as a cell and, for recovery items, also what is restored and how much. The
 * derived panel writes its two extra values and then calls the base SetItem for the rest, so the
 * code that fills a list can treat both panels alike.
 */
namespace Pelso.Scene.Item.ItemList;

public class ItemListItemPanel : Component
{
    [Field] IconItemView _icon = null!;
    [Field] OskorButton _panel = null!;
    [Field] CommonUISptiteNum01View _possesionItemNum = null!;
    [Field] Text _itemName = null!;

    readonly LatestLoad _picture = new();

    public Observable<Unit> OnClickItemIcon => _icon.OnClickIcon.Merge(_panel.OnClickAsObservable());

    public virtual Task SetItem(ItemListItemData entry, CancellationToken cancellationToken)
    {
        // The count goes to _possesionItemNum, so the icon's own is hidden.
        _icon.HideItemNum();
        _possesionItemNum.SetValue(Math.Min(entry.Num, ItemListItemData.MostShown));
        _itemName.Value = entry.Name;
        return _picture.Show(this, entry.IconImagePath, _icon.SetItemSprite, cancellationToken);
    }
}

public sealed class ItemListRecoveryItemPanel : ItemListItemPanel
{
    [Field] CommonUISptiteNum01View _recoveryAmount = null!;
    [Field] Text _itemEffectType = null!;

    public static bool IsForBp(ItemModel item) => item.EffectType is CItemEffectType.ItemRecoveryBPLarge or CItemEffectType.ItemRecoveryBPSmall;

    public override Task SetItem(ItemListItemData entry, CancellationToken cancellationToken)
    {
        // The entry must have been built from an ItemModel; any other kind has null here and
        // throws.
        _itemEffectType.Value = StringCategory.UIItemList.Text(IsForBp(entry.ItemModel!) ? "BPRecovery" : "RPRecovery");
        _recoveryAmount.SetValue(entry.ItemModel!.EffectValue);
        return base.SetItem(entry, cancellationToken);
    }
}
