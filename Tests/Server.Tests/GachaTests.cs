/*
 * Checks the gachas: odds, prices, gauge, points, tickets, history and the tutorial draw. The
 * tests need different kinds of player, so each creates and disposes its own `Device` instead of
 * sharing a field. Most draw through the API; the odds test picks from `Odds` directly, and the
 * log test hands chosen cards to `Machine`. Where the clock moves to another day or period,
 * `StartUp` reloads the master data and the player's tables.
 */
using Api.App.Classes.Gasha;
using Api.App.Classes.Tutorial;
using Pelso.Server.Draws;

namespace Pelso.Server.Tests;

public sealed class GachaTests
{
    const long First = 1, Standard = 2, StartDash = 4, FreeTenTicket = 6, OnlySSRTicket = 3;

    /// <summary>
    /// One pair answers many causes: too few diamonds, a used ticket, a closed gacha or the wrong
    /// kind of draw.
    /// </summary>
    static readonly (int, int) NotDrawn = (490, 1);

    /// <summary>
    /// Ids above 10 are taken as event gachas. Both ends of the period count as open, and it throws
    /// if none is.
    /// </summary>
    static long OpenEventGacha(Device device) =>
        device.Master.MGasha!.First(gasha => gasha.GashaId > 10 && gasha.StartDate <= device.Now && device.Now <= gasha.EndDate).GashaId;

    /// <summary>
    /// Keeps the order of the draw, which callers rely on when they look at the fourth or tenth
    /// card.
    /// </summary>
    static List<CCardRarity> Rarities(Device device, CommonRewardList? cards) =>
        cards!.ItemEventInfo!.ConvertAll(info => (CCardRarity)device.Master.MCard!.First(card => card.CardId == info.OptionId).CardRarity);

    /// <summary>
    /// The numbers are percentages: SSR cards, SR cards, and card 1 alone.
    /// </summary>
    [Theory]
    [InlineData(CGashaSheetType.Single, 3, 17, 1.5)]
    [InlineData(CGashaSheetType.TenShotFixed, 3, 97, 1.5)]
    [InlineData(CGashaSheetType.SSRFixed, 100, 0, 50)]
    public void A_hundred_thousand_cards_fall_by_the_promised_odds(CGashaSheetType sheet, double ssr, double sr, double featured)
    {
        using var device = new Device();
        var (odds, dice) = (device.Look(visit => new Odds(visit.World, Standard, sheet)), new Random(7));
        // `ToList` draws once, so the three counts below look at the same cards; a lazy sequence
        // would draw anew for each.
        var cards = Enumerable.Range(0, 100_000).Select(_ => odds.Pick(dice)).ToList();
        // Of 100,000 cards, a count divided by 1000 is a percentage: 3,000 SSR cards give 3.0, and
        // 2,800 to 3,200 pass.
        Assert.Equal(ssr, cards.Count(static card => card.Rarity == CCardRarity.SSR) / 1000.0, .2);
        Assert.Equal(sr, cards.Count(static card => card.Rarity == CCardRarity.SR) / 1000.0, .4);
        Assert.Equal(featured, cards.Count(static card => card.CardId == 1) / 1000.0, featured / 10);
    }

    [Fact]
    public void The_odds_of_a_tenth_card_and_of_a_full_gauge_are_told_only_where_there_are_any()
    {
        const long FreeSingle = 3;
        using var device = new Device();
        Assert.Equal(["GashaNormal GashaSR GashaSSR", "GashaNormal GashaSR", "GashaNormal"], new[] { Standard, StartDash, FreeSingle }.Select(Told));

        // Drops the first page of each gacha unchecked and joins the category names of the rest in
        // table order.
        string Told(long gasha) => string.Join(' ', device.Master.MGashaWebview!
            .Where(page => page.GashaId == gasha).Select(static page => (CGashaWebviewCategory)page.GashaWebviewCategory).Skip(1));
    }

