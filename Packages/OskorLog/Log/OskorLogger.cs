/*
 * Offers static print methods for information, warnings and errors, which all end in the handler
 * of one lazily made instance. Plain and tagged messages go through Print, which dresses them by
 * OskorLogTag; the format methods and the exception methods go to the handler directly and carry
 * no colour, form or size. The public methods are compiled in only where the calling code defines
 * OSKOR_LOGGER, and elsewhere their arguments are not evaluated, so these must not do work that
 * the program needs.
 */
using System.Diagnostics;
using Oskor.OskorPackages.OskorLog.DesignPattern;
using Pelso.Engine;
using static Oskor.OskorPackages.OskorLog.Log.OskorLogTag;

namespace Oskor.OskorPackages.OskorLog.Log;

/// <summary>Writes log entries at three levels. A call costs nothing where the build leaves the log out.</summary>
public sealed class OskorLogger : Singleton<OskorLogger>
{
    static OskorLogger OskorLoggerInstance
    {
        get
        {
            // Made on first use. The check is needed because CreateInstance throws when an
            // instance exists already.
            if (Instance == null) CreateInstance();
            return Instance!;
        }
    }

    OskorLogHandler PrimaryLogger { get; } = new();

    /// <summary>
    /// The default size equals OskorLogTag.DefaultSize, so a call with a message alone gets no tags
    /// even in a rich console.
    /// </summary>
    [Conditional("OSKOR_LOGGER")]
    public static void PrintLog(object? message, Color color = Color.Default, Form form = Form.Normal, uint charSize = 11) =>
        Print(LogLevel.Info, null, message, color, form, charSize);

    [Conditional("OSKOR_LOGGER")]
    public static void PrintLogAndHighlightObject(object? message, object? highlightedObjectOnEditor, Color color = Color.Default, Form form = Form.Normal,
        uint charSize = 11) =>
        Print(LogLevel.Info, null, message, color, form, charSize);

    /// <summary>
    /// The tag is a plain prefix: "Net" with the message "up" is written as "Net: up", and colour,
    /// form and size touch the message only.
    /// </summary>
    [Conditional("OSKOR_LOGGER")]
    public static void PrintLogWithTag(string tag, object? message, Color color = Color.Default, Form form = Form.Normal, uint charSize = 11) =>
        Print(LogLevel.Info, tag, message, color, form, charSize);

    [Conditional("OSKOR_LOGGER")]
    public static void PrintLogWithTagAndHighlightObject(string tag, object? message, object? highlightedObjectOnEditor, Color color = Color.Default,
        Form form = Form.Normal, uint charSize = 11) =>
        Print(LogLevel.Info, tag, message, color, form, charSize);

    /// <summary>
    /// With no arguments the format is written as it stands, braces included. With arguments it
    /// follows string.Format, so a placeholder without an argument throws in the caller. An object
    /// array passed alone becomes the argument list itself.
    /// </summary>
    [Conditional("OSKOR_LOGGER")]
    public static void PrintLogFormat(string format, params object?[] args) => OskorLoggerInstance.PrimaryLogger.LogFormat(LogLevel.Info, format, args);

    [Conditional("OSKOR_LOGGER")]
    public static void PrintWarningLog(object? message, Color color = Color.Default, Form form = Form.Normal, uint charSize = 11) =>
        Print(LogLevel.Warning, null, message, color, form, charSize);

    [Conditional("OSKOR_LOGGER")]
    public static void PrintWarningLogAndHighlightObject(object? message, object? highlightedObjectOnEditor, Color color = Color.Default,
        Form form = Form.Normal, uint charSize = 11) =>
        Print(LogLevel.Warning, null, message, color, form, charSize);

    [Conditional("OSKOR_LOGGER")]
    public static void PrintWarningLogWithTag(string tag, object? message, Color color = Color.Default, Form form = Form.Normal, uint charSize = 11) =>
        Print(LogLevel.Warning, tag, message, color, form, charSize);

    [Conditional("OSKOR_LOGGER")]
    public static void PrintWarningLogWithTagAndHighlightObject(string tag, object? message, object? highlightedObjectOnEditor, Color color = Color.Default,
        Form form = Form.Normal, uint charSize = 11) =>
        Print(LogLevel.Warning, tag, message, color, form, charSize);

    /// <summary>
    /// Follows the same rules for braces and arguments as PrintLogFormat, at warning level.
    /// </summary>
    [Conditional("OSKOR_LOGGER")]
    public static void PrintWarningLogFormat(string format, params object?[] args) =>
        OskorLoggerInstance.PrimaryLogger.LogFormat(LogLevel.Warning, format, args);

    [Conditional("OSKOR_LOGGER")]
    public static void PrintErrorLog(object? message, Color color = Color.Default, Form form = Form.Normal, uint charSize = 11) =>
        Print(LogLevel.Error, null, message, color, form, charSize);

    [Conditional("OSKOR_LOGGER")]
    public static void PrintErrorLogAndHighlightObject(object? message, object? highlightedObjectOnEditor, Color color = Color.Default, Form form = Form.Normal,
        uint charSize = 11) =>
        Print(LogLevel.Error, null, message, color, form, charSize);

    [Conditional("OSKOR_LOGGER")]
    public static void PrintErrorLogWithTag(string tag, object? message, Color color = Color.Default, Form form = Form.Normal, uint charSize = 11) =>
        Print(LogLevel.Error, tag, message, color, form, charSize);

    [Conditional("OSKOR_LOGGER")]
    public static void PrintErrorLogWithTagAndHighlightObject(string tag, object? message, object? highlightedObjectOnEditor, Color color = Color.Default,
        Form form = Form.Normal, uint charSize = 11) =>
        Print(LogLevel.Error, tag, message, color, form, charSize);

    [Conditional("OSKOR_LOGGER")]
    public static void PrintErrorLogFormat(string format, params object?[] args) => OskorLoggerInstance.PrimaryLogger.LogFormat(LogLevel.Error, format, args);

    /// <summary>
    /// Written at error level with the exception's type, message and stack trace, as its ToString
    /// gives them.
    /// </summary>
    [Conditional("OSKOR_LOGGER")]
    public static void PrintException(Exception exception) => OskorLoggerInstance.PrimaryLogger.LogException(exception);

    [Conditional("OSKOR_LOGGER")]
    public static void PrintExceptionAndHighlightObject(Exception exception, object? highlightedObjectOnEditor) =>
        OskorLoggerInstance.PrimaryLogger.LogException(exception);

    /// <summary>
    /// The common way of the methods that take a message; a null tag means no prefix, while an
    /// empty one still brings the colon.
    /// </summary>
    static void Print(LogLevel level, string? tag, object? message, Color color, Form form, uint charSize)
    {
        var text = ModifyTextWithTag(message, color, form, charSize);
        // The message goes in as an argument, never as the format: a text such as "{x}" would make
        // string.Format throw. A null message comes out as empty text.
        if (tag == null) OskorLoggerInstance.PrimaryLogger.LogFormat(level, "{0}", text);
        else OskorLoggerInstance.PrimaryLogger.LogFormat(level, "{0}: {1}", tag, text);
    }
}
