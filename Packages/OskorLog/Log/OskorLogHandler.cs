/*
 * Passes text without arguments on unformatted, so that braces in it survive, and writes
 * exceptions as errors with their full text.
 */
using Pelso.Engine;

namespace Oskor.OskorPackages.OskorLog.Log;

/// <summary>Hands finished entries to the engine's log.</summary>
sealed class OskorLogHandler
{
    public void LogFormat(LogLevel logType, string format, params object?[] args) =>
        Pelso.Engine.Log.Write(logType, args.Length == 0 ? format : string.Format(format, args));

    public void LogException(Exception exception) => Pelso.Engine.Log.Write(LogLevel.Error, exception.ToString());
}
