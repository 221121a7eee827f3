/*
 * Checks the players a new server can start with, and some rules that depend on the date, directly
 * against the server's tables and without a client. Each test starts a server on its own temporary
 * folder through Start, then reads or computes inside Arrange for one device. Where a time is
 * passed to Arrange, the visit takes place at that time instead of the server's clock. Dispose
 * ends the server and then removes the folder.
 */
using Pelso.ContentBuild;
using Pelso.Rules;
using Pelso.Server;
using Pelso.Server.Books;
using Pelso.Server.Frame;

namespace Pelso.Application.Tests.Players;

public sealed class PreparedPlayerTests : IDisposable
{
    const string Phone = "phone";

    readonly string _folder = Directory.CreateTempSubdirectory("pelso-prepared").FullName;
    GameServer? _server;

    public void Dispose()
    {
        // The server goes first because its data lives in the folder that is deleted next.
        _server?.Dispose();
        Directory.Delete(_folder, true);
    }

    /// <summary>
    /// Runs the same invariants over the three kinds of player; only the number of stones differs
    /// between them.
    /// </summary>
    [Theory]
    [InlineData(FirstPlayer.Beginner, 1)]
    [InlineData(FirstPlayer.Experienced, 46)]
    [InlineData(FirstPlayer.Hoarder, 499)]
    public void Holds_nothing_that_the_rules_forbid(FirstPlayer kind, int stones) => Start(kind).Arrange(Phone, visit =>
    {
        // Compares the sequence, not just the count: stone numbers run from 1 without gaps, in the
        // order of the rows.
        Assert.Equal(Enumerable.Range(1, stones), visit.Rows<UChaostone>().Select(stone => (int)stone.ChaostoneNo));
        Assert.Single(visit.Rows<UChaostone>(), stone => stone.IsRental);
        Assert.Single(visit.Rows<UCard>(), card => card.IsLeader);
        Assert.Empty(visit.Rows<UTmpCard>());
        // The level cap grows by 20 for each rarity and 5 for each evolution: rarity 3 with
        // evolution 2 gives 20 + 60 + 10 = 90.
        Assert.All(visit.Rows<UCard>(), card => Assert.InRange(card.CardLv, 1, 20 + 20 * visit.Master<MCard>(card.CardId).CardRarity + 5 * card.Evolution));
        Assert.All(visit.Rows<UChaostone>(), stone => Assert.True(visit.Rows<UCard>().Has(visit.Master<MChaostone>(stone.ChaostoneId).CardId)));
        // The ranking table must repeat, for each card, the three best scores among its stones in
        // falling order, or fewer if the card has fewer stones.
        foreach (var best in visit.Rows<UChaostone>().GroupBy(stone => visit.Master<MChaostone>(stone.ChaostoneId).CardId))
            Assert.Equal(best.Select(stone => stone.Score).OrderDescending().Take(3), visit.Rows<UChaostoneRanking>().Under(best.Key).Select(row => row.Score));
        Assert.True(visit.Rows<UChaostone>().Has(visit.Rows<UBattleDeck>().Need(1).ChaostoneNo1));
    });

    [Fact]
    public void The_experienced_has_something_of_everything() => Start(FirstPlayer.Experienced).Arrange(Phone, visit =>
    {
        Assert.Equal(29, visit.Rows<ULogin>().Single.TotalLoginCount);
        // Range(11, 6) is the ranks 11 to 16; Except leaves the ones that no stone has, so an
        // empty result means each rank occurs.
        Assert.Empty(Enumerable.Range(11, 6).Except(visit.Rows<UChaostone>().Select(stone => stone.ChaostoneRank)));
        Assert.Contains(visit.Rows<UCard>(), card => card.Evolution > 0 && visit.Master<MCard>(card.CardId).CardRarity == (int)CCardRarity.SSR);
        Assert.Equal(CReadState.Read, Stories.Main.StateOf(visit, 14));
        Assert.Contains(visit.Rows<UDearnessLvCharaReward>(), reward => !reward.IsReceived);
        Assert.NotEmpty(visit.Rows<ULimeMessage>());
    });

    [Fact]
    public void The_hoarder_has_every_card_and_a_long_box() => Start(FirstPlayer.Hoarder).Arrange(Phone, visit =>
    {
        // Comparing the number of card rows with the number of master cards means one row for each
        // card.
        Assert.Equal((visit.Masters<MCard>().Count, 150), (visit.Rows<UCard>().Count, visit.Rows<UPresentBoxContent>().Count));
        Assert.Equal((PlayerTexts.LongestName, Ceilings.Coins), (visit.Player.User.UserName!.Length, visit.Player.Status.Coin));
    });

    /// <summary>
    /// Raise is given 100, so 150 means the campaign applies and 100 that it does not. On the 10th
    /// the item campaign holds in area 2 but not in 4; the experience campaign reaches area 4 on
    /// the 13th but not on the 10th.
    /// </summary>
    [Theory]
    [InlineData(10, CCampaignCategory.ResearchItemDropUp, 2, 150)]
    [InlineData(10, CCampaignCategory.ResearchItemDropUp, 4, 100)]
    [InlineData(10, CCampaignCategory.UserExpUp, 4, 100)]
    [InlineData(13, CCampaignCategory.UserExpUp, 4, 150)]
    public void A_campaign_holds_on_its_days_and_in_its_districts(int day, CCampaignCategory category, long area, int raised) =>
        Assert.Equal(raised, Start(FirstPlayer.Beginner).Arrange(Phone, visit => Campaigns.Raise(visit, category, 100, area), June(day)));

    [Fact]
    public void Stickers_of_an_event_are_gone_after_the_day_they_show()
    {
        var server = Start(FirstPlayer.Experienced);
        // The moment comes from the master data, so the test follows the table if the date is
        // changed there.
        var end = server.Arrange(Phone, visit => visit.Master<MExchangeSticker>(2).ExpirationDate);
        // The expiry moment itself still counts; one second later sticker 2 reads 0 while sticker
        // 1 keeps its 120.
        Assert.Equal((120, 120), server.Arrange(Phone, Held, end));
        Assert.Equal((120, 0), server.Arrange(Phone, Held, end.AddSeconds(1)));

        static (int, int) Held(Visit visit) => (visit.Rows<UExchangeSticker>().Need(1).Num, visit.Rows<UExchangeSticker>().Need(2).Num);
    }

    /// <summary>
    /// Noon in the game's own time zone, well away from a change of day.
    /// </summary>
    static DateTimeOffset June(int day) => new(2026, 6, day, 12, 0, 0, GameCalendar.Zone);

    /// <summary>
    /// Keeps the server in the field so that Dispose can end it. Call it once in a test: a second
    /// call would replace the first server without disposing it.
    /// </summary>
    GameServer Start(FirstPlayer kind) => _server = new(
        new() { DataFolder = _folder, ContentFolder = _folder, FirstPlayer = kind, Clock = ShiftedClock.Read("2026-06-10T12:00")! },
        ContentBuild.Worlds.World.Of(Checkout.Find()).Game);
}
