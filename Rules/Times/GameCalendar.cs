/*
 * Converts between moments and the game's days, weeks, months and turns. A moment first becomes a
 * game day through DayOf; the other units are reckoned from that day, and StartOf leads back to a
 * moment.
 */
namespace Pelso.Rules;

/// <summary>The game's days begin at 04:00 in Japan, its weeks on Monday, and the turns of the five events on Tuesday.</summary>
public static class GameCalendar
{
    public const int TurnsOfCycle = 5, DaysOfTurn = 7;

    public static readonly TimeSpan Zone = TimeSpan.FromHours(9);

    static readonly TimeOnly DayStart = new(4, 0);
    /// <summary>
    /// The first day of turn 1, a Tuesday; turns are counted from it in both directions.
    /// </summary>
    static readonly DateOnly FirstTurn = new(2024, 1, 16);

    /// <summary>What the game takes for no end.</summary>
    public static DateTimeOffset Never { get; } = new(2999, 12, 31, 23, 59, 59, Zone);

    public static bool IsNever(DateTimeOffset end) => end.Year >= Never.Year;

    /// <summary>
    /// Four hours are taken off in the game's zone, so 03:59 still belongs to the day before.
    /// </summary>
    public static DateOnly DayOf(DateTimeOffset time) => DateOnly.FromDateTime(time.ToOffset(Zone).DateTime - DayStart.ToTimeSpan());
    /// <summary>
    /// Monday goes back 0 days, Sunday 6.
    /// </summary>
    public static DateOnly WeekOf(DateOnly day) => day.AddDays(-(((int)day.DayOfWeek + 6) % 7));
    public static DateOnly MonthOf(DateOnly day) => new(day.Year, day.Month, 1);
    /// <summary>
    /// Floor keeps earlier days right: 15 January 2024 falls in turn 0, where a truncating division
    /// would give 1.
    /// </summary>
    public static int TurnOf(DateOnly day) => 1 + (int)Math.Floor((day.DayNumber - FirstTurn.DayNumber) / (double)DaysOfTurn);

    public static DateTimeOffset StartOf(DateOnly day) => new(day, DayStart, Zone);
    public static DateTimeOffset StartOfTurn(int turn) => StartOf(FirstTurn.AddDays((turn - 1) * DaysOfTurn));

    public static DateTimeOffset NextDay(DateTimeOffset time) => StartOf(DayOf(time).AddDays(1));
    public static DateTimeOffset NextWeek(DateTimeOffset time) => StartOf(WeekOf(DayOf(time)).AddDays(7));
    public static DateTimeOffset NextMonth(DateTimeOffset time) => StartOf(MonthOf(DayOf(time)).AddMonths(1));
}
