using System.Globalization;
using Pelso.Engine;

namespace Pelso.Startup;

/// <summary>Writes the log to a file in the data folder and its worse half to the terminal, and counts the errors.</summary>
sealed class LogFile : IDisposable
{
    readonly StreamWriter _file;
    readonly Lock _gate = new();

    public LogFile(string path)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        _file = new StreamWriter(path, false) { AutoFlush = true };
        Log.Written += Write;
    }

    public int Errors { get; private set; }

    void Write(LogLevel level, string message)
    {
        lock (_gate)
        {
            _file.WriteLine($"{DateTime.Now.ToString("HH:mm:ss.fff", CultureInfo.InvariantCulture)} {level,-7} {message}");
            if (level == LogLevel.Error) Errors++;
            if (level != LogLevel.Info) Console.Error.WriteLine($"{level}: {message}");
        }
    }

    public void Dispose()
    {
        Log.Written -= Write;
        _file.Dispose();
    }
}
