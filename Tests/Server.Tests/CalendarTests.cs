/*
 * Covers what depends on the date: the rotation of events, the change of day, week, month and
 * turn, and clocks that run wrong. The tests move time by setting Now on the device, and the
 * server notices the change with the next request. Game days begin at four in the morning in the
 * +09:00 zone, so many cases stand a minute before that hour and on it. StartUp repeats the
 * requests a device makes when it starts, which a new turn demands before login works again.
 */
using Api.App.Classes.Info;
using Api.App.Classes.User;
using Pelso.Rules;

namespace Pelso.Server.Tests;

public sealed class CalendarTests : IDisposable
{
    readonly Device _device = new();

    public void Dispose() => _device.Dispose();

    /// <summary>
    /// A running id of 0 is the day between two events: the first ends on 6 April at four and the
    /// second begins on 7 April at four. The first stays on show until 9 April, so for two days the
    /// running event and the first one shown differ.
    /// </summary>
    [Theory]
    [InlineData("2026-04-01T12:00", 1, 1)]
    [InlineData("2026-04-06T03:59", 1, 1)]
    [InlineData("2026-04-06T04:00", 0, 1)]
    [InlineData("2026-04-07T03:59", 0, 1)]
    [InlineData("2026-04-07T04:00", 2, 1)]
    [InlineData("2026-04-09T04:00", 2, 2)]
    [InlineData("2026-05-05T04:00", 1, 1)]
    [InlineData("2024-01-02T04:00", 4, 3)]
    [InlineData("2090-01-04T12:00", 3, 2)]
    public void The_teams_take_turns_on_any_date(string time, long running, long firstShown)
    {
        var now = _device.Now = DateTimeOffset.Parse(time + "+09:00");
        var world = _device.Server.Game.World;
        var events = world.Event.MEvent!;
        // SingleOrDefault throws if two events run at once, so this line also proves that they
        // never overlap on the tested dates.
        Assert.Equal(running, events.SingleOrDefault(row => row.StartDate <= now && now <= row.EndDate)?.EventId ?? 0);
        Assert.Equal(firstShown, events.First(row => row.StartDate <= now && now <= row.PostEndDate).EventId);
        Assert.All(events, row => Assert.InRange(row.StartDate, now.AddDays(-14), now.AddDays(28)));
        var banner = world.Basic.MHomeEventBanner!.First(row => row.StartDate <= now && now <= row.EndDate);
        // In the gap between events the banner stays with the one still on show.
        Assert.Equal(running == 0 ? firstShown : running, banner.HomeEventBannerId);
        // Event machines have the event's id plus 10, and of those open now the one with the
        // lowest SortNo must match the banner.
        var machine = world.Basic.MGasha!.Where(row => row.GashaId > 10 && row.StartDate <= now && now <= row.EndDate).MinBy(static row => row.SortNo)!;
        Assert.Equal(banner.HomeEventBannerId, machine.GashaId - 10);
        Assert.All(world.Basic.MEventStory!, story => Assert.True(story.StartDate < now));
        Assert.All(world.Basic.MAnnouncementCarousel!, page => Assert.InRange(now, page.StartDate, page.EndDate.AddDays(1)));
    }

    [Fact]
    public void A_term_of_every_turn_lies_in_the_current_one()
    {
        var saturday = Recurrence.Turn.Day(4);
        var turn = GameCalendar.TurnOf(new(2026, 4, 1));
        // A date written for the model turn is moved by whole turns until it falls into the one
        // asked for; here that gives Saturday, 4 April 2026.
        Assert.Equal(GameCalendar.StartOf(new(2026, 4, 4)), saturday + Recurrence.Of(saturday)!.Shift(saturday, turn));
        // A date that means never is not part of the rotation and must not be moved.
        Assert.Null(Recurrence.Of(GameCalendar.Never));
    }

    [Fact]
    public void A_new_turn_sends_the_device_through_its_start_up_and_points_go_when_their_event_has_left()
    {
        _device.Arrange(static visit =>
        {
            visit.Rows<UEvent>().Put(new UEvent { EventId = 1, EventPt = 500 });
            visit.Rows<UEventBattle>().Put(new UEventBattle { EventBattleId = 11, TotalBattleDamage = 9 });
            visit.Give(CAllItemGetRouteType.EventPt, new Reward(CCommonRewardType.EventStory, 101, 1));
        });
        _device.Now = _device.Now.AddDays(7);
        // After the turn has changed, login is refused until the device has started up again. The
        // two requests below must still be answered, since they are needed on the way there.
        Assert.Equal((433, 1), _device.Server.Refused(UserApi.Login));
        _device.Server.Ask(InfoApi.Low);
        _device.Server.Ask(UserApi.ConsentTerm);
        _device.StartUp();
        _device.Call(UserApi.Login);
        // A week later the points are still there, because they outlive the turn as long as their
        // event is shown.
        Assert.Single(_device.Rows<UEvent>());

        _device.Now = _device.Now.AddDays(28);
        _device.StartUp();
        // Once the event has left, its points and boss damage are gone, but the story that was won
        // stays with the player.
        Assert.Equal((0, 0, 1), (_device.Rows<UEvent>().Count, _device.Rows<UEventBattle>().Count, _device.Rows<UEventStoryParagraph>().Count));
    }

