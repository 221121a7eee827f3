using MemoryPack;

namespace Pelso.Server.Books;

/// <summary>The latest day on which a player has asked anything.</summary>
[MemoryPackable]
sealed partial class LastDay : IStoredRow
{
    public DateOnly Day { get; set; }

    public RowKey Key() => 0;
}

/// <summary>Nothing happens at 04:00 itself: a player's day changes with the first request after it.</summary>
static class Days
{
    /// <summary>A last day further ahead was begun by a wrong clock: to wait for it would lock the player out.</summary>
    const int FurthestAhead = 7;

    public static DateOnly Last(Player player) => player.Rows.Of<LastDay>().Find(0)?.Day ?? GameCalendar.DayOf(player.User.InsDate);

    public static DateOnly Today(Player player, DateOnly clock) =>
        Last(player) is var last && last > clock && last <= clock.AddDays(FurthestAhead) ? last : clock;

    public static void Pass(Visit visit)
    {
        if (visit.FindPlayer() is not { } player) return;
        Stamina.Correct(player.Status, visit.Now);
        var (last, today, routes) = (Last(player), visit.Today, visit.Server.Routes);
        if (today == last) return;
        visit.Rows<LastDay>().Put(new LastDay { Day = today });
        if (GameCalendar.TurnOf(last) != visit.Turn) routes.NewTurn?.Invoke(visit, visit.Server.WorldOf(GameCalendar.TurnOf(last)).World);
        if (GameCalendar.MonthOf(last) != GameCalendar.MonthOf(today)) routes.NewMonth?.Invoke(visit);
        if (GameCalendar.WeekOf(last) != GameCalendar.WeekOf(today)) routes.NewWeek?.Invoke(visit);
        routes.NewDay?.Invoke(visit);
        visit.HasProgressed = true;
        visit.Settle();
    }
}