    [Fact]
    public void Tens_pay_count_points_and_go_round_the_bonuses_and_each_has_a_time_of_its_own()
    {
        using var device = new Device(FirstPlayer.Beginner);
        var id = OpenEventGacha(device);
        // Four tens cost 6000 of these 6200. After three, 500 free diamonds are left, so the
        // fourth takes those and 1000 paid ones, leaving 200.
        device.Arrange(static visit => (visit.Player.Status.DiamondFree, visit.Player.Status.DiamondPaid) = (5000, 1200));
        // A player without a row for the item has none of it.
        int Notebooks() => device.Rows<UItem>().Find(static item => item.ItemId == 31)?.Num ?? 0;
        var before = Notebooks();
        for (var i = 0; i < 4; i++) Assert.True(Rarities(device, device.Call(GashaApi.EventTenShot, new() { GashaId = id }).CardList)[9] >= CCardRarity.SR);

        var mine = device.Rows<UGasha>().Single(row => row.GashaId == id);
        Assert.Equal((0, 200, 40, 40, 4), (device.Status.DiamondFree, device.Status.DiamondPaid, mine.SSRGauge, mine.PossessionGashaPt, mine.TenShotCount));
        Assert.Equal(before + 6, Notebooks());
        Assert.Equal(4, device.Look(visit => visit.Rows<UAllItemGetLog>()
            .Count(row => (row.RouteType, row.RouteOptionId) == ((int)CAllItemGetRouteType.GashaBonus, id))));
        // The test never moves the clock between draws, yet each ten needs its own InsDate; with a
        // shared one the groups would merge into one of 40.
        Assert.Equal([10, 10, 10, 10], device.Call(GashaApi.History).UGashaLog!.GroupBy(static row => row.InsDate).Select(static draw => draw.Count()));
        Assert.Equal(NotDrawn, device.Refused(GashaApi.EventTenShot, new() { GashaId = id }));
    }

    [Fact]
    public void The_card_after_the_hundredth_is_an_SSR_also_in_the_middle_of_ten()
    {
        using var device = new Device(FirstPlayer.Beginner);
        // From 97, three cards fill the gauge to 100, so the fourth card, index 3, must be the
        // SSR. The six after it start the new count, hence the gauge of 6 below.
        device.Arrange(static visit => visit.Rows<UGasha>().Put(new UGasha { GashaId = Standard, SSRGauge = 97 }));
        Assert.Equal(CCardRarity.SSR, Rarities(device, device.Call(GashaApi.StandardTenShot, new() { GashaId = Standard }).CardList)[3]);
        var mine = device.Rows<UGasha>().Single(static row => row.GashaId == Standard);
        Assert.Equal((6, false, 1, 0), (mine.SSRGauge, mine.IsNextSSR, mine.FullGaugeCount, mine.PossessionGashaPt));
    }

    [Fact]
    public void The_daily_draw_takes_paid_diamonds_once_a_day()
    {
        using var device = new Device(FirstPlayer.Beginner);
        // Leaves this table out of the comparison after each call; the test judges the daily limit
        // by the refusals instead.
        device.Unchecked.Add(typeof(UGashaDiamondPaidDailyLimited));
        Assert.Equal(NotDrawn, device.Refused(GashaApi.StandardDailyPaid, new() { GashaId = Standard }));
        device.Arrange(static visit => visit.Player.Status.DiamondPaid = 200);
        device.Call(GashaApi.StandardDailyPaid, new() { GashaId = Standard });
        // 150 paid diamonds are left at this point, so it is the day that refuses and not the
        // price.
        Assert.Equal(NotDrawn, device.Refused(GashaApi.StandardDailyPaid, new() { GashaId = Standard }));
        device.Now += TimeSpan.FromDays(1);
        device.StartUp();
        device.Call(GashaApi.StandardDailyPaid, new() { GashaId = Standard });
        Assert.Equal(100, device.Status.DiamondPaid);
    }

    [Fact]
    public void What_a_gacha_does_not_offer_is_refused()
    {
        using var device = new Device(FirstPlayer.Experienced);
        var closed = device.Master.MGasha!.First(gasha => gasha.StartDate > device.Now).GashaId;
        Assert.Equal(NotDrawn, device.Refused(GashaApi.EventSingle, new() { GashaId = closed }));
        Assert.Equal(NotDrawn, device.Refused(GashaApi.EventSingle, new() { GashaId = StartDash }));
        Assert.Equal(NotDrawn, device.Refused(GashaApi.StandardTenShot, new() { GashaId = First }));
        Assert.Equal(NotDrawn, device.Refused(GashaApi.StandardTicket, new() { GashaTicketId = OnlySSRTicket }));
        // The tutorial draw is refused with a pair of its own, unlike the draws above.
        Assert.Equal((433, 11), device.Refused(GashaApi.Tutorial, new() { GashaId = First }));
        for (var i = 0; i < 3; i++) Assert.Equal(10, device.Call(GashaApi.FreeTicket, new() { GashaTicketId = FreeTenTicket }).CardList!.ItemEventInfo!.Count);
        Assert.Equal(NotDrawn, device.Refused(GashaApi.FreeTicket, new() { GashaTicketId = FreeTenTicket }));
    }

