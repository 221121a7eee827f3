/*
 * Checks four player rules by their boundary values: RP recovery, parameter grades, purchase
 * limits and loop rewards.
 */
using Pelso.Definitions;

namespace Pelso.Rules.Tests;

public class PlayerRuleTests
{
    /// <summary>
    /// A point takes five minutes and 100 is full. Seven minutes left means two points are still
    /// missing, so 98; the result stays within 0 and 100.
    /// </summary>
    [Theory]
    [InlineData(-1, 100)]
    [InlineData(5, 99)]
    [InlineData(7, 98)]
    [InlineData(495, 1)]
    [InlineData(499, 0)]
    [InlineData(5000, 0)]
    public void RP_counts_a_point_once_it_is_whole(int minutesUntilFull, int rp)
    {
        var now = new DateTimeOffset(2026, 1, 1, 0, 0, 0, TimeSpan.FromHours(9));
        Assert.Equal(rp, Stamina.RecoveredRP(now.AddMinutes(minutesUntilFull), now));
    }

    /// <summary>
    /// 49 is the last value of F and 50 the first of FPlus. Values beyond either end take the
    /// outermost grade.
    /// </summary>
    [Theory]
    [InlineData(-5, CParameterRank.F)]
    [InlineData(49, CParameterRank.F)]
    [InlineData(50, CParameterRank.FPlus)]
    [InlineData(1049, CParameterRank.SS)]
    [InlineData(1050, CParameterRank.SSPlus)]
    [InlineData(5000, CParameterRank.SSPlus)]
    public void A_value_has_the_first_grade_that_holds_it(int value, CParameterRank grade) => Assert.Equal(grade, ParameterGrade.Of(value));

    /// <summary>
    /// A limit of -1 means none in both. Zero blocks an exchange but leaves the shop unlimited.
    /// </summary>
    [Theory]
    [InlineData(-1, 5, true, true)]
    [InlineData(0, 0, false, true)]
    [InlineData(3, 2, true, true)]
    [InlineData(3, 3, false, false)]
    public void Exchange_and_shop_read_their_limits(int limit, int count, bool canExchange, bool canBuy) =>
        Assert.Equal((canExchange, canBuy), (PurchaseLimit.CanExchange(limit, count), PurchaseLimit.CanBuy(limit, count)));

    /// <summary>
    /// The threshold is 10000 + 500 * (4 * loop + rewardNo), so loop 1, reward 3 needs 13500. It
    /// comes after the last received pair (1, 2) and is still open.
    /// </summary>
    [Theory]
    [InlineData(0, 1, 10500, true)]
    [InlineData(0, 4, 12000, true)]
    [InlineData(1, 1, 12500, true)]
    [InlineData(1, 3, 13500, false)]
    public void Loop_rewards_go_on_after_the_last_point_reward(int loop, int rewardNo, int threshold, bool received)
    {
        Assert.Equal(threshold, EventLoopReward.Threshold(10000, 4, 500, loop, rewardNo));
        Assert.Equal(received, EventLoopReward.IsReceived(loop, rewardNo, lastLoop: 1, lastRewardNo: 2));
    }
}
