/*
 * Flattens four kinds of model into one record, so that panels and dialogs can show them alike.
 * Each constructor copies the values as they are at that moment and keeps its source in the
 * property of its kind, leaving the other three null. A later change of the count in the model
 * doesn't reach an entry that is already built.
 */
namespace Pelso.Scene.InventoryList;

/// <summary>Something that is held, of whichever kind, as it is at this moment.</summary>
/// <param name="Limit">none for what never expires</param>
public sealed record ItemListItemData(ItemType ItemType, string Name, string Description, int Num, string IconImagePath, long SortNo, DateTimeOffset? Limit)
{
    /// <summary>
    /// Panels cap the count they display with this; Num keeps the full count, so 12000 held shows
    /// as 9999.
    /// </summary>
    public const int MostShown = 9999;

    /// <summary>
    /// An unlimited item gets a null Limit whatever its ExpirationDate holds, so readers need to
    /// test Limit alone.
    /// </summary>
    public ItemListItemData(ItemModel item) : this(ItemType.Item, item.ItemName, item.ItemDetail, item.Num, item.GetItemIconPath(), item.SortNo,
        item.ExpirationType == CItemExpirationType.Unlimited ? null : item.ExpirationDate) => ItemModel = item;

    public ItemListItemData(GashaTicketModel ticket) : this(ItemType.GashaTicket, ticket.ItemName, ticket.ItemDetail, ticket.Num, ticket.GetItemIconPath(),
        ticket.SortNo, ticket.ExpirationType == CItemExpirationType.Unlimited ? null : ticket.ExpirationDate) => GashaTicketModel = ticket;

    public ItemListItemData(DearnessItemModel gift) : this(ItemType.Dearness, gift.ItemName, gift.ItemDetail, gift.Num, gift.GetDearnessItemIconPath(),
        gift.SortNo, gift.ExpirationType == CItemExpirationType.Unlimited ? null : gift.ExpirationDate) => DearnessItemModel = gift;

    /// <summary>
    /// Stickers have an expiration enum of their own, so the test for unlimited differs from the
    /// other kinds.
    /// </summary>
    public ItemListItemData(StickerModel sticker) : this(ItemType.Sticker, sticker.StickerName, sticker.StickerDetail, sticker.Num, sticker.GetItemIconPath(),
        sticker.SortNo, sticker.ExpirationType == CExchangeStickerExpirationType.Unlimited ? null : sticker.ExpirationDate) => StickerModel = sticker;

    public ItemModel? ItemModel { get; }
    public GashaTicketModel? GashaTicketModel { get; }
    public DearnessItemModel? DearnessItemModel { get; }
    public StickerModel? StickerModel { get; }
}
