/*
 * Forwards the game's log calls to OskorLogger in three levels, plain, warning and error, with a
 * pair of methods for exceptions. Each level has the same five shapes: message, message with
 * object, tag, tag with object, and format string. Conditional removes a call and the evaluation
 * of its arguments wherever the calling code is compiled without PELSO_USE_LOG, so nothing that
 * the game needs may happen inside an argument. The symbol is separate from that of
 * PelsoAssertion, so either can be on alone.
 */
using System.Diagnostics;
using Oskor.OskorPackages.OskorLog.Log;
using static Oskor.OskorPackages.OskorLog.Log.OskorLogTag;

namespace Pelso.Utility;

/// <summary>The game's log.</summary>
public static class PelsoLogger
{
    /// <summary>
    /// Defaults are compiled into the caller, so a changed colour, form or size here reaches only
    /// code that is built again.
    /// </summary>
    [Conditional("PELSO_USE_LOG")]
    public static void PrintLog(object? message, Color color = Color.Default, Form form = Form.Normal, uint charSize = 11) =>
        OskorLogger.PrintLog(message, color, form, charSize);

    /// <summary>
    /// The object comes before the style, so a PrintLog call that gives its colour by position
    /// needs the object put in between when it moves here.
    /// </summary>
    [Conditional("PELSO_USE_LOG")]
    public static void PrintLogAndHighlightObject(object? message, object? highlightedObjectOnEditor, Color color = Color.Default, Form form = Form.Normal,
        uint charSize = 11) =>
        OskorLogger.PrintLogAndHighlightObject(message, highlightedObjectOnEditor, color, form, charSize);

    /// <summary>
    /// Tag and message both accept a string, so the compiler does not notice when the two are
    /// swapped.
    /// </summary>
    [Conditional("PELSO_USE_LOG")]
    public static void PrintLogWithTag(string tag, object? message, Color color = Color.Default, Form form = Form.Normal, uint charSize = 11) =>
        OskorLogger.PrintLogWithTag(tag, message, color, form, charSize);

    [Conditional("PELSO_USE_LOG")]
    public static void PrintLogWithTagAndHighlightObject(string tag, object? message, object? highlightedObjectOnEditor, Color color = Color.Default,
        Form form = Form.Normal, uint charSize = 11) =>
        OskorLogger.PrintLogWithTagAndHighlightObject(tag, message, highlightedObjectOnEditor, color, form, charSize);

    /// <summary>
    /// Whatever follows the format goes into args, which leaves no room for a colour or size. A
    /// single object?[] becomes args itself, so its items fill {0}, {1} and so on; a lone null
    /// literal makes args null, not an array that holds null.
    /// </summary>
    [Conditional("PELSO_USE_LOG")]
    public static void PrintLogFormat(string format, params object?[] args) => OskorLogger.PrintLogFormat(format, args);

    [Conditional("PELSO_USE_LOG")]
    public static void PrintWarningLog(object? message, Color color = Color.Default, Form form = Form.Normal, uint charSize = 11) =>
        OskorLogger.PrintWarningLog(message, color, form, charSize);

    [Conditional("PELSO_USE_LOG")]
    public static void PrintWarningLogAndHighlightObject(object? message, object? highlightedObjectOnEditor, Color color = Color.Default,
        Form form = Form.Normal, uint charSize = 11) =>
        OskorLogger.PrintWarningLogAndHighlightObject(message, highlightedObjectOnEditor, color, form, charSize);

    [Conditional("PELSO_USE_LOG")]
    public static void PrintWarningLogWithTag(string tag, object? message, Color color = Color.Default, Form form = Form.Normal, uint charSize = 11) =>
        OskorLogger.PrintWarningLogWithTag(tag, message, color, form, charSize);

    [Conditional("PELSO_USE_LOG")]
    public static void PrintWarningLogWithTagAndHighlightObject(string tag, object? message, object? highlightedObjectOnEditor, Color color = Color.Default,
        Form form = Form.Normal, uint charSize = 11) =>
        OskorLogger.PrintWarningLogWithTagAndHighlightObject(tag, message, highlightedObjectOnEditor, color, form, charSize);

    [Conditional("PELSO_USE_LOG")]
    public static void PrintWarningLogFormat(string format, params object?[] args) => OskorLogger.PrintWarningLogFormat(format, args);

    /// <summary>
    /// Errors hang on the same symbol as plain messages: without it they leave no trace through
    /// this class, so a failure that a caller must learn of needs another way as well.
    /// </summary>
    [Conditional("PELSO_USE_LOG")]
    public static void PrintErrorLog(object? message, Color color = Color.Default, Form form = Form.Normal, uint charSize = 11) =>
        OskorLogger.PrintErrorLog(message, color, form, charSize);

    [Conditional("PELSO_USE_LOG")]
    public static void PrintErrorLogAndHighlightObject(object? message, object? highlightedObjectOnEditor, Color color = Color.Default, Form form = Form.Normal,
        uint charSize = 11) =>
        OskorLogger.PrintErrorLogAndHighlightObject(message, highlightedObjectOnEditor, color, form, charSize);

    [Conditional("PELSO_USE_LOG")]
    public static void PrintErrorLogWithTag(string tag, object? message, Color color = Color.Default, Form form = Form.Normal, uint charSize = 11) =>
        OskorLogger.PrintErrorLogWithTag(tag, message, color, form, charSize);

    [Conditional("PELSO_USE_LOG")]
    public static void PrintErrorLogWithTagAndHighlightObject(string tag, object? message, object? highlightedObjectOnEditor, Color color = Color.Default,
        Form form = Form.Normal, uint charSize = 11) =>
        OskorLogger.PrintErrorLogWithTagAndHighlightObject(tag, message, highlightedObjectOnEditor, color, form, charSize);

    [Conditional("PELSO_USE_LOG")]
    public static void PrintErrorLogFormat(string format, params object?[] args) => OskorLogger.PrintErrorLogFormat(format, args);

    /// <summary>
    /// Takes the exception alone, without message or style. A catch block with only this call in it
    /// does nothing when the symbol is undefined.
    /// </summary>
    [Conditional("PELSO_USE_LOG")]
    public static void PrintException(Exception exception) => OskorLogger.PrintException(exception);

    [Conditional("PELSO_USE_LOG")]
    public static void PrintExceptionAndHighlightObject(Exception exception, object? highlightedObjectOnEditor) =>
        OskorLogger.PrintExceptionAndHighlightObject(exception, highlightedObjectOnEditor);
}
