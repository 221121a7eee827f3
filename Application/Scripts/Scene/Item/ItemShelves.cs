/*
 * Chooses and orders what each tab of the item list shows. Entries reads the model collections
 * anew at each call, keeps what is held and wraps it. Gifts and stickers have a tab each, items
 * are divided by TabOf according to the number of their effect, and tickets join the items of the
 * other tab. The detail dialog uses TabOf too, so a change to its ranges also changes where an
 * item is used and which sound its button makes.
 */
using Pelso.Scene.InventoryList;
using static Pelso.Scene.Item.ItemList.ItemListView;

namespace Pelso.Scene.Item.ItemList;

/// <summary>Which of the things that the player holds each tab lists.</summary>
public static class ItemShelves
{
    /// <summary>
    /// Only items and tickets are sorted; gifts and stickers keep the order of their collections.
    /// For getLog the result is empty, as TabOf never gives that tab.
    /// </summary>
    public static List<ItemListItemData> Entries(InventoryListTabType tab) => tab switch
    {
        InventoryListTabType.dearness => [.. GetDearnessItemModel().Select(static gift => new ItemListItemData(gift))],
        InventoryListTabType.exchange => [.. GetStickerModels().Select(static sticker => new ItemListItemData(sticker))],
        // Of equal sort numbers, tickets come first.
        InventoryListTabType.other =>
            [.. GetGashaTicketModels().Select(static ticket => new ItemListItemData(ticket)).Concat(Items(tab)).OrderBy(static entry => entry.SortNo)],
        _ => [.. Items(tab)],
    };

    /// <summary>None lists an item without an effect.</summary>
    public static InventoryListTabType? TabOf(ItemModel item) => (int)item.EffectType switch
    {
        <= 0 => null,
        <= 10 => InventoryListTabType.Recovery,
        <= 20 => InventoryListTabType.other,
        _ => InventoryListTabType.strengthen,
    };

    static IEnumerable<ItemListItemData> Items(InventoryListTabType tab) => GetItemModelList(tab).Select(static item => new ItemListItemData(item));

    /// <summary>
    /// An item whose TabOf is null equals no tab and is left out. Effect 10 goes to Recovery, 11
    /// and 20 to other, and 21 to strengthen.
    /// </summary>
    static IEnumerable<ItemModel> GetItemModelList(InventoryListTabType tab) =>
        DomainModelManager.GetAllItemModelCollection().Where(item => item.HasItem && TabOf(item) == tab).OrderBy(static item => item.SortNo);

    static IEnumerable<DearnessItemModel> GetDearnessItemModel() => DomainModelManager.GetAllDearnessItemModelCollection().Where(static gift => gift.HasItem);
    /// <summary>
    /// Entries puts these before the items, and the stable OrderBy keeps them there when sort
    /// numbers are equal.
    /// </summary>
    static IEnumerable<GashaTicketModel> GetGashaTicketModels() => DomainModelManager.GetAllGashaTicketModelCollection().Where(static ticket => ticket.HasItem);
    static IEnumerable<StickerModel> GetStickerModels() => DomainModelManager.GetAllStickerModelCollection().Where(static sticker => sticker.HasSticker);
}
