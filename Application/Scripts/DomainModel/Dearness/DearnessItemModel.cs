/*
 * Joins a present's fixed data with the number the player holds. SetUDearnessItem swaps the
 * player's row, and Num and HasItem follow it at once.
 */
namespace Pelso.DomainModel;

/// <summary>A present that raises affinity.</summary>
public sealed class DearnessItemModel(MDearnessItem mDearnessItem, UDearnessItem? uDearnessItem, string itemName, string itemDetail)
    : DomainModelBase<DearnessItemModel>
{
    public override long ID => DearnessItemId;
    public long DearnessItemId => mDearnessItem.DearnessItemId;
    public string ItemName => itemName;
    public string ItemDetail => itemDetail;
    public int MaxNum => mDearnessItem.MaxNum;
    public int Num => uDearnessItem?.Num ?? 0;
    /// <summary>
    /// A row with a count of 0 is treated like no row at all: the present is not held.
    /// </summary>
    public bool HasItem => Num > 0;
    public CItemRarity Rarity => mDearnessItem.Rarity.As<CItemRarity>();
    public CItemExpirationType ExpirationType => mDearnessItem.ExpirationType.As<CItemExpirationType>();
    public DateTimeOffset ExpirationDate => mDearnessItem.ExpirationDate;
    public long SortNo => mDearnessItem.SortNo;

    public void SetUDearnessItem(UDearnessItem? row) => uDearnessItem = row;

    /// <summary>
    /// Matches by character group, so the variants of one person share their favourites. A present
    /// without a character list is nobody's favourite.
    /// </summary>
    public bool IsFavorite(long charaGroupId) => mDearnessItem.MDearnessItemChara?.Exists(c => c.CharaGroupId == charaGroupId) ?? false;

    public string GetDearnessItemIconPath() =>
        PelsoPathGetter.GetItemIconPath(CCommonRewardType.DearnessItem, mDearnessItem.DearnessItemImgVariationId);
}

public sealed class DearnessItemModelCollection : DomainModelCollectionBase<DearnessItemModel, DearnessItemModelCollection>
{
    /// <summary>
    /// Reorders this collection itself and returns nothing; presents with equal SortNo may end up
    /// in any order among themselves.
    /// </summary>
    public void SortBySortNo() => Sort((a, b) => a.SortNo.CompareTo(b.SortNo));
}

public static class DearnessItemModelCollectionUtil
{
    public static DearnessItemModelCollection ToCollection(this IEnumerable<DearnessItemModel> models) => [.. models];
}
