/*
 * Filters messages by the chosen group, then writes them to the engine's log and hands them to a
 * listener if one is set.
 */
using Pelso.Engine;

namespace Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime;

/// <summary>The package's messages. Nothing is shown until a group is chosen.</summary>
public sealed class Logger
{
    public enum Level { Error, Assert, Warning, Log }

    public enum LogGroup { None, Error, All }

    public static readonly string LogTitle = "[OskorBundle]";

    public static Logger instance { get; } = new();

    public LogGroup viewLogGroup { get; set; }
    public Action<string, Level>? onLogEvent { get; set; }

    public static void Log(string message) => Write(message, Level.Log);
    public static void Warning(string message) => Write(message, Level.Warning);
    public static void Error(string message) => Write(message, Level.Error);
    public static void Assert(string message) => Write(message, Level.Assert);

    static void Write(string message, Level level)
    {
        // The group Error holds back only plain Log messages; warnings and asserts still pass.
        if (instance.viewLogGroup == LogGroup.None || (instance.viewLogGroup == LogGroup.Error && level == Level.Log)) return;
        Pelso.Engine.Log.Write(
            level switch { Level.Log => LogLevel.Info, Level.Warning => LogLevel.Warning, _ => LogLevel.Error },
            LogTitle + message);
        // The listener gets the message without the title and with its own level, so it can tell
        // an assert from an error, which the engine's log shows alike.
        instance.onLogEvent?.Invoke(message, level);
    }
}
