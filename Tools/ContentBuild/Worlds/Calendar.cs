using System.Globalization;
using Pelso.Engine.Assets;

namespace Pelso.ContentBuild.Worlds;

/// <summary>From when and until when things are there that come and stay.</summary>
public static class Calendar
{
    static readonly TimeSpan _offset = TimeSpan.FromHours(9);

    public static DateTimeOffset Opening { get; } = new(2024, 1, 1, 4, 0, 0, _offset);

    /// <summary>The day that the game takes for no end.</summary>
    public static DateTimeOffset Never { get; } = new(2999, 12, 31, 23, 59, 59, _offset);

    /// <summary>The hour at which the game's day of a cell begins.</summary>
    public static DateTimeOffset Day(TextRow row, string column) => DateOnly.TryParseExact(row[column], "yyyy-MM-dd", CultureInfo.InvariantCulture, DateTimeStyles.None, out var day)
        ? new(day, TimeOnly.FromTimeSpan(Opening.TimeOfDay), _offset)
        : throw row.Wrong($"'{row[column]}' in column '{column}' is no day such as 2024-01-31");
}
