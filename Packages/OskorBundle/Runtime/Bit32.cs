/*
 * Wraps an int as a set of flags, and offers the same bit test for plain ints.
 */
namespace Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime;

/// <summary>Thirty-two flags in one number.</summary>
public readonly record struct Bit32(int Value)
{
    public const int Size = 32;

    public bool this[int bitIndex] => IsOn(Value, bitIndex);

    public static bool IsOn(int value, int bitIndex) => (value & BitShift(bitIndex)) != 0;

    /// <exception cref="ArgumentOutOfRangeException">there is no such bit</exception>
    public static int BitShift(int bitIndex)
    {
        // As a uint, -1 becomes a huge number, so one comparison turns away negative indexes as
        // well as 32 and above.
        if ((uint)bitIndex < Size) return 1 << bitIndex;
        Logger.Assert($"BitShiftの範囲外です {bitIndex}");
        throw new ArgumentOutOfRangeException(nameof(bitIndex));
    }
}
