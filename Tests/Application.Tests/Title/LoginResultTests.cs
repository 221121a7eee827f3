/*
 * Hands small master and user tables to APIUserLogin.Shape and checks the login result it makes of
 * them, with neither game nor server running. Each test fills just the tables it is about and
 * leaves the others at their defaults.
 */
using Api.App.Classes.User;
using Pelso.SystemManager.HttpRequest.User;

namespace Pelso.Application.Tests.Title;

public sealed class LoginResultTests
{
    static List<MBeginnerLoginBonusRewardContent> Week(long bonus) =>
        [.. Enumerable.Range(1, 7).Select(day => new MBeginnerLoginBonusRewardContent { BeginnerLoginBonusId = bonus, Day = day })];

    /// <summary>
    /// With a count of 3, days 1 and 2 are received, day 3 is today's and days 4 to 7 are to come.
    /// </summary>
    [Theory]
    [InlineData(3, 2, 4, false)]
    [InlineData(7, 6, 0, true)]
    public void A_bonus_knows_what_was_received_and_what_is_to_come(int count, int received, int toCome, bool isCompleted)
    {
        // The week of bonus 9 stands first and must be left out, or the counts would include its
        // days.
        var master = new Master { MBeginnerLoginBonus = [new() { BeginnerLoginBonusId = 4 }], MBeginnerLoginBonusRewardContent = [.. Week(9), .. Week(4)] };
        // Two rows for the same bonus must give a single entry, which goes by the count under test
        // and not by the 1.
        var user =
            new User { UBeginnerLoginBonus = [new() { BeginnerLoginBonusId = 4, LoginCount = count }, new() { BeginnerLoginBonusId = 4, LoginCount = 1 }] };
        var result = APIUserLogin.Shape(master, user);
        var bonus = Assert.Single(result.BeginnerLoginBonusInfoList);
        Assert.True(result.IsLoggedIn);
        Assert.Equal(isCompleted, bonus.IsCompleted);
        Assert.Equal(received, bonus.BeginnerLoginBonusRewardInfoList.Count(static reward => reward.IsReceivedReward));
        Assert.Equal(toCome, bonus.BeginnerLoginBonusRewardInfoList.Count(static reward => reward.RemainingDay > 0));
        Assert.Equal(count, Assert.Single(bonus.BeginnerLoginBonusRewardInfoList, static reward => reward.IsTodaysReward).Day);
    }

    /// <summary>
    /// The order of the table decides, not the nearest day: with 50, 10, 30 and a count of 5 the
    /// next is 50. A day equal to the count is today's, and when all days are behind, as 10 is at
    /// 11, Day is 0.
    /// </summary>
    [Theory]
    [InlineData(new[] { 10, 30, 50 }, 30, 30, true)]
    [InlineData(new[] { 10, 30, 50 }, 31, 50, false)]
    [InlineData(new[] { 50, 10, 30 }, 5, 50, false)]
    [InlineData(new[] { 10 }, 11, 0, false)]
    public void The_next_total_reward_is_the_first_that_is_not_behind(int[] days, int count, int next, bool isToday)
    {
        var master = new Master { MTotalLoginBonusRewardContent = [.. days.Select(static day => new MTotalLoginBonusRewardContent { Day = day })] };
        var total = APIUserLogin.Shape(master, new() { ULogin = [new() { TotalLoginCount = count }] }).TotalLoginBonusInfo;
        Assert.Equal((next, isToday), (total.NextTotalLoginBonusRewardInfo.Day, total.IsRewardDay));
    }

    [Fact]
    public void Without_any_count_nobody_is_sent_to_the_bonus_screen()
    {
        var master = new Master { MLimitedLoginBonus = [new()], MPlayerBirthdayLoginBonus = [new()], MTotalLoginBonusRewardContent = [new() { Day = 10 }] };
        var result = APIUserLogin.Shape(master, new());
        Assert.False(result.IsLoggedIn);
        // The limited bonus is still listed although the user has no row for it, but as completed.
        Assert.True(result.LimitedLoginBonusInfoList[0].IsCompleted);
    }
}
