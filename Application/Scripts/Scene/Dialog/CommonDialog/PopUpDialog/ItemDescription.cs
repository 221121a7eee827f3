/*
 * Turns an item or a reward into a name, a detail text and a limit text. For a reward, the kind
 * picks the model to look up by OptionId. When that lookup gives null, the guarded case does not
 * match and the switch falls through to null, just as for a kind not listed. Callers therefore
 * have to handle null for rewards, while an item always gives a description or throws on an
 * unknown expiration type.
 */
using static Pelso.SystemManager.DomainModelManager;
using InvalidEnumArgumentException = System.ComponentModel.InvalidEnumArgumentException;

namespace Pelso.Scene.Dialog;

/// <summary>What there is to read about an item or a reward.</summary>
public sealed record ItemDescription(string Name, string Detail, string Limit)
{
    /// <summary>
    /// Stands in the limit's place for things that do not run out; it is looked up on each use, not
    /// kept.
    /// </summary>
    static string Endless => StringCategory.UICommon.Text("None");

    public static ItemDescription Of(ItemModel item) => new(item.ItemName, item.ItemDetail, LimitOf(item.ExpirationType, item.ExpirationDate));

    /// <returns>none for a kind that has no words, and for a thing that does not exist</returns>
    public static ItemDescription? Of(ICommonItemRewardInfo reward) => reward.RewardType switch
    {
        CCommonRewardType.DiamondFree or CCommonRewardType.DiamondPaid => OfCurrency(24),
        CCommonRewardType.Coin => OfCurrency(25),
        CCommonRewardType.Item when GetItemModel(reward.OptionId) is { } item => Of(item),
        CCommonRewardType.DearnessItem when GetDearnessItemModel(reward.OptionId) is { } gift =>
            new(gift.ItemName, gift.ItemDetail, LimitOf(gift.ExpirationType, gift.ExpirationDate)),
        CCommonRewardType.GashaTicket when GetGashaTicketModel(reward.OptionId) is { } ticket =>
            new(ticket.ItemName, ticket.ItemDetail, LimitOf(ticket.ExpirationType, ticket.ExpirationDate)),
        CCommonRewardType.GashaTicketPaid when GetGashaTicketPaidModel(reward.OptionId) is { } ticket =>
            new(ticket.ItemName, ticket.ItemDetail, LimitOf(ticket.ExpirationType, ticket.ExpirationDate)),
        CCommonRewardType.Sticker when GetStickerModel(reward.OptionId) is { } sticker =>
            new(sticker.StickerName, sticker.StickerDetail, LimitOf(sticker.ExpirationType, sticker.ExpirationDate)),
        CCommonRewardType.Honor when GetHonorModel(reward.OptionId) is { } honor => new(honor.HonorName, honor.HonorDetail, Endless),
        CCommonRewardType.CostumeLive2D when GetCostumeLive2DModel(reward.OptionId) is { } costume => new(costume.CostumeName, costume.CostumeDetail, Endless),
        CCommonRewardType.CostumeSD when GetCostumeSDModel(reward.OptionId) is { } costume => new(costume.CostumeName, costume.CostumeDetail, Endless),
        CCommonRewardType.BGM when GetHomeBGMModel(reward.OptionId) is { } music => new(music.BGMName, music.BGMDetail, Endless),
        _ => null,
    };

    /// <summary>
    /// The number picks both texts: 24 reads ItemName24 and ItemDetail24. Free and paid diamonds
    /// share 24, so they read the same.
    /// </summary>
    static ItemDescription OfCurrency(int text) =>
        new(StringCategory.ItemName.Text($"ItemName{text}"), StringCategory.ItemDetail.Text($"ItemDetail{text}"), Endless);

    /// <summary>
    /// The date is used only for the two dated kinds and ignored for Unlimited. A value outside the
    /// three throws, so a new kind must be added here before it can be shown.
    /// </summary>
    static string LimitOf(CItemExpirationType expirationType, DateTimeOffset date) => expirationType switch
    {
        CItemExpirationType.Unlimited => Endless,
        CItemExpirationType.LimitedByDate or CItemExpirationType.LimitedByInsDate => Until(date),
        _ => throw new InvalidEnumArgumentException(nameof(expirationType), (int)expirationType, typeof(CItemExpirationType)),
    };

    /// <summary>
    /// Stickers have an expiration enum of their own; the compiler picks this overload by its type,
    /// and the rules are the same.
    /// </summary>
    static string LimitOf(CExchangeStickerExpirationType expirationType, DateTimeOffset date) => expirationType switch
    {
        CExchangeStickerExpirationType.Unlimited => Endless,
        CExchangeStickerExpirationType.Limited => Until(date),
        _ => throw new InvalidEnumArgumentException(nameof(expirationType), (int)expirationType, typeof(CExchangeStickerExpirationType)),
    };

    /// <summary>
    /// The date is passed to the text as its argument, so the wording around it stays in the string
    /// table.
    /// </summary>
    static string Until(DateTimeOffset date) => StringCategory.UICommon.Text("NumItemLimit001", date);
}
