using System.Net;
using Pelso.Engine;
using Pelso.Engine.Platform;
using Pelso.Server;
using Pelso.Startup;
using Pelso.SystemManager;
using Pelso.Tests.Shell;
using Pelso.Utility;

namespace Pelso.Application.Tests.Title;

/// <summary>The game as its program starts it, with the real world and server, on the test's clock.</summary>
sealed class PlayedGame : IDisposable
{
    static readonly Lazy<string> Content = new(ShellContent.PackWayIn);

    readonly string _folder = Directory.CreateTempSubdirectory("pelso-game").FullName;
    readonly List<string> _errors = [];
    /// <summary>
    /// Field initializers run before the constructor's body, so this is still the proxy that
    /// Dispose has to restore.
    /// </summary>
    readonly IWebProxy _proxy = HttpClient.DefaultProxy;
    readonly Func<string, bool> _launch = Browser.Launch;

    public PlayedGame(FirstPlayer firstPlayer = FirstPlayer.None)
    {
        // Listening comes first, so errors during the set-up fail the next Run too.
        Log.Written += Listen;
        HttpClient.DefaultProxy = Line;
        Browser.Launch = page =>
        {
            Browsed.Add(new Uri(page).AbsolutePath);
            return true;
        };
        PelsoFileSystemUtility.UseContentFolder(Path.Combine(Content.Value, "builtin"));
        PelsoFileSystemUtility.UseDataFolder(_folder);
        // Started on the thread pool, so that blocking here cannot hold up a continuation that
        // wants this thread.
        Server = Task.Run(() => LocalServer.StartAsync(new() { DataFolder = Path.Combine(_folder, "server"), ContentFolder = Content.Value, FirstPlayer = firstPlayer })).Result;
        HttpRequestManager.BaseURL = Server.Address.GetLeftPart(UriPartial.Authority);
    }

    public LocalServer Server { get; }
    public Line Line { get; } = new();

    /// <summary>Pages that were handed to the desktop.</summary>
    public List<string> Browsed { get; } = [];

    /// <summary>One run of the program, from its start until the window is closed. Nothing may be logged as an error.</summary>
    public void Run(Func<Walk, Task> visit)
    {
        using var host = new OffscreenHost();
        try
        {
            host.Play(async driver =>
            {
                await GameContent.Prepare();
                await FirstScene.Load();
                await visit(new(driver, static _ => Task.CompletedTask));
            }, 300);
        }
        catch (TimeoutException fault) when (_errors.Count > 0)
        {
            Assert.Fail($"{fault.Message}\n{string.Join('\n', _errors)}");
        }
        finally
        {
            // The managers are static, and would outlive this run.
            host.Play(static _ => BootManager.ShutdownApplication(CancellationToken.None));
            World.Clear();
            // At least one frame follows the clearing, and more until no work is left to reach
            // into the next run.
            do host.RunFrame();
            while (!Work.IsIdle);
        }
        // Not reached when the visit throws, so its own failure is the one reported.
        Assert.True(_errors.Count == 0, string.Join('\n', _errors));
    }

    public void Dispose()
    {
        Log.Written -= Listen;
        (HttpClient.DefaultProxy, Browser.Launch) = (_proxy, _launch);
        // The server keeps its data in the folder, so it has to end before the folder is deleted.
        Task.Run(async () => await Server.DisposeAsync()).Wait();
        Directory.Delete(_folder, true);
    }

    void Listen(LogLevel level, string message)
    {
        if (level == LogLevel.Error) _errors.Add(message);
    }
}
