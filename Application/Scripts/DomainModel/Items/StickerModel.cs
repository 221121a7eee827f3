/*
 * Joins an exchange sticker's master row with the number the player holds. SetUExchangeSticker
 * replaces the player row, after which Num and HasSticker give the new state. Names and
 * descriptions come in ready-made through the constructor and are not formatted here.
 */
namespace Pelso.DomainModel;

public sealed class StickerModel(
    MExchangeSticker mExchangeSticker, UExchangeSticker? uExchangeSticker, string stickerName, string stickerDetail)
    : DomainModelBase<StickerModel>
{
    public override long ID => ExchangeStickerId;
    public long ExchangeStickerId => mExchangeSticker.ExchangeStickerId;
    public string StickerName => stickerName;
    public string StickerDetail => stickerDetail;
    /// <summary>
    /// Filled from the row's ExchangeStickerCategory, despite the different name.
    /// </summary>
    public CExchangeStickerCategory RibbonType => mExchangeSticker.ExchangeStickerCategory.As<CExchangeStickerCategory>();
    public CExchangeStickerExpirationType ExpirationType => mExchangeSticker.ExpirationType.As<CExchangeStickerExpirationType>();
    /// <summary>
    /// Returned whatever ExpirationType says, so check the type before relying on the date.
    /// </summary>
    public DateTimeOffset ExpirationDate => mExchangeSticker.ExpirationDate;
    public int Num => uExchangeSticker?.Num ?? 0;
    /// <summary>
    /// Goes by the number and not by the row, so a sticker spent down to 0 reads as not held.
    /// </summary>
    public bool HasSticker => Num > 0;
    public long SortNo => mExchangeSticker.SortNo;

    public void SetUExchangeSticker(UExchangeSticker? row) => uExchangeSticker = row;

    public string GetItemIconPath() => PelsoPathGetter.GetItemIconPath(CCommonRewardType.Sticker, mExchangeSticker.ExchangeStickerImgVariationId);
    /// <summary>
    /// Uses the same image variation as GetItemIconPath, but a path getter made for stickers that
    /// takes no reward type.
    /// </summary>
    public string GetExchangeIconPath() => PelsoPathGetter.GetIconExchangeStickerPath(mExchangeSticker.ExchangeStickerImgVariationId);
}

public sealed class StickerModelCollection : DomainModelCollectionBase<StickerModel, StickerModelCollection>;

public static class StickerModelCollectionUtil
{
    public static StickerModelCollection ToCollection(this IEnumerable<StickerModel> models) => [.. models];
}
