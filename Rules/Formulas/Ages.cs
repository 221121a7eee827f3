using System.Globalization;

namespace Pelso.Rules;

public static class Ages
{
    public const int Adult = 18;

    /// <returns>none unless it is eight digits that name a day</returns>
    public static DateOnly? ReadBirthday(string? digits) =>
        DateOnly.TryParseExact(digits, "yyyyMMdd", CultureInfo.InvariantCulture, DateTimeStyles.None, out var day) ? day : null;

    /// <summary>Whoever has told no birthday counts as a child.</summary>
    public static int Of(string? birthday, DateTimeOffset now) =>
        ReadBirthday(birthday) is { } born ? ((now.Year - born.Year) * 10000 + (now.Month - born.Month) * 100 + now.Day - born.Day) / 10000 : 0;

    /// <summary>What may be spent in one month of the calendar.</summary>
    public static int MonthlyLimit(int age) => age switch { < 16 => 5_000, < Adult => 20_000, _ => int.MaxValue };
}
