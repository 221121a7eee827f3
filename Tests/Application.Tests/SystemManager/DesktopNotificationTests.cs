/*
 * Checks what DesktopNotification does when the desktop's program is missing and when it refuses.
 * PATH points to an empty temporary folder for the length of a test, so only a program that the
 * test itself puts there can be found. The log is collected in _lines.
 */
namespace Pelso.Application.Tests.SystemManager;

public sealed class DesktopNotificationTests : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory("pelso-").FullName;
    readonly string? _path = Environment.GetEnvironmentVariable("PATH");
    readonly List<string> _lines = [];

    public DesktopNotificationTests()
    {
        Environment.SetEnvironmentVariable("PATH", _folder);
        Log.Written += Listen;
    }

    /// <summary>
    /// PATH belongs to the whole process, so the value read when the instance was made is put back
    /// before the folder goes.
    /// </summary>
    public void Dispose()
    {
        Log.Written -= Listen;
        Environment.SetEnvironmentVariable("PATH", _path);
        Directory.Delete(_folder, recursive: true);
    }

    [Fact]
    public async Task Without_the_desktops_program_there_is_one_line_in_the_log()
    {
        await Show("RP");
        Assert.Equal(["notification: RP"], _lines);
    }

    [Fact]
    public async Task Texts_reach_the_desktop_as_they_are_and_its_refusal_is_told()
    {
        if (!OperatingSystem.IsLinux()) return;
        var program = Path.Combine(_folder, "notify-send");
        // This program writes its arguments to a file beside it, one on each line, then complains
        // on the error stream and exits with 1.
        File.WriteAllText(program, "#!/bin/sh\nprintf '%s\\n' \"$@\" > \"$0.said\"\necho no desktop >&2\nexit 1\n");
        File.SetUnixFileMode(program, UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute);
        await Show("--x $(date) \"; 「RP」");
        // Only the last two arguments are compared, title and body. The body looks like an option
        // and holds shell signs and a quote, yet must arrive unchanged.
        Assert.Equal(["PELSO", "--x $(date) \"; 「RP」"], File.ReadAllLines(program + ".said")[^2..]);
        Assert.Equal(["notification not shown: no desktop"], _lines);
    }

    // Away from a frame loop that an earlier test left on this thread.
    static Task Show(string body) => Task.Run(() => DesktopNotification.Show("PELSO", body));

    void Listen(LogLevel level, string message) => _lines.Add(message);
}
