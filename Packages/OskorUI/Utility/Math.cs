/*
 * Offers angle constants and stateless helpers in double precision. Inside this namespace the name
 * Math means this class, so the library's own is written System.Math.
 */
using Pelso.Engine.Interface;

namespace OskorUI.Utility;

/// <summary>Angles and the few functions that layouts compute with twice the precision.</summary>
public static class Math
{
    public const float PIx2 = 6.28319f, OneDegAsRad = .01745f, OneRadAsDeg = 57.2958f;
    public const double PIx2D = 6.283185307, OneDegAsRadD = .017453292, OneRadAsDegD = 57.29577951;

    /// <summary>
    /// A difference of exactly validDelta does not pass, so a delta of 0 is never met.
    /// </summary>
    public static bool Approximately(double lh, double rh, double validDelta) => System.Math.Abs(lh - rh) < validDelta;

    public static double SmoothDamp(double current, double target, ref double currentVelocity, double smoothTime, double maxSpeed, double deltaTime) =>
        Spring.Damp(current, target, ref currentVelocity, smoothTime, maxSpeed, deltaTime);

    /// <summary>
    /// t is held between 0 and 1: from 10 to 20, a t of 1.5 gives 20.
    /// </summary>
    public static double Lerp(double a, double b, double t) => a + (b - a) * Clamp01(t);
    public static double Clamp01(double value) => Clamp(value, 0, 1);
    public static double Clamp(double value, double min, double max) => value < min ? min : value > max ? max : value;
    public static double Max(double a, double b) => a > b ? a : b;
}
