using Pelso.Rules;

namespace Pelso.DomainModel;

internal static class Columns
{
    public static readonly DateTimeOffset Never = new(2999, 12, 31, 23, 59, 59, TimeSpan.FromHours(9));

    public static TEnum As<TEnum>(this int column) where TEnum : struct, Enum
    {
        try
        {
            return PelsoEnumUtility.ConvertTo<TEnum>(column);
        }
        catch (KeyNotFoundException)
        {
            throw Unlisted.Value((TEnum)Enum.ToObject(typeof(TEnum), column), nameof(column));
        }
    }

    public static bool IsWithin(this DateTimeOffset now, DateTimeOffset start, DateTimeOffset end) => now >= start && now <= end;
}
