using System.Globalization;
using System.Text;

namespace Pelso.Startup;

/// <summary>Writes the log to a file in the data folder and its worse half to the terminal.</summary>
sealed class LogFile : IDisposable
{
    readonly FileStream _file;
    readonly Lock _gate = new();

    public LogFile(string path)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        _file = new FileStream(path, FileMode.Create, FileAccess.Write, FileShare.Read, bufferSize: 0);
        Log.Written += Write;
    }

    void Write(LogLevel level, string message)
    {
        lock (_gate)
        {
            Keep($"{DateTime.Now.ToString("HH:mm:ss.fff", CultureInfo.InvariantCulture)} {level,-7} {message}\n");
            if (level != LogLevel.Info) Console.Error.WriteLine($"{level}: {message}");
        }
    }

    void Keep(string line)
    {
        try { _file.Write(Encoding.UTF8.GetBytes(line)); }
        // On a full disk the line is lost; whoever logs must still get to tell the player.
        catch (IOException) { }
    }

    public void Dispose()
    {
        Log.Written -= Write;
        _file.Dispose();
    }
}
