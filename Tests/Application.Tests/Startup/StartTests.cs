/*
 * Starts the built programs as separate processes in situations where they must refuse, and judges
 * them by exit code and standard error. Code 1 means that the start failed, 2 that the options
 * were wrong. Run supplies a temporary data folder, the content and an offscreen display; Refusal
 * also demands that the error is a single line.
 */
using System.Diagnostics;
using Pelso.Server;

namespace Pelso.Application.Tests.Startup;

/// <summary>The real programs, where they cannot begin.</summary>
public sealed class StartTests : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory("pelso-start").FullName;

    public void Dispose() => Directory.Delete(_folder, true);

    [Theory]
    [InlineData("Pelso", "files")]
    [InlineData("Server", "")]
    public async Task A_second_copy_says_so_and_touches_nothing(string program, string locked)
    {
        // Pelso locks the "files" folder inside its data folder, Server the data folder itself,
        // which is what joining with an empty name gives.
        using var first = FolderLock.Take(Path.Combine(_folder, locked));
        Assert.Contains("running already", await Refusal(program));
        // The one file is that of the lock taken here, so the refused program has added none.
        Assert.Single(Directory.GetFiles(_folder, "*", SearchOption.AllDirectories));
    }

    /// <summary>
    /// The first two cases put rubbish in place of the database, the third a plain file where Pelso
    /// needs a folder.
    /// </summary>
    [Theory]
    [InlineData("Pelso", "files/server/server.sqlite")]
    [InlineData("Server", "server.sqlite")]
    [InlineData("Pelso", "files")]
    public async Task A_file_that_is_in_the_way_is_named_and_left_as_it_is(string program, string name)
    {
        var (file, rubbish) = (Path.Combine(_folder, name), new string('x', 5000));
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllText(file, rubbish);
        Assert.Contains(file, await Refusal(program));
        Assert.Equal(rubbish, File.ReadAllText(file));
    }

    [Theory]
    [InlineData("Pelso")]
    [InlineData("Server")]
    public async Task Missing_content_is_named(string program)
    {
        var nowhere = Path.Combine(_folder, "nowhere");
        // Run has already passed a content folder, so the later "--content" has to win. Other
        // lines may come before the one that names the folder.
        var (code, lines) = await Run(program, "--content", nowhere);
        Assert.Equal(1, code);
        Assert.Contains(nowhere, lines[^1]);
    }

    [Theory]
    [InlineData("Pelso", "--player", "7")]
    [InlineData("Pelso", "--player", "none,linked")]
    [InlineData("Server", "--player", "1")]
    [InlineData("Server", "--port", "99999")]
    public async Task An_option_that_makes_no_sense_gets_the_usage(string program, string option, string value) =>
        Assert.Equal(2, (await Run(program, option, value)).Code);

    [Fact]
    public void Nobody_else_can_look_into_a_new_data_folder()
    {
        // File.GetUnixFileMode is not supported on Windows.
        if (OperatingSystem.IsWindows()) return;
        var folder = Path.Combine(_folder, "data");
        // The comparison is exact: any right for the group or for others would fail it.
        using (FolderLock.Take(folder)) Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute, File.GetUnixFileMode(folder));
    }

    async Task<string> Refusal(string program)
    {
        var (code, lines) = await Run(program);
        Assert.Equal(1, code);
        return Assert.Single(lines);
    }

    async Task<(int Code, string[] Errors)> Run(string program, params string[] words)
    {
        string[] all = [Path.Combine(AppContext.BaseDirectory, $"{program}.dll"), "--data", _folder, "--content", PlayedGame.Content, .. words];
        using var process = Process.Start(new ProcessStartInfo("dotnet", all)
        {
            RedirectStandardError = true, RedirectStandardOutput = true, Environment = { ["SDL_VIDEO_DRIVER"] = "offscreen" },
        })!;
        try
        {
            // Reading ends when the program closes its error stream. A program that starts after
            // all runs into the limit of one minute and is then killed in the finally block.
            var errors = await process.StandardError.ReadToEndAsync().WaitAsync(TimeSpan.FromMinutes(1));
            await process.WaitForExitAsync();
            return (process.ExitCode, errors.Split('\n', StringSplitOptions.RemoveEmptyEntries));
        }
        finally { process.Kill(); }
    }
}
