/*
 * Builds, but does not throw, the exception for an enum value that a caller has no case for.
 */
using System.ComponentModel;

namespace Pelso.Rules;

public static class Unlisted
{
    public static InvalidEnumArgumentException Value<TEnum>(TEnum value, string name) where TEnum : struct, Enum =>
        new(name, Convert.ToInt32(value), typeof(TEnum));
}
