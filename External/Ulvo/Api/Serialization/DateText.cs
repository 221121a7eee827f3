/*
 * Turns dates into culture-independent round-trip text and back. Text that is null or not exactly
 * in that form raises a FormatException, which names the expression the caller passed.
 */
using System.Globalization;
using System.Runtime.CompilerServices;

namespace Api.Serialization;

static class DateText
{
    public static string ToText(DateTimeOffset date) => date.ToString("O", CultureInfo.InvariantCulture);

    public static DateTimeOffset ToDate(string? text, [CallerArgumentExpression(nameof(text))] string member = "") =>
        DateTimeOffset.TryParseExact(text, "O", CultureInfo.InvariantCulture, DateTimeStyles.None, out var date)
            ? date
            : throw new FormatException($"{member} is {(text == null ? "missing" : $"no date: \"{text}\"")}.");
}
