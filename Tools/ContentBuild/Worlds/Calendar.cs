using System.Globalization;
using System.Text.RegularExpressions;
using Pelso.Engine.Assets;
using Pelso.Rules;

namespace Pelso.ContentBuild.Worlds;

/// <summary>
/// From when and until when things are there. A cell names 04:00 of a day: "2024-01-31" once, "event 3 +6" six days after each
/// start of event 3, "turn +4" four days after every Tuesday. The server gives the returning ones their dates.
/// </summary>
public static partial class Calendar
{
    public static DateTimeOffset Opening { get; } = GameCalendar.StartOf(new(2024, 1, 1));
    public static DateTimeOffset Never => GameCalendar.Never;

    public static DateTimeOffset OfEvent(int id, int day) => Recurrence.Cycle.Day((id - 1) * GameCalendar.DaysOfTurn + day);

    /// <summary>The first and the last second of a row's term; an empty cell means from the opening, or without end.</summary>
    public static (DateTimeOffset From, DateTimeOffset Until) Term(TextRow row)
    {
        var (first, last) = (row["from"].Length == 0 ? Opening : Day(row, "from"), End(row));
        if (Recurrence.Of(first) != Recurrence.Of(last)) throw row.Wrong("a term that returns needs both its ends, in the same form");
        return first < last ? (first, last) : throw row.Wrong("the term ends before it begins");
    }

    public static DateTimeOffset End(TextRow row) => row["until"].Length == 0 ? Never : Day(row, "until").AddSeconds(-1);

    public static DateTimeOffset Day(TextRow row, string column)
    {
        if (DateOnly.TryParseExact(row[column], "yyyy-MM-dd", CultureInfo.InvariantCulture, DateTimeStyles.None, out var day)) return GameCalendar.StartOf(day);
        if (Returning().Match(row[column]) is not { Success: true, Groups: [_, var id, var days] })
            throw row.Wrong($"'{row[column]}' in column '{column}' is no day such as 2024-01-31, event 3 +6 or turn +4");
        return id.Success ? OfEvent(int.Parse(id.Value), int.Parse(days.Value)) : Recurrence.Turn.Day(int.Parse(days.Value));
    }

    [GeneratedRegex("^(?:event ([1-5])|turn) ([+-][0-9]{1,2})$")]
    private static partial Regex Returning();
}
