/*
 * Joins an item's master row with the number the player holds. The description is completed once
 * at construction, while the number follows the player row that SetUItem replaces. Expiry is
 * reported as a type and a date and is not tested here.
 */
namespace Pelso.DomainModel;

public sealed class ItemModel(MItem mItem, UItem? uItem, string itemName, string itemDetail) : DomainModelBase<ItemModel>
{
    public override long ID => mItem.ItemId;
    public string ItemName => itemName;
    /// <summary>
    /// Puts the effect value into placeholder {0}: "Restores {0}" with 50 becomes "Restores 50". A
    /// stray brace in the text makes the constructor throw a FormatException.
    /// </summary>
    public string ItemDetail { get; } = string.Format(itemDetail, mItem.EffectValue);
    public int MaxNum => mItem.MaxNum;
    public int Num => uItem?.Num ?? 0;
    /// <summary>
    /// A row with Num 0 counts as not held.
    /// </summary>
    public bool HasItem => Num > 0;
    public CItemRarity Rarity => mItem.Rarity.As<CItemRarity>();
    public CItemEffectType EffectType => mItem.EffectType.As<CItemEffectType>();
    public int EffectValue => mItem.EffectValue;
    public CItemExpirationType ExpirationType => mItem.ExpirationType.As<CItemExpirationType>();
    public DateTimeOffset ExpirationDate => mItem.ExpirationDate;
    public long SortNo => mItem.SortNo;

    public void SetUItem(UItem? row) => uItem = row;

    public string GetItemIconPath() => PelsoPathGetter.GetItemIconPath(CCommonRewardType.Item, mItem.ItemImgVariationId);
    public string GetIconExchangePath() => PelsoPathGetter.GetIconExchangePath(CCommonRewardType.Item, mItem.ItemImgVariationId);
}

public sealed class ItemModelCollection : DomainModelCollectionBase<ItemModel, ItemModelCollection>
{
    /// <summary>
    /// Sorts this collection in place, so other holders of the same collection see the new order
    /// too.
    /// </summary>
    public void SortBySortNo() => Sort((a, b) => a.SortNo.CompareTo(b.SortNo));
}

public static class ItemModelCollectionUtil
{
    public static ItemModelCollection ToCollection(this IEnumerable<ItemModel> models) => [.. models];
}