    [Fact]
    public void The_start_dash_takes_paid_diamonds_for_ten_or_its_own_ticket()
    {
        using var device = new Device(FirstPlayer.Experienced);
        // Searches the server's master tables for the start dash ticket that draws a single card.
        var ticket = device.Look(static visit => visit.Masters<MGashaTicket>())
            .First(static row => row.GashaId == StartDash && row.LotteryType == (int)CGashaLotteryType.Single).GashaTicketId;
        device.Arrange(visit =>
        {
            (visit.Player.Status.DiamondFree, visit.Player.Status.DiamondPaid) = (9000, 1600);
            visit.Rows<UGashaTicket>().Need(ticket).Num = 1;
        });
        Assert.Equal(10, device.Call(GashaApi.StartDashTenShotPaid, new() { GashaId = StartDash }).CardList!.ItemEventInfo!.Count);
        Assert.Equal((9000, 100), (device.Status.DiamondFree, device.Status.DiamondPaid));
        // Only 100 paid diamonds are left, and the 9000 free ones may not stand in for them.
        Assert.Equal(NotDrawn, device.Refused(GashaApi.StartDashTenShotPaid, new() { GashaId = StartDash }));
        Assert.Single(device.Call(GashaApi.StartDashTicket, new() { GashaTicketId = ticket }).CardList!.ItemEventInfo!);
        Assert.Equal(NotDrawn, device.Refused(GashaApi.StartDashTicket, new() { GashaTicketId = ticket }));
    }

    [Fact]
    public void An_event_gacha_keeps_its_points_while_it_outlasts_its_event_and_begins_anew_when_it_comes_round()
    {
        using var device = new Device(FirstPlayer.Experienced);
        var gasha = device.Master.MGasha!.Where(row => row.GashaId > 10 && row.StartDate <= device.Now).MaxBy(static row => row.StartDate)!;
        device.Call(GashaApi.EventTenShot, new() { GashaId = gasha.GashaId });
        device.Call(GashaApi.StandardTenShot, new() { GashaId = Standard });
        // Kept as plain numbers, to compare with the rows loaded after the clock has moved.
        var (points, gauge) = (Mine(gasha.GashaId)!.PossessionGashaPt, Mine(Standard)!.SSRGauge);

        device.Now = gasha.EndDate.AddHours(-1);
        device.StartUp();
        Assert.Equal(points, Mine(gasha.GashaId)?.PossessionGashaPt);
        device.Now = gasha.StartDate.AddDays(7 * 5 + 1);
        // `StartUp` replaces each table it receives as a whole. Merging a call's answer would
        // leave the old event row on the device, as it removes no rows of this table.
        device.StartUp();
        // Five weeks and a day after its start the event gacha's row is gone, while the standard
        // gauge carries on.
        Assert.Equal((null, gauge), (Mine(gasha.GashaId), Mine(Standard)!.SSRGauge));
        device.Call(GashaApi.EventSingle, new() { GashaId = gasha.GashaId });
        Assert.Equal((1, 1), (Mine(gasha.GashaId)!.PossessionGashaPt, Mine(gasha.GashaId)!.SSRGauge));

        UGasha? Mine(long id) => device.Rows<UGasha>().Find(row => row.GashaId == id);
    }

    [Fact]
    public void The_log_marks_exactly_the_copies_that_become_items()
    {
        using var device = new Device(FirstPlayer.Beginner);
        // Hands out card 5 seven times without any chance: the first five stay cards, the sixth
        // and seventh are marked as converted.
        device.Arrange(static visit => new Machine(visit, visit.Master<MGasha>(Standard)).Give([5, 5, 5, 5, 5, 5, 5], CGashaConsumeType.FreeTenShot));
        Assert.Equal([false, false, false, false, false, true, true], device.Call(GashaApi.History).UGashaLog!.Select(static row => row.IsConvert));
    }

    [Fact]
    public void The_first_ten_hold_an_SSR_and_only_the_last_of_them_are_given_once()
    {
        using var device = new Device();
        device.Call(TutorialApi.Main, new() { MainTutorialProgress = (int)CMainTutorialProgress.GashaIngame });
        Assert.Equal((433, 11), device.Refused(TutorialApi.FixGasha, new()));
        var had = device.Rows<UCard>().ConvertAll(static card => card.CardId);
        // `ToList` makes the twelve calls now and just once. Reading a lazy sequence later would
        // draw again and change which draw is the last.
        var draws = Enumerable.Range(0, 12).Select(_ => device.Call(GashaApi.Tutorial, new() { GashaId = First }).CardList).ToList();
        Assert.All(draws, cards => Assert.Contains(CCardRarity.SSR, Rarities(device, cards)));

        device.Call(TutorialApi.FixGasha, new());
        var last = draws[^1]!.ItemEventInfo!.Select(static info => info.OptionId);
        // The player must own exactly the earlier cards and those of the last draw; any card seen
        // only in the first eleven would break the equality.
        Assert.Equal(had.Union(last).Order(), device.Rows<UCard>().Select(static card => card.CardId));
        Assert.Equal((433, 11), device.Refused(TutorialApi.FixGasha, new()));
    }
}
