/*
 * Turns the gacha and ticket sheets into the rows of the card machines. Compile goes through the
 * gachas once for the machines with their texts, prices, pages, backgrounds and card pools, then
 * through the tickets, then through the gachas again for their bonuses. The steps share no state
 * but the World they are given, whose masters, directions, texts and pools they fill. The cards
 * have to be in world.Masters beforehand, since AddPool draws on them. Ids are built by
 * multiplying the gacha's id and adding a small number, so related rows can be traced back to
 * their machine.
 */
using Api.App.Classes.PartsResponse;
using Pelso.Definitions;
using Pelso.Engine.Assets;
using Pelso.ServerData;

namespace Pelso.ContentBuild.Worlds;

/// <summary>The card machine: what it costs, what it shows and what falls out.</summary>
static class Gachas
{
    /// <summary>
    /// Weights are whole numbers: one percent is 100,000 units, so a full machine comes to
    /// 10,000,000. The fine unit leaves little to lose when a percentage is divided among many
    /// cards.
    /// </summary>
    const int WeightOfPercent = 100_000, Slide = 1, Fade = 2;
    const string AfterEvent = "当番のあとも、もう少しだけ引けます。";

    /// <summary>
    /// Each column holds the price for one way to draw. An empty cell means that the machine
    /// doesn't offer it, and Compile then adds no row. The type's number becomes the last digit of
    /// GashaConsumeId, so a value of 10 or more would run into the ids of the next gacha.
    /// </summary>
    static readonly (string Column, CGashaConsumeType Type)[] _prices =
    [
        ("single", CGashaConsumeType.DiamondSingle), ("ten", CGashaConsumeType.DiamondTenShot), ("daily", CGashaConsumeType.DiamondPaidDailyLimited),
        ("chain", CGashaConsumeType.DiamondPaidTenChain),
    ];

    public static void Compile(World world)
    {
        foreach (var row in world.Sheets["gachas"])
        {
            var (id, sign) = (row.Int("id"), row.Int("sign"));
            var (from, until) = Calendar.Term(row);
            world.Masters.Add(new MGasha
            {
                GashaId = id,
                NameStringId = world.Texts.Add(StringCategory.GashaName, id, world.Sheets.Find("signs/gachas", "number", row["sign"], row)["title"]),
                DetailStringId = world.Texts.Add(StringCategory.GashaAppealText, id, row["text"]),
                GashaCategory = (int)row.Enum<CGashaCategory>("category"),
                GashaBannerFileName = $"Banner01_0006_{sign:0000}",
                GashaBgImgDirectionId = id,
                GashaLogoImgVariationId = sign,
                StartDate = from,
                EndDate = until,
                SortNo = row.Int("order"),
            });
            AddBackgrounds(world, row, id, sign);
            foreach (var (column, type) in _prices)
                if (row[column].Length > 0)
                    world.Masters.Add(
                        new MGashaConsume { GashaConsumeId = id * 10 + (int)type, GashaId = id, ConsumeType = (int)type, ConsumeNum = row.Int(column) });
            foreach (var page in PagesOf(row))
                world.Masters.Add(new MGashaWebview { GashaWebviewId = id * 1000 + (int)page, GashaId = id, GashaWebviewCategory = (int)page });
            if (row["free"].Length > 0) world.Masters.Add(new MGashaFree { GashaFreeId = id, GashaId = id, TotalLimitCount = row.Int("free") });
            if (row.Enum<CGashaCategory>("category") == CGashaCategory.Event) AddEvent(world, row, id);
            AddPool(world, row, id);
        }
        // Tickets name a gacha through world.Known, so they wait until the loop above has added
        // every machine. The bonuses come last, when machines and tickets both stand in the
        // masters.
        foreach (var row in world.Sheets["tickets"]) AddTicket(world, row);
        foreach (var row in world.Sheets["gachas"]) AddBonuses(world, row, row.Int("id"));
    }

    /// <summary>The odds of a tenth card and of a full gauge are told only where there are such cards.</summary>
    static IEnumerable<CGashaWebviewCategory> PagesOf(TextRow row)
    {
        // A Standard gacha has four pages, with or without an event. A FreeSingle gacha without an
        // event has just the first two, and any other category without an event has three.
        var category = row.Enum<CGashaCategory>("category");
        yield return CGashaWebviewCategory.GashaDetail;
        yield return CGashaWebviewCategory.GashaNormal;
        if (category != CGashaCategory.FreeSingle) yield return CGashaWebviewCategory.GashaSR;
        if (category == CGashaCategory.Standard || row["event"].Length > 0) yield return CGashaWebviewCategory.GashaSSR;
    }

    static void AddBackgrounds(World world, TextRow row, int id, int sign)
    {
        // The list pattern turns away an empty list, so there is at least one solo picture behind
        // the sign's own.
        if (row.Numbers("solos") is not [_, ..] solos || solos.Any(hero => hero is < 1 or > 10)) throw row.Wrong("a gacha needs solos of the heroes 1 to 10");
        // The sign's picture is put in front and takes index 0, so the solos start at 1. Gacha 3
        // with the solos 4 and 7 gets the rows 30, 31 and 32, shown in that order with slide,
        // fade, slide. Ten numbers belong to each gacha, which leaves room for nine solos.
        foreach (var (i, picture) in solos.Select(hero => $"GashaBg_0001_{hero:0000}").Prepend($"GashaBg_0002_{sign:0000}").Index())
            world.Directions.Add(new DGashaBg(id * 10 + i, id, i + 1, picture, i % 2 == 0 ? Slide : Fade));
    }

