using System.Numerics;

namespace OskorUI.Utility;

/// <summary>Fast sine and cosine for layouts, off by less than a thousandth. Angles from 0 to below 2π, in radians.</summary>
public static class RoughlyMath
{
    public static T Sin<T>(T f) where T : struct, IFloatingPointIeee754<T>
    {
        (f, _, var isBelow) = Fold(f);
        var square = f * f;
        var sine = f * (T.One + square * (Of<T>(-.16667) + square * (Of<T>(.00833) - square * Of<T>(.0002))));
        return isBelow ? -sine : sine;
    }

    public static T Cos<T>(T f) where T : struct, IFloatingPointIeee754<T>
    {
        (f, var isLeft, _) = Fold(f);
        var square = f * f;
        var cosine = T.One + square * (Of<T>(-.5) + square * (Of<T>(.04167) - square * Of<T>(.00139)));
        return isLeft ? -cosine : cosine;
    }

    /// <summary>Exact outside the fast range.</summary>
    public static T SinHasFallback<T>(T f) where T : struct, IFloatingPointIeee754<T> => IsInRange(f) ? Sin(f) : T.Sin(f);

    public static T CosHasFallback<T>(T f) where T : struct, IFloatingPointIeee754<T> => IsInRange(f) ? Cos(f) : T.Cos(f);

    static bool IsInRange<T>(T f) where T : struct, IFloatingPointIeee754<T> => f >= T.Zero && f < T.CreateTruncating(Math.PIx2);

    /// <summary>The same angle in the first quarter, and on which sides of the circle it was.</summary>
    static (T Angle, bool IsLeft, bool IsBelow) Fold<T>(T f) where T : struct, IFloatingPointIeee754<T>
    {
        var quarter = Of<T>(1.5708);
        if (f >= Of<T>(4.7124)) return (quarter - (f - Of<T>(4.7124)), false, true);
        if (f >= Of<T>(3.1416)) return (f - Of<T>(3.1416), true, true);
        return f >= quarter ? (quarter - (f - quarter), true, false) : (f, false, false);
    }

    static T Of<T>(double number) where T : struct, IFloatingPointIeee754<T> => T.CreateTruncating(number);
}
