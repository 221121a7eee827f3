/*
 * Looks members up in dictionaries that the nested generic classes hold, one per enumeration,
 * built on first use and kept; an unknown number or name throws KeyNotFoundException.
 */
namespace Pelso.Utility;

/// <summary>Turns the server's numbers and names into members of enumerations.</summary>
public static class PelsoEnumUtility
{
    public static TEnum ConvertTo<TEnum>(int intValue) where TEnum : struct, Enum => IntToEnumConverter<TEnum>.Members[intValue];

    /// <summary>Only the low 32 bits count.</summary>
    public static TEnum ConvertTo<TEnum>(long longValue) where TEnum : struct, Enum => ConvertTo<TEnum>(unchecked((int)longValue));

    public static TEnum ConvertTo<TEnum>(string stringValue) where TEnum : struct, Enum => StringToEnumConverter<TEnum>.Members[stringValue];

    public static TEnum[] GetAllEnumValues<TEnum>() where TEnum : struct, Enum => Enum.GetValues<TEnum>();

    public static TEnum GetRandom<TEnum>() where TEnum : struct, Enum => Dice.Shared.GetItems(GetAllEnumValues<TEnum>(), 1)[0];

    static class IntToEnumConverter<TEnum> where TEnum : struct, Enum
    {
        /// <summary>
        /// Two members with one value, such as A = 1 and B = 1, make a duplicate key: ToDictionary
        /// throws, and lookups by number fail for that enumeration.
        /// </summary>
        public static readonly Dictionary<int, TEnum> Members = GetAllEnumValues<TEnum>().ToDictionary(static member => Convert.ToInt32(member));
    }

    static class StringToEnumConverter<TEnum> where TEnum : struct, Enum
    {
        /// <summary>
        /// Keys heed case, so "home" does not find Home.
        /// </summary>
        public static readonly Dictionary<string, TEnum> Members = GetAllEnumValues<TEnum>().ToDictionary(static member => member.ToString());
    }
}
