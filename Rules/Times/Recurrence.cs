namespace Pelso.Rules;

/// <summary>
/// Terms that return. The world writes them as dates in a century of their own, so that any date of any row can be one; the
/// server moves each such row by whole periods to the first occurrence that has not ended before the current turn.
/// </summary>
public sealed class Recurrence
{
    /// <summary>Once in five turns; its first day is that of event 1.</summary>
    public static readonly Recurrence Cycle = new(GameCalendar.TurnsOfCycle, 20_001);

    /// <summary>In every turn; its first day is Tuesday.</summary>
    public static readonly Recurrence Turn = new(1, 30_001);

    static readonly TimeSpan Reach = TimeSpan.FromDays(365);

    readonly TimeSpan _period;
    readonly DateTimeOffset _first;

    Recurrence(int turns, int modelTurn) => (_period, _first) = (TimeSpan.FromDays(turns * GameCalendar.DaysOfTurn), GameCalendar.StartOfTurn(modelTurn));

    /// <summary>None for a date that means itself.</summary>
    public static Recurrence? Of(DateTimeOffset date) => Cycle.Holds(date) ? Cycle : Turn.Holds(date) ? Turn : null;

    /// <summary>04:00 of a day, counted from 0.</summary>
    public DateTimeOffset Day(int day) => _first.AddDays(day);

    /// <summary>What to add to the dates of a row that ends at <paramref name="last"/>.</summary>
    public TimeSpan Shift(DateTimeOffset last, int turn) =>
        TimeSpan.FromTicks(_period.Ticks * (long)Math.Ceiling((decimal)(GameCalendar.StartOfTurn(turn) - last).Ticks / _period.Ticks));

    bool Holds(DateTimeOffset date) => (date - _first).Duration() < Reach;
}
