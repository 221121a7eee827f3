/*
 * Checks how RP and BP are refilled by items and by diamonds, and when a refill is refused. A test
 * gets its own device from With, which sets the starting amounts, calls a recovery endpoint and
 * compares the device's status and item rows with the expected numbers. Items may go beyond the
 * maximum up to a ceiling, while diamonds stop at the maximum.
 */
using Api.App.Classes.BPRecovery;
using Api.App.Classes.RPRecovery;
using Pelso.Rules;

namespace Pelso.Server.Tests;

public sealed class RecoveryTests
{
    const long FullBattery = 1, SmallBattery = 2, LargeCandy = 3, SmallCandy = 4;

    /// <summary>
    /// Clears RP, BP and their overflow before adding, so the amounts passed in are the whole
    /// balance. Three of each item are held, which makes 4 the smallest number that cannot be paid.
    /// </summary>
    static Device With(int rp, int bp, int diamonds = 100)
    {
        var device = new Device();
        device.Arrange(visit =>
        {
            var status = visit.Player.Status;
            (status.RPRecoveryDate, status.RPOverPt, status.BP, status.BPOverPt) = (visit.Now.AddDays(9), 0, 0, 0);
            (status.DiamondFree, status.DiamondPaid) = (diamonds, 0);
            Stamina.AddRP(status, rp, visit.Now);
            Stamina.AddBP(status, bp);
            foreach (var id in new[] { FullBattery, SmallBattery, LargeCandy, SmallCandy }) visit.Rows<UItem>().FindOrAdd(new() { ItemId = id }).Num = 3;
        });
        device.StartUp();
        return device;
    }

    /// <summary>
    /// A small battery gives 20, so 90 + 3 × 20 = 150, of which 50 lies over the maximum of 100. A
    /// full battery at 190 stops at the ceiling of 200.
    /// </summary>
    [Theory]
    [InlineData(10, SmallBattery, 2, 50, 0)]
    [InlineData(90, SmallBattery, 3, 150, 50)]
    [InlineData(190, FullBattery, 1, 200, 100)]
    public void Items_fill_RP_beyond_the_maximum_and_up_to_the_ceiling(int before, long item, int num, int after, int over)
    {
        using var device = With(before, 0);
        device.Call(RPRecoveryApi.Item, new() { ItemId = item, Num = num });
        Assert.Equal((after, over), (Stamina.RP(device.Status, device.Now), device.Status.RPOverPt));
        Assert.Equal(3 - num, device.Rows<UItem>().Single(row => row.ItemId == item).Num);
    }

    /// <summary>
    /// BP holds at most 3 and the rest goes to BPOverPt: 1 + 2 × 3 = 7 is stored as 3 and 4. From
    /// 20, one large candy would reach 23 but is cut to 21, stored as 3 and 18.
    /// </summary>
    [Theory]
    [InlineData(1, LargeCandy, 2, 3, 4)]
    [InlineData(20, LargeCandy, 1, 3, 18)]
    public void Items_fill_BP_beyond_the_maximum_and_up_to_the_ceiling(int before, long item, int num, int bp, int over)
    {
        using var device = With(0, before);
        device.Call(BPRecoveryApi.Item, new() { ItemId = item, Num = num });
        Assert.Equal((bp, over), (device.Status.BP, device.Status.BPOverPt));
    }

    [Fact]
    public void Diamonds_fill_up_to_the_maximum_and_no_further()
    {
        using var device = With(60, 1);
        // Three refills would overshoot, 60 + 60 for RP and 1 + 3 for BP, and are refused whole.
        // Two of each fit exactly, and the 40 diamonds left at the end also show that the refusals
        // cost nothing.
        Assert.Equal((432, 11), device.Refused(RPRecoveryApi.Diamond, new() { Count = 3 }));
        Assert.Equal((433, 11), device.Refused(BPRecoveryApi.Diamond, new() { Count = 3 }));
        device.Call(RPRecoveryApi.Diamond, new() { Count = 2 });
        device.Call(BPRecoveryApi.Diamond, new() { Count = 2 });
        Assert.Equal((100, 3, 40), (Stamina.RP(device.Status, device.Now), Stamina.BP(device.Status), device.Status.DiamondFree));
    }

    [Fact]
    public void Nothing_is_recovered_with_what_is_lacking_of_another_kind_or_less_than_one()
    {
        using var device = With(0, 20, diamonds: 9);
        Assert.Equal((441, 1), device.Refused(RPRecoveryApi.Diamond, new() { Count = 1 }));
        Assert.Equal((441, 1), device.Refused(RPRecoveryApi.Diamond, new() { Count = -1 }));
        Assert.Equal((441, 1), device.Refused(RPRecoveryApi.Item, new() { ItemId = SmallBattery, Num = 4 }));
        Assert.Equal((441, 1), device.Refused(RPRecoveryApi.Item, new() { ItemId = SmallBattery, Num = 0 }));
        Assert.Equal((400, 2), device.Refused(RPRecoveryApi.Item, new() { ItemId = SmallCandy, Num = 1 }));
        // At 20 BP one point of room is left. A single large candy is accepted there and cut
        // short, but two small ones are refused.
        Assert.Equal((433, 11), device.Refused(BPRecoveryApi.Item, new() { ItemId = SmallCandy, Num = 2 }));
    }
}
