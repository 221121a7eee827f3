namespace Pelso.Engine;

public enum LogLevel { Info, Warning, Error }

/// <summary>Where every log line of the engine and the game goes; hosts and tests listen.</summary>
public static class Log
{
    public static event Action<LogLevel, string>? Written;

    public static void Info(string message) => Write(LogLevel.Info, message);
    public static void Warning(string message) => Write(LogLevel.Warning, message);
    public static void Error(string message) => Write(LogLevel.Error, message);
    public static void Error(string place, Exception fault) => Write(LogLevel.Error, $"{place}: {fault}");

    public static void Write(LogLevel level, string message) => Written?.Invoke(level, message);
}
