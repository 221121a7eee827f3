/*
 * Captures what OskorLogger and OskorAssertion write to the engine log and compares level and
 * text. The constructor subscribes to the static Written event, and Write collects the entries in
 * order for the test to compare.
 */
using Oskor.OskorPackages.OskorLog.Log;
using Pelso.Engine;
using static Oskor.OskorPackages.OskorLog.Log.OskorLogTag;
using EngineLog = Pelso.Engine.Log;

namespace Pelso.Packages.Tests.Log;

public sealed class LogTests : IDisposable
{
    readonly List<(LogLevel, string)> _written = [];

    public LogTests() => EngineLog.Written += Write;

    /// <summary>
    /// The event and IsRichConsole are static and outlive the test, so both must be put back or
    /// later tests would see extra listeners and markup.
    /// </summary>
    public void Dispose()
    {
        EngineLog.Written -= Write;
        IsRichConsole = false;
    }

    void Write(LogLevel level, string message) => _written.Add((level, message));

    /// <summary>
    /// Colour, form and size are dropped until IsRichConsole is set. PrintLog does not treat its
    /// text as a format, so the braces in {plain} survive.
    /// </summary>
    [Fact]
    public void Entries_have_their_level_and_tag()
    {
        OskorLogger.PrintLog("{plain}", Color.Red, Form.Bold, 20);
        OskorLogger.PrintWarningLogWithTag("Net", 404);
        OskorLogger.PrintErrorLogFormat("{0} of {1}", 2, 3);
        IsRichConsole = true;
        OskorLogger.PrintLog("rich", Color.Red, Form.BoldAndItalic, 20);
        Assert.Equal(
        [
            (LogLevel.Info, "{plain}"), (LogLevel.Warning, "Net: 404"), (LogLevel.Error, "2 of 3"),
            (LogLevel.Info, "<size=20><i><b><color=Red>rich</color></b></i></size>"),
        ], _written);
    }

    /// <summary>
    /// Assertions that hold write nothing. A failed one logs an error and returns instead of
    /// throwing, so the test reaches its last line.
    /// </summary>
    [Fact]
    public void Broken_assumptions_are_reported_and_the_program_goes_on()
    {
        OskorAssertion.AreEqual(1, 1);
        OskorAssertion.IsTrue(1 > 0, "no");
        OskorAssertion.AreEqual(1, 2, "stamina");
        Assert.Equal([(LogLevel.Error, "stamina\nAssertion failed: 1 expected, not 2")], _written);
    }

    [Fact]
    public void There_is_one_logger()
    {
        var fault = Assert.Throws<InvalidOperationException>(() => new OskorLogger());
        Assert.Equal("Don't use 'new' keyword. Must use CreateInstance().", fault.Message);
    }
}
