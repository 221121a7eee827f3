/*
 * Maps the shape names used in sheets to painters that take a stage and a colour. ItemMaker and
 * ItemBook both hand this table to row.Pick for the column shape and supply the row's colour when
 * they draw. A new picture needs an entry here before a sheet can name it.
 */
using Pelso.ContentBuild.Scenery;

namespace Pelso.ContentBuild.Signs.Items;

/// <summary>Shapes of things by the name under which a sheet calls them.</summary>
static class Shapes
{
    /// <summary>
    /// Names are matched with exact case, and a name entered twice would silently keep the later
    /// painter. The calls to With and Story run once, while the table is built, and return
    /// painters; a sticker's emblem name is looked up only when it is drawn.
    /// </summary>
    public static readonly Dictionary<string, Action<Stage, SKColor>> All = new()
    {
        ["diamond"] = Currencies.Diamond, ["diamonds"] = Currencies.Diamonds, ["coins"] = Currencies.Coins, ["gachapoint"] = Currencies.GachaPoint,
        ["battery"] = Consumables.Battery, ["halfbattery"] = Consumables.HalfBattery, ["honeycandy"] = Consumables.HoneyCandy,
        ["saltcandy"] = Consumables.SaltCandy, ["largecandy"] = Consumables.LargeCandy,
        ["notebook"] = Consumables.Notebook, ["exercise"] = Consumables.Exercise, ["memo"] = Consumables.Memo,
        ["tag"] = Papers.Tag, ["parcel"] = Papers.Parcel, ["bookmark"] = Papers.Bookmark, ["summons"] = Papers.Summons, ["honor"] = Papers.Honor,
        ["ticket"] = Papers.Ticket, ["tenticket"] = Papers.TenTicket, ["srticket"] = Papers.SrTicket, ["ssrticket"] = Papers.SsrTicket,
        ["paidticket"] = Papers.PaidTicket,
        ["scale"] = Keepsakes.Scale, ["powder"] = Keepsakes.Powder, ["glove"] = Keepsakes.Glove, ["key"] = Keepsakes.Key,
        ["postcard"] = Keepsakes.Postcard, ["cracker"] = Keepsakes.Cracker, ["cat"] = Keepsakes.Cat,
        ["taiyaki"] = Gifts.Taiyaki, ["cocoa"] = Gifts.Cocoa, ["workgloves"] = Gifts.WorkGloves, ["sardines"] = Gifts.Sardines,
        ["friendsticker"] = Stickers.Friend, ["compasssticker"] = Stickers.With("compass"), ["pulsesticker"] = Stickers.With("pulse"),
        ["forksticker"] = Stickers.With("fork"), ["prismsticker"] = Stickers.With("prism"), ["lanternsticker"] = Stickers.With("lantern"),
        ["voice"] = Memories.Voice, ["music"] = Memories.Music, ["message"] = Memories.Message,
        ["dearnessstory"] = Memories.Story("heart"), ["classstory"] = Memories.Story("flag"), ["eventstory"] = Memories.Story("star"),
    };
}
