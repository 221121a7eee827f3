/*
 * Shows one held entry as a cell with icon, name and count. SetItem writes the count and the name
 * at once and returns the task of the picture's load.
 */
namespace Pelso.Scene.InventoryList;

public class ItemListItemPanel : Component
{
    [Field] IconItemView _icon = null!;
    [Field] OskorButton _panel = null!;
    [Field] CommonUISptiteNum01View _possesionItemNum = null!;
    [Field] Text _itemName = null!;

    readonly LatestLoad _picture = new();

    /// <summary>
    /// A click on the icon and one on the panel count alike.
    /// </summary>
    public Observable<Unit> OnClickItemIcon => _icon.OnClickIcon.Merge(_panel.OnClickAsObservable());

    public virtual Task SetItem(ItemListItemData entry, CancellationToken cancellationToken)
    {
        _icon.HideItemNum();
        _possesionItemNum.SetValue(Math.Min(entry.Num, ItemListItemData.MostShown));
        _itemName.Value = entry.Name;
        return _picture.Show(this, entry.IconImagePath, _icon.SetItemSprite, cancellationToken);
    }
}
