using System.Globalization;

namespace Pelso.Rules;

/// <summary>Runs like the machine's clock, but from another date.</summary>
public sealed class ShiftedClock(DateTimeOffset start) : TimeProvider
{
    const int FirstYear = 2024, LastYear = 2099;

    readonly TimeSpan _shift = start - System.GetUtcNow();

    /// <summary>A day, which means its noon, or a day and a time, in the game's zone. None for other words, and for years that the game has not.</summary>
    public static ShiftedClock? Read(string? words) =>
        DateTime.TryParseExact(words is { Length: 10 } ? words + "T12:00" : words, ["yyyy-MM-ddTHH:mm", "s"], CultureInfo.InvariantCulture, 0, out var start)
        && start.Year is >= FirstYear and <= LastYear ? new(new DateTimeOffset(start, GameCalendar.Zone)) : null;

    public override DateTimeOffset GetUtcNow() => System.GetUtcNow() + _shift;
}
