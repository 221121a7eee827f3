/*
 * Checks conditions and writes an error to the engine's log when one does not hold. Each public
 * method turns its check into null or a short description of the trouble, and Report writes only
 * when there is a description. Overloads with a message pass it through OskorLogTag first. Calls
 * are compiled in only where the calling code defines OSKOR_ASSERTION; elsewhere their arguments
 * are not evaluated either, so an argument must not do work that the program relies on.
 */
using System.Diagnostics;
using static Oskor.OskorPackages.OskorLog.Log.OskorLogTag;

namespace Oskor.OskorPackages.OskorLog.Log;

/// <summary>Reports broken assumptions in the log and lets the program go on.</summary>
public static class OskorAssertion
{
    /// <summary>
    /// An absolute bound, not one relative to the values: from 128 upwards neighbouring floats lie
    /// more than this apart, so there only equal values pass. Larger numbers need an overload with
    /// a tolerance of their own.
    /// </summary>
    const float Tolerance = .00001f;

    /// <summary>
    /// The default comparer uses the type's own equality and takes two nulls as equal.
    /// </summary>
    [Conditional("OSKOR_ASSERTION")]
    public static void AreEqual<T>(T expected, T actual) =>
        Report(EqualityComparer<T>.Default.Equals(expected, actual) ? null : $"{expected} expected, not {actual}");

    /// <summary>
    /// The message is dressed before Report is called, so its cost arises even when the check
    /// holds; the description of the trouble is built only on failure.
    /// </summary>
    [Conditional("OSKOR_ASSERTION")]
    public static void AreEqual<T>(T expected, T actual, object? message, Color color = Color.Default, Form form = Form.Normal, uint charSize = 11) =>
        Report(EqualityComparer<T>.Default.Equals(expected, actual) ? null : $"{expected} expected, not {actual}",
            ModifyTextWithTag(message, color, form, charSize));

    /// <summary>
    /// The comparer alone decides, for instance to compare strings without regard to case; it must
    /// not be null.
    /// </summary>
    [Conditional("OSKOR_ASSERTION")]
    public static void AreEqual<T>(T expected, T actual, object? message, IEqualityComparer<T> comparer, Color color = Color.Default, Form form = Form.Normal,
        uint charSize = 11) =>
        Report(comparer.Equals(expected, actual) ? null : $"{expected} expected, not {actual}", ModifyTextWithTag(message, color, form, charSize));

    [Conditional("OSKOR_ASSERTION")]
    public static void AreNotEqual<T>(T expected, T actual) => Report(!EqualityComparer<T>.Default.Equals(expected, actual) ? null : $"{actual} not expected");

    [Conditional("OSKOR_ASSERTION")]
    public static void AreNotEqual<T>(T expected, T actual, object? message, Color color = Color.Default, Form form = Form.Normal, uint charSize = 11) =>
        Report(!EqualityComparer<T>.Default.Equals(expected, actual) ? null : $"{actual} not expected", ModifyTextWithTag(message, color, form, charSize));

    /// <summary>
    /// Passes when the comparer calls the two different, so a looser comparer makes this check
    /// stricter.
    /// </summary>
    [Conditional("OSKOR_ASSERTION")]
    public static void AreNotEqual<T>(T expected, T actual, object? message, IEqualityComparer<T> comparer, Color color = Color.Default,
        Form form = Form.Normal, uint charSize = 11) =>
        Report(!comparer.Equals(expected, actual) ? null : $"{actual} not expected", ModifyTextWithTag(message, color, form, charSize));

    /// <summary>
    /// A difference of exactly the tolerance still passes. NaN fails, and so do two equal
    /// infinities, because their difference is NaN.
    /// </summary>
    [Conditional("OSKOR_ASSERTION")]
    public static void AreApproximatelyEqual(float expected, float actual) =>
        Report(Math.Abs(expected - actual) <= Tolerance ? null : $"about {expected} expected, not {actual}");

    [Conditional("OSKOR_ASSERTION")]
    public static void AreApproximatelyEqual(float expected, float actual, object? message, Color color = Color.Default, Form form = Form.Normal,
        uint charSize = 11) =>
        Report(Math.Abs(expected - actual) <= Tolerance ? null : $"about {expected} expected, not {actual}", ModifyTextWithTag(message, color, form, charSize));