    static void AddEvent(World world, TextRow row, int id)
    {
        // Without an event the row still exists, but with EventId -1, no gauge and no points, and
        // the gacha's own text is used again. The text number is 1000 + id because Compile has
        // already used the plain id in the same category.
        var hasEvent = row["event"].Length > 0;
        world.Masters.Add(new MGashaEvent
        {
            GashaEventId = id, GashaId = id, EventId = row.Int("event", -1), NeedGauge = hasEvent, NeedGashaPt = hasEvent,
            EventEndDetailStringId = world.Texts.Add(StringCategory.GashaAppealText, 1000 + id, hasEvent ? AfterEvent : row["text"]),
        });
    }

    static void AddBonuses(World world, TextRow row, int id)
    {
        // The index starts at 0 for the ids and at 1 for SortNo. A bonus and its reward content
        // carry the same number, which ties the two rows together: the second reward of gacha 3 is
        // 31 in both tables.
        foreach (var (i, reward) in Rewards.In(world, row, "bonuses").Index())
        {
            world.Masters.Add(new MGashaBonus { GashaBonusId = id * 10 + i, GashaId = id, SortNo = i + 1 });
            world.Masters.Add(new MGashaBonusRewardContent
            {
                GashaBonusRewardContentId = id * 10 + i, GashaBonusId = id * 10 + i,
                CommonRewardType = (int)reward.Type, OptionId = reward.Id, Num = reward.Num,
            });
        }
    }

    /// <summary>Featured cards share half of their rarity's odds, the others the rest.</summary>
    static void AddPool(World world, TextRow row, int id)
    {
        // The three odds are matched to SSR, SR and R by position, so their order in the sheet
        // matters.
        var (odds, featured) = (row.Numbers("odds"), row.Numbers("featured"));
        if (odds.Length != 3 || odds.Sum() != 100) throw row.Wrong("the odds of SSR, SR and R have to add up to 100");
        foreach (var (i, card) in featured.Index())
            world.Masters.Add(new MGashaPickup { GashaPickupId = id * 100 + i + 1, GashaId = id, CardId = world.Known<MCard>(card, row), SortNo = i + 1 });
        foreach (var (rarity, percent) in new[] { CCardRarity.SSR, CCardRarity.SR, CCardRarity.R }.Zip(odds))
        {
            // A lookup gives an empty group for a missing key, so a rarity without featured cards
            // needs no case of its own. A featured card counts in the round of its own rarity.
            var cards = world.Masters.Of<MCard>().Where(c => c.CardRarity == (int)rarity).ToLookup(c => featured.Contains((int)c.CardId));
            // With SSR at 3 percent there are 300,000 units. Two featured cards get 75,000 each,
            // and ten others share the remaining 150,000 at 15,000 each. With no featured card,
            // shown is 0 and the others divide the whole.
            var shown = cards[true].Count() is > 0 and var count ? percent * WeightOfPercent / 2 / count : 0;
            // What the featured cards really took is subtracted, not simply half, so their
            // rounding loss goes to the others: at 1 percent, three featured cards take 16,666
            // each and leave 50,002. Math.Max avoids a division by zero when the rarity has no
            // other cards.
            var rest = (percent * WeightOfPercent - shown * cards[true].Count()) / Math.Max(1, cards[false].Count());
            foreach (var card in cards.SelectMany(c => c))
                world.Pools.Add(new GashaPoolCard(id, card.CardId, featured.Contains((int)card.CardId) ? shown : rest));
        }
    }

    static void AddTicket(World world, TextRow row)
    {
        var (id, picture, gacha) = (row.Int("id"), row.Int("picture"), world.Known<MGasha>(row.Int("gacha"), row));
        var (type, isPaid) = ((int)row.Enum<CGashaLotteryType>("draws"), row.OneOf("kind", "free", "paid") == "paid");
        // Free and paid tickets go to separate tables but share their text categories. Paid ones
        // therefore move up by 1000: paid ticket 3 has the text number 1003 and still the ticket
        // id 3.
        var entry = isPaid ? 1000 + id : id;
        var name = world.Texts.Add(StringCategory.GashaTicketName, entry,
            Items.NameOf(world, isPaid ? CCommonRewardType.GashaTicketPaid : CCommonRewardType.GashaTicket, row));
        var detail = world.Texts.Add(StringCategory.GashaTicketDetail, entry, row["text"]);
        if (isPaid)
            world.Masters.Add(new MGashaTicketPaid
            {
                GashaTicketPaidId = id, NameStringId = name, DetailStringId = detail, GashaId = gacha, LotteryType = type,
                GashaTicketPaidImgVariationId = picture, SortNo = id,
            });
        else
            world.Masters.Add(new MGashaTicket
            {
                GashaTicketId = id, NameStringId = name, DetailStringId = detail, GashaId = gacha, LotteryType = type, GashaTicketImgVariationId = picture,
                SortNo = id,
            });
    }
}
