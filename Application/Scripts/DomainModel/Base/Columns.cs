/*
 * Reads raw columns as enums and tests whether a moment lies in a period.
 */
using Pelso.Rules;

namespace Pelso.DomainModel;

internal static class Columns
{
    public static TEnum As<TEnum>(this int column) where TEnum : struct, Enum
    {
        try
        {
            return PelsoEnumUtility.ConvertTo<TEnum>(column);
        }
        catch (KeyNotFoundException)
        {
            // The number is cast unchecked so that the exception can carry it.
            throw Unlisted.Value((TEnum)Enum.ToObject(typeof(TEnum), column), nameof(column));
        }
    }

    /// <summary>
    /// Both ends count as inside.
    /// </summary>
    public static bool IsWithin(this DateTimeOffset now, DateTimeOffset start, DateTimeOffset end) => now >= start && now <= end;
}