    [Fact]
    public void A_clock_set_back_begins_nothing_and_is_not_refused()
    {
        _device.Call(UserApi.Login);
        // Spending all BP makes a wrongly started day visible, since a new day would refill it.
        _device.Arrange(static visit => visit.PayBP(3));
        // The steps add up to -7, -6 and 0 days, so the clock never passes the day of the first
        // login and nothing may begin.
        foreach (var days in new[] { -7, 1, 6 })
        {
            _device.Now = _device.Now.AddDays(days);
            Assert.Empty(_device.Call(UserApi.Login).User!.ULogin!);
            Assert.Equal(0, _device.Status.BP);
        }
    }

    [Fact]
    public void One_start_with_a_wrong_clock_locks_nobody_out()
    {
        var now = _device.Now;
        _device.Now = now.AddYears(1);
        _device.StartUp();
        // BP and RP are spent while the clock is a year ahead, which stores times far in the
        // future. Those must not hold up refilling once the clock is right again.
        _device.Arrange(static visit =>
        {
            visit.PayBP(3);
            Assert.True(Stamina.TrySpendRP(visit.Player.Status, 80, visit.Now));
        });
        _device.Now = now;
        _device.StartUp();
        Assert.NotEmpty(_device.Call(UserApi.Login).User!.ULogin!);
        Assert.Equal((3, 0), (_device.Status.BP, Stamina.RP(_device.Status, now)));
        // RP recovers from the corrected time on: 0 now and 100 after 500 minutes.
        Assert.Equal(100, Stamina.RP(_device.Status, now.AddMinutes(500)));
        _device.Now = now.AddDays(1);
        // The following day counts as well, so the login stored for next year no longer blocks
        // anything.
        Assert.NotEmpty(_device.Call(UserApi.Login).User!.ULogin!);
    }

    [Fact]
    public void The_day_changes_with_any_request_and_the_device_hears_of_it_when_an_answer_has_a_place()
    {
        _device.Arrange(static visit =>
        {
            visit.PayBP(2);
            visit.Rows<UDearnessLvChara>().Need(1).DailyTouchCount = 3;
        });
        _device.StartUp();
        _device.Now = GameCalendar.NextDay(_device.Now);
        // This request is the first of the new day and so starts it, but its answer has no place
        // for the heroes' rows.
        _device.Call(UserApi.StoreLead);
        var login = _device.Call(UserApi.Login).User!;
        // The change was kept for the next answer that can carry it: login brings the touch count
        // reset to 0, although the day had already begun.
        Assert.Equal((3, 0), (_device.Status.BP, login.UDearnessLvChara!.Single().DailyTouchCount));
    }

    /// <summary>
    /// Several missed days begin once, as on 5 April, and the larger periods come before the
    /// smaller. On 1 May the month is missing at 03:59 and present at 04:00, because the calendar
    /// day before four still belongs to April.
    /// </summary>
    [Theory]
    [InlineData("2026-04-02T03:59", "")]
    [InlineData("2026-04-05T12:00", "day")]
    [InlineData("2026-04-06T04:00", "week day")]
    [InlineData("2026-05-01T03:59", "turn week day")]
    [InlineData("2026-05-01T04:00", "turn month week day")]
    public void What_has_passed_begins_anew_once(string time, string begun)
    {
        List<string> calls = [];
        var routes = _device.Server.Game.Routes;
        routes.NewDay += _ => calls.Add("day");
        routes.NewWeek += _ => calls.Add("week");
        routes.NewMonth += _ => calls.Add("month");
        routes.NewTurn += (_, _) => calls.Add("turn");
        // One touch is counted on the starting day, to show later which of its counters have been
        // reset.
        _device.Arrange(static visit => visit.Report(Deed.Touch));
        _device.Now = DateTimeOffset.Parse(time + "+09:00");
        _device.StartUp();
        var count = _device.Look(static visit => visit.Counts(Deed.Touch).Single());
        Assert.Equal(begun, string.Join(' ', calls));
        // A counter is back at 0 exactly when its period has begun anew, while the count for all
        // time stays 1.
        Assert.Equal((1, begun.Contains("day"), begun.Contains("week"), begun.Contains("turn")),
            (count.Ever, count.Today == 0, count.ThisWeek == 0, count.ThisTurn == 0));
    }
}
