/*
 * Builds the models of items, stickers, honors and albums, each from a master row, the user's row
 * for the same id if there is one, and its texts. None of the four refers to another model, so
 * their sets have no linking function. After the build, user rows arrive through the Update
 * methods, and Refresh leads them to the Give overload for their type. The static lookups read the
 * sets at the time of the call, so they show the models as last updated.
 */
using Pelso.ServerData;

namespace Pelso.SystemManager;

internal sealed partial class ModelStore
{
    public ModelSet<ItemModel, ItemModelCollection> Item { get; } = new(rows =>
    {
        // Built ahead of the Select so that it is shared by all items. Items the user has no row
        // for still become models.
        var mine = rows.MineBy((UItem u) => u.ItemId);
        return rows.All<MItem>().Select(m => new ItemModel(m, mine.Find(m.ItemId), rows.Text(m.NameStringId), rows.Text(m.DetailStringId)));
    });

    /// <summary>
    /// Keyed by ExchangeStickerId throughout: the model is called a sticker, but its rows are those
    /// of MExchangeSticker and UExchangeSticker.
    /// </summary>
    public ModelSet<StickerModel, StickerModelCollection> Sticker { get; } = new(rows =>
    {
        var mine = rows.MineBy((UExchangeSticker u) => u.ExchangeStickerId);
        return rows.All<MExchangeSticker>().Select(m => new StickerModel(
            m, mine.Find(m.ExchangeStickerId), rows.Text(m.NameStringId), rows.Text(m.DetailStringId)));
    });

    public ModelSet<HonorModel, HonorModelCollection> Honor { get; } = new(rows =>
    {
        // One honor can have several filter rows, so they are grouped by HonorId and handed over
        // as a list, while the user has at most one row to look up.
        var filters = rows.Groups((MHonorFilter f) => f.HonorId);
        var mine = rows.MineBy((UHonor u) => u.HonorId);
        return rows.All<MHonor>().Select(m => new HonorModel(
            m, [.. filters[m.HonorId]], mine.Find(m.HonorId), rows.Text(m.NameStringId), rows.Text(m.DetailStringId)));
    });

    public ModelSet<AlbumModel, AlbumModelCollection> Album { get; } = new(rows =>
    {
        var mine = rows.MineBy((UAlbum u) => u.AlbumId);
        // The id is cast to long so that the key has the type of AlbumDirectionId, by which it is
        // looked up below. Note that this is not AlbumId. Need makes the picture row a requirement
        // for each album, while the user's row is only searched for with Find.
        var pictures = rows.By((DAlbumId d) => (long)d.Id);
        return rows.All<MAlbum>().Select(m => new AlbumModel(
            m, mine.Find(m.AlbumId), pictures.Need(m.AlbumDirectionId), rows.Text(m.DetailStringId)));
    });

    /// <summary>
    /// The overloads differ by row type alone. A new kind of user row needs its own overload here
    /// before an Update method can pass it on.
    /// </summary>
    public void Give(IEnumerable<UItem> rows) => Item.Give(rows, r => r.ItemId, (m, r) => m.SetUItem(r));
    public void Give(IEnumerable<UExchangeSticker> rows) => Sticker.Give(rows, r => r.ExchangeStickerId, (m, r) => m.SetUExchangeSticker(r));
    public void Give(IEnumerable<UHonor> rows) => Honor.Give(rows, r => r.HonorId, (m, r) => m.SetUHonor(r));
    public void Give(IEnumerable<UAlbum> rows) => Album.Give(rows, r => r.AlbumId, (m, r) => m.SetUAlbum(r));
}

public sealed partial class DomainModelManager
{
    public static ItemModelCollection AllItemModelCollection => Models.Item.All;
    public static ItemModel? GetItemModel(long itemId) => AllItemModelCollection.FindById(itemId);
    public static ItemModelCollection GetAllItemModelCollection() => [.. AllItemModelCollection];
    public static Task UpdateItemModels(List<UItem>? rows, CancellationToken token) => Refresh(rows, (m, r) => m.Give(r), token);
    /// <summary>
    /// The item set has no links to renew; the call still goes to Relate, which is not told the
    /// kind.
    /// </summary>
    public static Task UpdateItemRelations(CancellationToken token) => Relate(token);

    public static StickerModelCollection AllStickerModelCollection => Models.Sticker.All;
    public static StickerModel? GetStickerModel(long exchangeStickerId) => AllStickerModelCollection.FindById(exchangeStickerId);
    /// <summary>
    /// Gives the caller a collection of its own, holding the same model objects as the shared set.
    /// </summary>
    public static StickerModelCollection GetAllStickerModelCollection() => [.. AllStickerModelCollection];
    public static Task UpdateStickerModels(List<UExchangeSticker>? rows, CancellationToken token) => Refresh(rows, (m, r) => m.Give(r), token);
    public static Task UpdateStickerRelations(CancellationToken token) => Relate(token);

    public static HonorModelCollection AllHonorModelCollection => Models.Honor.All;
    public static HonorModel? GetHonorModel(long honorId) => AllHonorModelCollection.FindById(honorId);
    public static HonorModelCollection GetAllHonorModelCollection() => [.. AllHonorModelCollection];
    public static Task UpdateHonorModel(List<UHonor>? rows, CancellationToken token) => Refresh(rows, (m, r) => m.Give(r), token);
    public static Task UpdateHonorRelations(CancellationToken token) => Relate(token);

    public static AlbumModelCollection AllAlbumModelCollection => Models.Album.All;
    public static AlbumModel? GetAlbumModel(long albumId) => AllAlbumModelCollection.FindById(albumId);
    public static AlbumModelCollection GetAllAlbumModelCollection() => [.. AllAlbumModelCollection];
    /// <summary>
    /// Filters the current set on each call, so albums gained through UpdateAlbumModels appear the
    /// next time it is called, not in a result fetched earlier.
    /// </summary>
    public static AlbumModelCollection GetHasAlbumModelCollection() => AllAlbumModelCollection.FilterHasAlbum();
    public static Task UpdateAlbumModels(List<UAlbum>? rows, CancellationToken token) => Refresh(rows, (m, r) => m.Give(r), token);
    public static Task UpdateAlbumRelations(CancellationToken token) => Relate(token);
}
