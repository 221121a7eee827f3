/*
 * Lists what the player holds as uniform entries, each of which knows its tab. Held goes through
 * the four model collections, keeps what is held and wraps it by the constructor of its kind,
 * which copies the values of that moment. Tab then derives the tab from the kind and, for an item,
 * from the number of its effect.
 */
namespace Pelso.Scene.Item.ItemList;

public enum ItemType { Item, GashaTicket, Dearness, Sticker }

/// <summary>Something that is held, of whichever kind, as it is at this moment.</summary>
/// <param name="Limit">none for what never expires</param>
public sealed record ItemListItemData(ItemType ItemType, string Name, string Description, int Num, string IconImagePath, long SortNo, DateTimeOffset? Limit)
{
    /// <summary>
    /// A cap for display only; Num isn't cut.
    /// </summary>
    public const int MostShown = 9999;

    /// <summary>
    /// The one constructor that keeps its model, since Tab and the recovery panel read the effect
    /// from it.
    /// </summary>
    public ItemListItemData(ItemModel item) : this(ItemType.Item, item.ItemName, item.ItemDetail, item.Num, item.GetItemIconPath(), item.SortNo,
        item.ExpirationType == CItemExpirationType.Unlimited ? null : item.ExpirationDate) => ItemModel = item;

    /// <summary>
    /// Held puts tickets before items and then sorts with OrderBy, which is stable; that is how a
    /// ticket stays ahead of an item with the same SortNo.
    /// </summary>
    public ItemListItemData(GashaTicketModel ticket) : this(ItemType.GashaTicket, ticket.ItemName, ticket.ItemDetail, ticket.Num, ticket.GetItemIconPath(),
        ticket.SortNo, ticket.ExpirationType == CItemExpirationType.Unlimited ? null : ticket.ExpirationDate) { }

    public ItemListItemData(DearnessItemModel gift) : this(ItemType.Dearness, gift.ItemName, gift.ItemDetail, gift.Num, gift.GetDearnessItemIconPath(),
        gift.SortNo, gift.ExpirationType == CItemExpirationType.Unlimited ? null : gift.ExpirationDate) { }

    /// <summary>
    /// Held adds stickers after the gifts; both keep the order of their collections, whatever their
    /// SortNo.
    /// </summary>
    public ItemListItemData(StickerModel sticker) : this(ItemType.Sticker, sticker.StickerName, sticker.StickerDetail, sticker.Num, sticker.GetItemIconPath(),
        sticker.SortNo, sticker.ExpirationType == CExchangeStickerExpirationType.Unlimited ? null : sticker.ExpirationDate) { }

    /// <summary>
    /// Null for tickets, gifts and stickers. Tab relies on this: a ticket's effect is then null as
    /// well, which matches no comparison, so it falls through to the other tab. Among items, effect
    /// 0 has no tab, 10 is Recovery, 11 and 20 are other, and 21 is strengthen.
    /// </summary>
    public ItemModel? ItemModel { get; }

    /// <summary>The tab that lists it; none lists an item without an effect.</summary>
    public ItemListView.InventoryListTabType? Tab => (ItemType, (int?)ItemModel?.EffectType) switch
    {
        (ItemType.Dearness, _) => ItemListView.InventoryListTabType.dearness,
        (ItemType.Sticker, _) => ItemListView.InventoryListTabType.exchange,
        (_, <= 0) => null,
        (_, <= 10) => ItemListView.InventoryListTabType.Recovery,
        (_, > 20) => ItemListView.InventoryListTabType.strengthen,
        _ => ItemListView.InventoryListTabType.other,
    };

    /// <summary>Of equal sort numbers, tickets come first.</summary>
    public static IEnumerable<ItemListItemData> Held() =>
    [
        .. DomainModelManager.GetAllGashaTicketModelCollection().Where(static ticket => ticket.HasItem).Select(static ticket => new ItemListItemData(ticket))
            .Concat(DomainModelManager.GetAllItemModelCollection().Where(static item => item.HasItem).Select(static item => new ItemListItemData(item)))
            .OrderBy(static entry => entry.SortNo),
        .. DomainModelManager.GetAllDearnessItemModelCollection().Where(static gift => gift.HasItem).Select(static gift => new ItemListItemData(gift)),
        .. DomainModelManager.GetAllStickerModelCollection().Where(static sticker => sticker.HasSticker).Select(static sticker => new ItemListItemData(sticker)),
    ];
}
