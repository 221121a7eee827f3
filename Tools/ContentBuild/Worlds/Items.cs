/*
 * Fills the masters with items, gifts and stickers, each with its name, detail and picture. Names
 * don't stand in these sheets: NameOf finds them in signs/items by the kind of reward and the
 * picture, and Gachas uses it for tickets too. Gifts take a path of their own through AddGift,
 * because each one also lists what it is worth to every group of heroes. The groups that Cast
 * gives must therefore be ready before Compile runs.
 */
using Api.App.Classes.PartsResponse;
using Pelso.Definitions;
using Pelso.Engine.Assets;

namespace Pelso.ContentBuild.Worlds;

/// <summary>Everything that can be owned in numbers. Names stand beside the pictures.</summary>
static class Items
{
    // Where a reward is a currency, the program asks for its name here.
    const int DiamondNameId = 24, CoinNameId = 25;

    public static void Compile(World world)
    {
        // These two names share their category with the items below, whose text numbers are their
        // ids, so 24 and 25 are taken.
        world.Texts.Add(StringCategory.ItemName, DiamondNameId, "ダイヤ");
        world.Texts.Add(StringCategory.ItemName, CoinNameId, "コイン");
        // Without an effect of its own, an item has its id as its effect. This fits Growth, which
        // writes values of CItemEffectType as item ids. An empty "until" makes the item unlimited,
        // though the date is filled in either way.
        foreach (var row in world.Sheets["items"])
            world.Masters.Add(new MItem
            {
                ItemId = row.Int("id"),
                NameStringId = world.Texts.Add(StringCategory.ItemName, row.Int("id"), NameOf(world, CCommonRewardType.Item, row)),
                DetailStringId = world.Texts.Add(StringCategory.ItemDetail, row.Int("id"), row["text"]),
                EffectType = row.Int("effect", row.Int("id")),
                EffectValue = row.Int("value"),
                Rarity = (int)row.Enum<CItemRarity>("rarity"),
                ExpirationType = (int)(row["until"].Length > 0 ? CItemExpirationType.LimitedByDate : CItemExpirationType.Unlimited),
                ExpirationDate = Calendar.End(row),
                MaxNum = row.Int("most"),
                ItemImgVariationId = row.Int("picture"),
                SortNo = row.Int("id"),
            });
        foreach (var row in world.Sheets["gifts"]) AddGift(world, row);
        foreach (var row in world.Sheets["stickers"])
            world.Masters.Add(new MExchangeSticker
            {
                ExchangeStickerId = row.Int("id"),
                NameStringId = world.Texts.Add(StringCategory.ExchangeStickerName, row.Int("id"), NameOf(world, CCommonRewardType.Sticker, row)),
                DetailStringId = world.Texts.Add(StringCategory.ExchangeStickerDetail, row.Int("id"), row["text"]),
                ExchangeStickerCategory = (int)row.Enum<CExchangeStickerCategory>("category"),
                ExchangeStickerImgVariationId = row.Int("picture"),
                ExpirationType = (int)(row["until"].Length > 0 ? CExchangeStickerExpirationType.Limited : CExchangeStickerExpirationType.Unlimited),
                ExpirationDate = Calendar.End(row),
                SortNo = row.Int("id"),
            });
    }

    /// <summary>
    /// The first row that matches both kind and picture wins. If none does, the error is raised on
    /// the row that asked, so the message leads to the item, sticker, gift or ticket at hand and
    /// not to signs/items.
    /// </summary>
    public static string NameOf(World world, CCommonRewardType kind, TextRow thing) =>
        (world.Sheets["signs/items"].FirstOrDefault(r => r.Int("kind") == (int)kind && r.Int("picture") == thing.Int("picture"))
            ?? throw thing.Wrong($"signs/items.tsv has no picture {thing["picture"]} of kind {(int)kind}"))["name"];

    static void AddGift(World world, TextRow row)
    {
        var (id, points, favourite) = (row.Int("id"), row.Int("points"), row.Int("hero"));
        // A hero of 0 means that nobody favours the gift. Any other number is looked up just to
        // check it, and the result is not used.
        if (favourite != 0) Cast.KnownGroup(world, favourite, row);
        // Each group gets an entry, with double points for the favourite: a gift of 50 points
        // gives that group 100 and the others 50. The text shows the plain 50.
        world.Masters.Add(new MDearnessItem
        {
            DearnessItemId = id,
            NameStringId = world.Texts.Add(StringCategory.DearnessItemName, id, NameOf(world, CCommonRewardType.DearnessItem, row)),
            DetailStringId = world.Texts.Add(StringCategory.DearnessItemDetail, id, row["text"].Replace("{0}", $"{points}")),
            Rarity = (int)CItemRarity.N,
            ExpirationType = (int)CItemExpirationType.Unlimited,
            ExpirationDate = Calendar.Never,
            MaxNum = 999,
            DearnessItemImgVariationId = row.Int("picture"),
            SortNo = id,
            MDearnessItemChara = [.. Cast.Groups(world).Select(hero => hero.CharaGroupId).Select(h =>
                new MDearnessItemChara { CharaGroupId = h, DearnessPt = h == favourite ? 2 * points : points, IsFavorite = h == favourite })],
        });
    }
}