    /// <summary>
    /// A number as third argument lands here and not in the overload with a message, since float is
    /// the closer match than object. A negative tolerance lets nothing pass.
    /// </summary>
    [Conditional("OSKOR_ASSERTION")]
    public static void AreApproximatelyEqual(float expected, float actual, float tolerance) =>
        Report(Math.Abs(expected - actual) <= tolerance ? null : $"about {expected} expected, not {actual}");

    [Conditional("OSKOR_ASSERTION")]
    public static void AreApproximatelyEqual(float expected, float actual, float tolerance, object? message, Color color = Color.Default,
        Form form = Form.Normal, uint charSize = 11) =>
        Report(Math.Abs(expected - actual) <= tolerance ? null : $"about {expected} expected, not {actual}", ModifyTextWithTag(message, color, form, charSize));

    /// <summary>
    /// The strict counterpart of AreApproximatelyEqual: a difference of exactly the tolerance is
    /// reported. NaN is reported by both, as every comparison with it is false.
    /// </summary>
    [Conditional("OSKOR_ASSERTION")]
    public static void AreNotApproximatelyEqual(float expected, float actual) =>
        Report(Math.Abs(expected - actual) > Tolerance ? null : $"{actual} not expected");

    [Conditional("OSKOR_ASSERTION")]
    public static void AreNotApproximatelyEqual(float expected, float actual, object? message, Color color = Color.Default, Form form = Form.Normal,
        uint charSize = 11) =>
        Report(Math.Abs(expected - actual) > Tolerance ? null : $"{actual} not expected", ModifyTextWithTag(message, color, form, charSize));

    [Conditional("OSKOR_ASSERTION")]
    public static void AreNotApproximatelyEqual(float expected, float actual, float tolerance) =>
        Report(Math.Abs(expected - actual) > tolerance ? null : $"{actual} not expected");

    [Conditional("OSKOR_ASSERTION")]
    public static void AreNotApproximatelyEqual(float expected, float actual, float tolerance, object? message, Color color = Color.Default,
        Form form = Form.Normal, uint charSize = 11) =>
        Report(Math.Abs(expected - actual) > tolerance ? null : $"{actual} not expected", ModifyTextWithTag(message, color, form, charSize));

    /// <summary>
    /// Tests the reference itself, so an equality operator overloaded by the type has no say. The
    /// constraint keeps value types out.
    /// </summary>
    [Conditional("OSKOR_ASSERTION")]
    public static void IsNull<T>(T? value) where T : class => Report(value is null ? null : $"nothing expected, not {value}");

    [Conditional("OSKOR_ASSERTION")]
    public static void IsNull<T>(T? value, object? message, Color color = Color.Default, Form form = Form.Normal, uint charSize = 11) where T : class =>
        Report(value is null ? null : $"nothing expected, not {value}", ModifyTextWithTag(message, color, form, charSize));

    [Conditional("OSKOR_ASSERTION")]
    public static void IsNotNull<T>(T? value) where T : class => Report(value is not null ? null : "a value expected");

    /// <summary>
    /// The description names no value, as there is none to show; the message should tell which one
    /// was missing.
    /// </summary>
    [Conditional("OSKOR_ASSERTION")]
    public static void IsNotNull<T>(T? value, object? message, Color color = Color.Default, Form form = Form.Normal, uint charSize = 11) where T : class =>
        Report(value is not null ? null : "a value expected", ModifyTextWithTag(message, color, form, charSize));

    [Conditional("OSKOR_ASSERTION")]
    public static void IsTrue(bool condition) => Report(condition ? null : "true expected");

    [Conditional("OSKOR_ASSERTION")]
    public static void IsTrue(bool condition, object? message, Color color = Color.Default, Form form = Form.Normal, uint charSize = 11) =>
        Report(condition ? null : "true expected", ModifyTextWithTag(message, color, form, charSize));

    [Conditional("OSKOR_ASSERTION")]
    public static void IsFalse(bool condition) => Report(!condition ? null : "false expected");

    [Conditional("OSKOR_ASSERTION")]
    public static void IsFalse(bool condition, object? message, Color color = Color.Default, Form form = Form.Normal, uint charSize = 11) =>
        Report(!condition ? null : "false expected", ModifyTextWithTag(message, color, form, charSize));

    /// <summary>
    /// Null for trouble means that the check held. A null message leaves just the description;
    /// otherwise the message comes first, with the description on a line of its own.
    /// </summary>
    static void Report(string? trouble, object? message = null)
    {
        if (trouble != null) Pelso.Engine.Log.Error(message == null ? $"Assertion failed: {trouble}" : $"{message}\nAssertion failed: {trouble}");
    }
}
