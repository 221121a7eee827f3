/*
 * Tests how mission rewards are claimed, how progress starts over with a new day or week, and how
 * counts stop at their targets. The claiming tests share a beginner whose daily mission 1 is
 * already done, while the last test uses its own hoarder. Refusals are told apart by code: (433,
 * 11) for a reward that is not due, (400, 2) for an unknown mission, (433, 12) for a device still
 * living in the previous day.
 */
using Api.App.Classes.Mission;
using Api.App.Classes.PresentBoxContent;
using Api.App.Classes.User;
using Pelso.Rules;

namespace Pelso.Server.Tests;

public sealed class MissionTests : IDisposable
{
    readonly Device _device = new(FirstPlayer.Beginner);

    public void Dispose() => _device.Dispose();

    /// <summary>
    /// Keeps repeated ids as they are, which lets a test send the same mission twice in one
    /// request.
    /// </summary>
    static DailyRewardGetRequest Daily(params long[] ids) =>
        new() { DailyMissionIdList = [.. ids.Select(static id => new DailyMission { DailyMissionId = id })] };

    [Fact]
    public void A_reward_is_paid_once_and_only_for_what_is_done()
    {
        var coins = _device.Status.Coin;
        // Mission 1 is done but mission 2 is not, and the whole request fails. The payment below
        // shows that mission 1 was not used up by it.
        Assert.Equal((433, 11), _device.Refused(MissionApi.DailyRewardGet, Daily(1, 2)));
        Assert.Equal((400, 2), _device.Refused(MissionApi.DailyRewardGet, Daily(99)));
        // The id is sent twice, yet only one reward of 1000 coins may be paid.
        _device.Call(MissionApi.DailyRewardGet, Daily(1, 1));
        Assert.Equal(coins + 1000, _device.Status.Coin);
        Assert.Equal((433, 11), _device.Refused(MissionApi.DailyRewardGet, Daily(1)));
    }

    [Fact]
    public void A_device_that_was_left_on_overnight_is_told_of_the_new_day()
    {
        _device.Now = GameCalendar.NextDay(_device.Now);
        Assert.Equal((433, 12), _device.Refused(MissionApi.DailyRewardGet, Daily(1)));
        // An ordinary call in between does not bring the device up to date; only the start-up
        // below does. After that the refusal changes to the usual one, as mission 1 is not yet
        // done on the new day.
        _device.Call(PresentBoxContentApi.List);
        Assert.Equal((433, 12), _device.Refused(MissionApi.DailyRewardGet, Daily(1)));
        _device.StartUp();
        Assert.Equal((433, 11), _device.Refused(MissionApi.DailyRewardGet, Daily(1)));
    }

    [Fact]
    public void A_new_day_zeroes_the_daily_rows_and_a_new_week_the_weekly_ones()
    {
        // Claiming first sets the received mark, so the check after the reset covers that field
        // too.
        _device.Call(MissionApi.DailyRewardGet, Daily(1));
        _device.Now = GameCalendar.NextDay(_device.Now);
        _device.Call(UserApi.Login);
        Assert.All(_device.Rows<UDailyMission>(), static row => Assert.Equal((0, false, false), (row.ClearedCount, row.IsCleared, row.IsReceived)));
        // The weekly count must survive a mere change of day.
        Assert.Equal(1, _device.Rows<UWeeklyMission>()[0].ClearedCount);
        _device.Now = GameCalendar.NextWeek(_device.Now);
        _device.Call(UserApi.Login);
        Assert.Equal(0, _device.Rows<UWeeklyMission>()[0].ClearedCount);
    }

    [Fact]
    public void Every_mission_of_the_world_can_be_cleared_and_none_counts_beyond_its_target()
    {
        using var device = new Device(FirstPlayer.Hoarder);
        for (var turn = 0; turn < GameCalendar.TurnsOfCycle; turn++, device.Now = device.Now.AddDays(GameCalendar.DaysOfTurn))
        {
            device.Arrange(DoEverything);
            device.Arrange(static visit =>
            {
                var period = visit.Masters<MEventMissionPeriod>().Single(open => visit.IsWithin(open.StartDate, open.ChallengeEndDate)).EventMissionPeriodId;
                // The sequences are compared by position, so the player's rows must be complete
                // and in the order of the master rows. Equality with ClearCount proves both that
                // the target was reached and that nothing was counted beyond it.
                Assert.Equal(visit.Masters<MDailyMission>().Select(static m => m.ClearCount), visit.Rows<UDailyMission>().Select(static u => u.ClearedCount));
                Assert.Equal(visit.Masters<MWeeklyMission>().Select(static m => m.ClearCount), visit.Rows<UWeeklyMission>().Select(static u => u.ClearedCount));
                Assert.Equal(visit.Masters<MStandardMission>().Select(static m => m.ClearCount),
                    visit.Rows<UStandardMission>().Select(static u => u.ClearedCount));
                Assert.Equal(visit.Masters<MBeginnerMission>().Select(static m => m.ClearCount),
                    visit.Rows<UBeginnerMission>().Select(static u => u.ClearedCount));
                // Event missions are looked up by id, because only those of the open period are
                // expected to be full.
                Assert.All(visit.Masters<MEventMission>().Where(m => m.EventMissionPeriodId == period),
                    m => Assert.Equal(m.ClearCount, visit.Rows<UEventMission>().Find(m.EventMissionId)?.ClearedCount));
            });
        }
    }

    static void DoEverything(Visit visit)
    {
        // Reports 300 of each deed for each of the subjects 1 to 6, at level 20. The amount is
        // meant to overshoot the targets, which is what puts the upper limit to the test.
        foreach (var deed in Enum.GetValues<Deed>())
            for (var subject = 1; subject <= 6; subject++) visit.Report(deed, 300, subject, level: 20);
        foreach (var paragraph in visit.Rows<UEventStoryParagraph>()) paragraph.ReadState = (int)CReadState.Read;
    }
}
