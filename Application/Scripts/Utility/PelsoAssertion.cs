/*
 * Forwards the game's assertions to OskorAssertion and decides nothing itself: each method hands
 * its arguments on in the same order and returns nothing. Conditional makes the compiler drop a
 * call, together with the evaluation of its arguments, wherever the calling code is compiled
 * without PELSO_USE_ASSERTION. An argument must therefore have no effect that the game relies on.
 * The short overloads leave message and style to OskorAssertion, while the longer ones pass on
 * every value, so that the defaults written here apply.
 */
using System.Diagnostics;
using Oskor.OskorPackages.OskorLog.Log;
using static Oskor.OskorPackages.OskorLog.Log.OskorLogTag;

namespace Pelso.Utility;

/// <summary>The game's checks of its own assumptions.</summary>
public static class PelsoAssertion
{
    /// <summary>
    /// T is inferred from both arguments together, so an int beside a long is compared as long.
    /// </summary>
    [Conditional("PELSO_USE_ASSERTION")]
    public static void AreEqual<T>(T expected, T actual) => OskorAssertion.AreEqual(expected, actual);

    /// <summary>
    /// The message is built before the check runs, even when the values turn out equal, so an
    /// interpolated string costs its formatting at each call that is compiled in.
    /// </summary>
    [Conditional("PELSO_USE_ASSERTION")]
    public static void AreEqual<T>(T expected, T actual, object? message, Color color = Color.Default, Form form = Form.Normal, uint charSize = 11) =>
        OskorAssertion.AreEqual(expected, actual, message, color, form, charSize);

    /// <summary>
    /// The comparer has no default and stands behind the message, so a call must give a message, or
    /// null, to reach it. A comparer given third is taken as the message of the overload above.
    /// </summary>
    [Conditional("PELSO_USE_ASSERTION")]
    public static void AreEqual<T>(T expected, T actual, object? message, IEqualityComparer<T> comparer, Color color = Color.Default, Form form = Form.Normal,
        uint charSize = 11) =>
        OskorAssertion.AreEqual(expected, actual, message, comparer, color, form, charSize);

    [Conditional("PELSO_USE_ASSERTION")]
    public static void AreNotEqual<T>(T expected, T actual) => OskorAssertion.AreNotEqual(expected, actual);

    [Conditional("PELSO_USE_ASSERTION")]
    public static void AreNotEqual<T>(T expected, T actual, object? message, Color color = Color.Default, Form form = Form.Normal, uint charSize = 11) =>
        OskorAssertion.AreNotEqual(expected, actual, message, color, form, charSize);

    [Conditional("PELSO_USE_ASSERTION")]
    public static void AreNotEqual<T>(T expected, T actual, object? message, IEqualityComparer<T> comparer, Color color = Color.Default,
        Form form = Form.Normal, uint charSize = 11) =>
        OskorAssertion.AreNotEqual(expected, actual, message, comparer, color, form, charSize);

    /// <summary>
    /// Gives no tolerance, so the margin is the one that OskorAssertion uses for this overload.
    /// </summary>
    [Conditional("PELSO_USE_ASSERTION")]
    public static void AreApproximatelyEqual(float expected, float actual) => OskorAssertion.AreApproximatelyEqual(expected, actual);

    [Conditional("PELSO_USE_ASSERTION")]
    public static void AreApproximatelyEqual(float expected, float actual, object? message, Color color = Color.Default, Form form = Form.Normal,
        uint charSize = 11) =>
        OskorAssertion.AreApproximatelyEqual(expected, actual, message, color, form, charSize);

    /// <summary>
    /// A third argument of type float or int lands here, since conversion to float is preferred to
    /// boxing. A double such as 0.01 does not convert to float implicitly: it compiles as the
    /// message of the overload above, and no tolerance is passed. Write 0.01f.
    /// </summary>
    [Conditional("PELSO_USE_ASSERTION")]
    public static void AreApproximatelyEqual(float expected, float actual, float tolerance) =>
        OskorAssertion.AreApproximatelyEqual(expected, actual, tolerance);

