using System.ComponentModel;
using System.Diagnostics;

namespace Pelso.SystemManager;

/// <summary>Shows a notification where the desktop has a program for it, else leaves a line in the log.</summary>
public static class DesktopNotification
{
    const string ProgramName = "notify-send";

    public static async Task Show(string title, string body)
    {
        if (FindProgram() is not { } program)
        {
            Log.Info($"notification: {body}");
            return;
        }
        try
        {
            using var process = Process.Start(new ProcessStartInfo(program, ["--app-name", title, "--", title, body]) { RedirectStandardError = true })!;
            var complaint = await process.StandardError.ReadToEndAsync();
            await process.WaitForExitAsync();
            if (process.ExitCode != 0) Log.Warning($"notification not shown: {complaint.Trim()}");
        }
        catch (Win32Exception fault)
        {
            Log.Warning($"notification not shown: {fault.Message}");
        }
    }

    // A bare name would also be looked for in the current folder.
    static string? FindProgram() => OperatingSystem.IsLinux()
        ? Environment.GetEnvironmentVariable("PATH")?.Split(':').Where(Path.IsPathRooted)
            .Select(static folder => Path.Combine(folder, ProgramName)).FirstOrDefault(File.Exists)
        : null;
}
