/*
 * Lets PlainPlayer play thirty evenings on a fresh device, moving the clock on by a day after
 * each. Every evening the device's picture is compared with the server's and the balances are
 * checked; milestones for battles, draws, story and districts then bound the pace from both sides.
 */
namespace Pelso.Server.Tests.Whole;

/// <summary>Holds the world's numbers to the pace that a player who never buys should have.</summary>
public sealed class MonthTests
{
    const int Days = 30, Week = 7;

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void A_plain_player_gets_on_for_a_month(int seed)
    {
        using var device = new Device();
        // A device drops these by itself when a run ends.
        device.Unchecked.UnionWith(typeof(UResearch).Assembly.GetTypes().Where(static type => type.Name.StartsWith(nameof(UResearch))
            && type != typeof(UResearchDeck) && !type.Name.EndsWith("Ep")));
        var (player, world) = (new PlainPlayer(device, seed), device.Server.Game.World);
        var (battles, drawnBefore) = (device.Look(static visit => visit.Masters<MStandardBattle>().Count), 0);
        for (var day = 1; day <= Days; day++, device.Now += TimeSpan.FromDays(1))
        {
            player.PlayEvening();
            Assert.Empty(device.Differences(type => !device.Unchecked.Contains(type)));
            Assert.All([device.Status.Coin, device.Status.DiamondFree, .. device.Rows<UItem>().Select(static item => item.Num)],
                static num => Assert.True(num >= 0));
            if (day == 1) Assert.True(BattlesWon() > 0 && device.Rows<UStoryBattle>().Exists(static battle => battle.IsWin), "the first evening has no win");
            // An upper bound: if all battles were won by day 7, the world would be too easy.
            if (day == Week) Assert.True(BattlesWon() < battles, "the hardest battle fell in the first week");
            // Days 7, 14, 21 and 28 go on to the check for draws, each against the count of the
            // week before. Days 29 and 30 belong to no full week.
            if (day % Week != 0) continue;
            Assert.True(player.TenDraws > drawnBefore, $"no draw of ten in the week before day {day}");
            drawnBefore = player.TenDraws;
        }

        Assert.Equal(world.Low.MStoryMainParagraph!.Count, device.Rows<UStoryMainParagraph>().Count(static row => row.ReadState == (int)CReadState.Read));
        // All areas but one must have been reached by the end of the month.
        Assert.Equal(device.Look(static visit => visit.Masters<MResearchArea>().Count) - 1, player.Districts.Count);

        int BattlesWon() => device.Rows<UStandardBattle>().Count(static battle => battle.IsWin);
    }
}