    [Conditional("PELSO_USE_ASSERTION")]
    public static void AreApproximatelyEqual(float expected, float actual, float tolerance, object? message, Color color = Color.Default,
        Form form = Form.Normal, uint charSize = 11) =>
        OskorAssertion.AreApproximatelyEqual(expected, actual, tolerance, message, color, form, charSize);

    [Conditional("PELSO_USE_ASSERTION")]
    public static void AreNotApproximatelyEqual(float expected, float actual) => OskorAssertion.AreNotApproximatelyEqual(expected, actual);

    [Conditional("PELSO_USE_ASSERTION")]
    public static void AreNotApproximatelyEqual(float expected, float actual, object? message, Color color = Color.Default, Form form = Form.Normal,
        uint charSize = 11) =>
        OskorAssertion.AreNotApproximatelyEqual(expected, actual, message, color, form, charSize);

    /// <summary>
    /// The type of the third argument chooses here too: 0.5f is a tolerance, 0.5 a message.
    /// </summary>
    [Conditional("PELSO_USE_ASSERTION")]
    public static void AreNotApproximatelyEqual(float expected, float actual, float tolerance) =>
        OskorAssertion.AreNotApproximatelyEqual(expected, actual, tolerance);

    [Conditional("PELSO_USE_ASSERTION")]
    public static void AreNotApproximatelyEqual(float expected, float actual, float tolerance, object? message, Color color = Color.Default,
        Form form = Form.Normal, uint charSize = 11) =>
        OskorAssertion.AreNotApproximatelyEqual(expected, actual, tolerance, message, color, form, charSize);

    /// <summary>
    /// The class constraint keeps value types out, int? included; a nullable number can be checked
    /// through IsFalse on its HasValue.
    /// </summary>
    [Conditional("PELSO_USE_ASSERTION")]
    public static void IsNull<T>(T? value) where T : class => OskorAssertion.IsNull(value);

    [Conditional("PELSO_USE_ASSERTION")]
    public static void IsNull<T>(T? value, object? message, Color color = Color.Default, Form form = Form.Normal, uint charSize = 11) where T : class =>
        OskorAssertion.IsNull(value, message, color, form, charSize);

    [Conditional("PELSO_USE_ASSERTION")]
    public static void IsNotNull<T>(T? value) where T : class => OskorAssertion.IsNotNull(value);

    /// <summary>
    /// No attribute tells the compiler that the value is not null afterwards, so nullable warnings
    /// at the caller remain.
    /// </summary>
    [Conditional("PELSO_USE_ASSERTION")]
    public static void IsNotNull<T>(T? value, object? message, Color color = Color.Default, Form form = Form.Normal, uint charSize = 11) where T : class =>
        OskorAssertion.IsNotNull(value, message, color, form, charSize);

    /// <summary>
    /// The condition vanishes with the call. Work whose result is asserted, such as a Remove,
    /// belongs in a statement of its own before it.
    /// </summary>
    [Conditional("PELSO_USE_ASSERTION")]
    public static void IsTrue(bool condition) => OskorAssertion.IsTrue(condition);

    [Conditional("PELSO_USE_ASSERTION")]
    public static void IsTrue(bool condition, object? message, Color color = Color.Default, Form form = Form.Normal, uint charSize = 11) =>
        OskorAssertion.IsTrue(condition, message, color, form, charSize);

    [Conditional("PELSO_USE_ASSERTION")]
    public static void IsFalse(bool condition) => OskorAssertion.IsFalse(condition);

    [Conditional("PELSO_USE_ASSERTION")]
    public static void IsFalse(bool condition, object? message, Color color = Color.Default, Form form = Form.Normal, uint charSize = 11) =>
        OskorAssertion.IsFalse(condition, message, color, form, charSize);
}
