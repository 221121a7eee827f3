/*
 * Builds the counters where players swap stickers, points, coins or diamonds for rewards, and the
 * products sold for money. Compile adds all counters before the offers, because AddOffer looks its
 * counter up and copies the end date from it. Currency reads what a counter takes; AddOffer and
 * AddProduct each write an entry and then one content row per reward that Rewards reads from the
 * cell. Stickers and gashas must already be in the masters.
 */
using Api.App.Classes.PartsResponse;
using Pelso.Definitions;
using Pelso.Engine.Assets;

namespace Pelso.ContentBuild.Worlds;

/// <summary>What players get for stickers, points and coins, and what for money.</summary>
static class Exchanges
{
    /// <summary>
    /// Stands for a limit cell that is left empty, in offers and products alike.
    /// </summary>
    const int NoLimit = -1;

    public static void Compile(World world)
    {
        foreach (var row in world.Sheets["counters"])
        {
            var (type, option) = Currency(world, row);
            var (from, until) = Calendar.Term(row);
            // A counter counts as unlimited exactly when its term ends at Calendar.Never. An empty
            // ribbon cell gives 0 and is not parsed as a name.
            world.Masters.Add(new MExchange
            {
                ExchangeId = row.Int("id"), StringId = world.Texts.Add(StringCategory.ExchangeName, row.Int("id"), row["name"]),
                ExchangeBannerFileName = row["banner"],
                ExpirationType = (int)(until == Calendar.Never ? CExchangeExpirationType.Unlimited : CExchangeExpirationType.Limited),
                ExchangeRibbonType = row["ribbon"].Length == 0 ? 0 : (int)row.Enum<CExchangeRibbonType>("ribbon"), ExchangeConsumeType = (int)type,
                ExchangeConsumeOptionId = option,
                StartDate = from, EndDate = until, SortNo = row.Int("id"),
            });
        }
        // Offers have no ids in the sheet; their position gives one, counted from 1. A row put in
        // between therefore shifts the ids of all that follow, so new offers belong at the end.
        foreach (var (i, row) in world.Sheets["offers"].Index()) AddOffer(world, row, i + 1);
        foreach (var row in world.Sheets["products"]) AddProduct(world, row);
    }

    /// <summary>
    /// Matches the words of the cell: "sticker 3" pays with sticker 3, "points 2" with the points
    /// of gasha 2, and "coin" and "diamond" stand alone with option 0. A missing or unreadable
    /// number, or a word too many, falls through to the error.
    /// </summary>
    static (CExchangeConsumeType Type, long Option) Currency(World world, TextRow row) => row.Words("pays") switch
    {
        ["sticker", var id] when long.TryParse(id, out var sticker) => (CExchangeConsumeType.ExchangeSticker, world.Known<MExchangeSticker>(sticker, row)),
        ["points", var id] when long.TryParse(id, out var gasha) => (CExchangeConsumeType.GashaPt, world.Known<MGasha>(gasha, row)),
        ["coin"] => (CExchangeConsumeType.Coin, 0),
        ["diamond"] => (CExchangeConsumeType.Diamond, 0),
        _ => throw row.Wrong($"nobody can pay with '{row["pays"]}'"),
    };

    /// <summary>
    /// Adds one offer, whose counter must already exist, and its rewards.
    /// </summary>
    static void AddOffer(World world, TextRow row, int id)
    {
        // The offer has no term of its own: it ends with its counter, which Known has found by the
        // time the end date is read.
        world.Masters.Add(new MExchangeReward
        {
            ExchangeRewardId = id, ExchangeId = world.Known<MExchange>(row.Int("counter"), row),
            NameStringId = world.Texts.Add(StringCategory.SetItemName, id, row["name"]),
            DetailStringId = world.Texts.Add(StringCategory.SetItemDetail, id, row["text"]),
            ExchangeConsumeNum = row.Int("price"), ExchangeLimitCount = row.Int("limit", NoLimit), SortNo = id,
            EndDate = world.Masters.Of<MExchange>().First(counter => counter.ExchangeId == row.Int("counter")).EndDate,
            ExchangeRewardRibbonType = row["ribbon"].Length == 0 ? 0 : (int)row.Enum<CExchangeRewardRibbonType>("ribbon"),
        });
        // The index from 0 is the last digit of the id, so offer 12 has contents 120, 121 and so
        // on, with room for ten.
        foreach (var (i, reward) in Rewards.In(world, row, "rewards").Index())
            world.Masters.Add(new MExchangeRewardContent
            {
                ExchangeRewardContentId = id * 10 + i, ExchangeRewardId = id, CommonRewardType = (int)reward.Type, OptionId = reward.Id, Num = reward.Num,
            });
    }

    /// <summary>
    /// Splits a product in two rows under one id: MProduct has the price and the diamonds, and
    /// MProductDelivery the texts, picture, limit and term.
    /// </summary>
    static void AddProduct(World world, TextRow row)
    {
        var (id, kind) = (row.Int("id"), row.Enum<CProductCategory>("kind"));
        // The key pads the id to at least three digits, so product 7 ends in 007.
        world.Masters.Add(new MProduct
        {
            ProductId = id, ProductCategory = (int)kind, ProductKey = $"pelso.product{id:000}", TotalPrice = row.Int("price"), DiamondPaid = row.Int("paid"),
            DiamondFree = row.Int("free"),
        });
        // Sales start at the opening for all products; the row can set just the end.
        world.Masters.Add(new MProductDelivery
        {
            ProductDeliveryId = id, ProductId = id, NameString = row["name"],
            DetailStringId = world.Texts.Add(StringCategory.ProductDetail, id, row["text"]), PurchaseLimitCount = row.Int("limit", NoLimit),
            ProductRibbonType = (int)row.Enum<CProductRibbonType>("ribbon"), ProductImgVariationId = row.Int("picture"),
            StartDate = Calendar.Opening, EndDate = Calendar.End(row), SortNo = id,
        });
        // The category follows the product's kind, the ribbon each reward. A paid ticket is marked
        // Paid even in a product that sells once; otherwise a limit of 1 gives Premium, and any
        // other limit, or none, gives Free.
        foreach (var (i, reward) in Rewards.In(world, row, "rewards").Index())
            world.Masters.Add(new MProductRewardContent
            {
                ProductRewardContentId = id * 10 + i, ProductDeliveryId = id,
                ProductRewardContentCategory = (int)(kind == CProductCategory.MonthlyPass
                    ? CProductRewardContentCategory.MontylyPass : CProductRewardContentCategory.Free),
                ProductRewardContentRibbonType = (int)(reward.Type == CCommonRewardType.GashaTicketPaid ? CProductRewardContentRibbonType.Paid
                    : row["limit"] == "1" ? CProductRewardContentRibbonType.Premium : CProductRewardContentRibbonType.Free),
                CommonRewardType = (int)reward.Type, OptionId = reward.Id, Num = reward.Num,
            });
    }
}
