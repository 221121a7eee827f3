/*
 * Runs Server.dll as a child process over a temporary folder, so that tests can see what survives
 * a killed or ended process. The constructor writes the world and starts the program; Ask then
 * posts to the address that Start read from its output. Restart replaces both process and address,
 * while folder, client and player stay the same.
 */
using System.Diagnostics;
using System.Runtime.InteropServices;
using Api.AppSystem.Classes;
using Api.Serialization;
using MemoryPack;
using Pelso.ServerData;

namespace Pelso.Server.Tests;

/// <summary>The server as a program of its own, which can be killed and started again on the same data.</summary>
sealed class ServerProcess : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory("pelso-server").FullName;
    readonly HttpClient _client = new();
    readonly FirstPlayer _player;
    Process _process;
    Uri _address;

    public ServerProcess(FirstPlayer player = FirstPlayer.None, GameWorld? world = null)
    {
        _player = player;
        // The world must be on disk before Start, because the folder is handed to the program as
        // its content folder too.
        File.WriteAllBytes(Path.Combine(_folder, "world.bytes"), MemoryPackSerializer.Serialize(world ?? TestServer.World()));
        (_process, _address) = Start();
    }

    /// <summary>
    /// Waits for the exit, so that a following Restart does not meet the old process on the same
    /// data. The Process is disposed here, so Restart has to come before another Kill or Dispose.
    /// </summary>
    public void Kill()
    {
        _process.Kill();
        _process.WaitForExit();
        _process.Dispose();
    }

    /// <summary>As a desktop or a service manager does.</summary>
    /// <returns>the exit code</returns>
    public async Task<int> End()
    {
        // SIGTERM lets the program shut down by its own code, unlike Kill. If it has not ended
        // after 30 seconds, WaitAsync throws a TimeoutException.
        using (var kill = Process.Start("kill", ["-TERM", $"{_process.Id}"])) await kill.WaitForExitAsync();
        await _process.WaitForExitAsync().WaitAsync(TimeSpan.FromSeconds(30));
        return _process.ExitCode;
    }

    public void Restart() => (_process, _address) = Start();

    /// <summary>Null when no answer came.</summary>
    public async Task<ApiReply?> Ask(string installation, string path, byte[] body, string call = "")
    {
        using var request = new HttpRequestMessage(HttpMethod.Post, new Uri(_address, path))
        {
            Content = new ByteArrayContent(body), Headers = { { "X-Uuid", installation }, { ApiEndpoint.CallHeader, call } },
        };
        try
        {
            using var answer = await _client.SendAsync(request);
            // The status is taken from the X-Status-Code header, not from the HTTP status line.
            return new(int.Parse(answer.Headers.GetValues("X-Status-Code").Single()), await answer.Content.ReadAsByteArrayAsync());
        }
        catch (HttpRequestException) { return null; }
    }

    public async Task<T> Ask<T>(string installation, string path) where T : AnClassesResponse, IMemoryPackable<T> =>
        RecordSerializer.DeserializeAnswer<T>((await Ask(installation, path, []))!.Body)!;

    public void Dispose()
    {
        Kill();
        _client.Dispose();
        Directory.Delete(_folder, true);
    }

    (Process, Uri) Start()
    {
        // The runtime lies in shared/Microsoft.NETCore.App/<version> below the dotnet root, so
        // three parents up is the folder with the dotnet host that runs these tests.
        var runtimes = new DirectoryInfo(RuntimeEnvironment.GetRuntimeDirectory()).Parent!.Parent!.Parent!;
        string[] words =
            [Path.Combine(AppContext.BaseDirectory, "Server.dll"), "--data", _folder, "--content", _folder, "--now", "2026-04-01", "--player", $"{_player}"];
        var process = Process.Start(new ProcessStartInfo(Path.Combine(runtimes.FullName, "dotnet"), words) { RedirectStandardOutput = true })!;
        // Blocks until the program reports its address, so no request is sent too early. If it
        // ends without a word, the line is null and the assertion fails.
        var line = process.StandardOutput.ReadLine();
        Assert.StartsWith("listening on ", line);
        return (process, new(line!["listening on ".Length..]));
    }
}
