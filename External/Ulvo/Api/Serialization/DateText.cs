using System.Globalization;

namespace Api.Serialization;

static class DateText
{
    public static string ToText(DateTimeOffset date) => date.ToString("O", CultureInfo.InvariantCulture);

    public static DateTimeOffset ToDate(string? text) =>
        DateTimeOffset.ParseExact(text ?? throw new FormatException("A date text is missing."), "O", CultureInfo.InvariantCulture);
}
