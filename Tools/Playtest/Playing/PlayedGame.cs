using System.Net;
using Pelso.ContentBuild;
using Pelso.Engine.Drawing;
using Pelso.Engine.Platform;
using Pelso.Server;
using Pelso.Startup;

namespace Pelso.Playtest;

/// <summary>One device with the game on it, as its program starts it: the packed content, the real server, and a folder of its own.</summary>
public sealed class PlayedGame : IDisposable
{
    const double LongestRun = 4 * 3600;

    readonly Setup _setup;
    readonly bool _ownsFolder;
    readonly List<string> _errors = [];
    readonly IWebProxy _proxy = HttpClient.DefaultProxy;
    readonly Func<string, bool> _launch = Browser.Launch;

    /// <param name="folder">one that stays afterwards</param>
    public PlayedGame(Setup setup, string? folder = null)
    {
        (_setup, _ownsFolder) = (setup, folder == null);
        Folder = folder ?? Directory.CreateTempSubdirectory("pelso-game").FullName;
        if (setup.IsDownloaded) Downloads.Lend(Folder, setup.Player != FirstPlayer.None);
        Log.Written += Listen;
        StringManager.Missed += Miss;
        Clock.Calendar = Time = new(setup.Now);
        Dice.Seed(setup.Seed);
        HttpClient.DefaultProxy = Line;
        Browser.Launch = page =>
        {
            Browsed.Add(Uri.TryCreate(page, UriKind.Absolute, out var address) ? address.AbsolutePath : page);
            return true;
        };
        PelsoFileSystemUtility.UseContentFolder(Path.Combine(Content, "builtin"));
        PelsoFileSystemUtility.UseDataFolder(Folder);
        Server = Task.Run(() => LocalServer.StartAsync(new()
        {
            DataFolder = Path.Combine(Folder, "server"), ContentFolder = Content, FirstPlayer = setup.Player, Clock = Time, Random = new(setup.Seed),
            IsDevelopment = setup.IsDevelopment,
        })).Result;
        ServerInside.Game = Server.Game;
        HttpRequestManager.BaseURL = Server.Address.GetLeftPart(UriPartial.Authority);
    }

    public static string Artifacts { get; } = Path.Combine(Checkout.Find(), "artifacts");
    public static string Content => Path.Combine(Artifacts, "content");

    public string Folder { get; }
    public LocalServer Server { get; }
    public PlayedTime Time { get; }
    public Line Line { get; } = new();

    /// <summary>Pages that were handed to the desktop.</summary>
    public List<string> Browsed { get; } = [];

    /// <summary>Takes the picture of each stop; without one nothing is drawn.</summary>
    public Action<string, SKImage>? Album { get; set; }

    /// <summary>Treats pictures and memory as in a window, where the next frame is always seen. Without one that takes half the time of a short game.</summary>
    public bool IsMeasured { get; init; }

    /// <summary>Takes the sound of a game without a window.</summary>
    public SoundTrack? Sound { get; set; }

    /// <summary>What has been logged as an error in this run. Whoever expects one takes it out.</summary>
    public List<string> Errors => _errors;

    public GameWindow Window { get; private set; } = null!;

    /// <summary>One run of the program, from its start until the window is closed. Nothing may be logged as an error.</summary>
    public void Run(Func<Walk, Task> visit)
    {
        _errors.Clear();
        if (_setup.IsWindowed) RunInWindow(visit);
        else RunOffscreen(visit);
        if (_errors.Count > 0) throw new PlayFailure(string.Join('\n', _errors.Distinct().Take(8)));
    }

    /// <summary>The same, past the title: signed in, on the downloaded content, before an empty screen.</summary>
    public void Play(Func<Walk, Task> visit) => Run(async walk =>
    {
        await walk.SignIn();
        await visit(walk);
    });

    public void Dispose()
    {
        Log.Written -= Listen;
        StringManager.Missed -= Miss;
        (HttpClient.DefaultProxy, Browser.Launch, Clock.Calendar, ServerInside.Game) = (_proxy, _launch, TimeProvider.System, null);
        Task.Run(async () => await Server.DisposeAsync()).Wait();
        if (_ownsFolder) Downloads.Delete(Folder);
    }

    void RunOffscreen(Func<Walk, Task> visit)
    {
        using var host = new OffscreenHost();
        Window = host.Window;
        Pixels.AreUnpackedAhead = Garbage.IsFetchedEarly = IsMeasured;
        if (Sound is { } sound) Frames.Each(FramePhase.EndOfFrame, sound.Write, CancellationToken.None);
        try { host.Play(driver => Visit(driver, visit), LongestRun); }
        finally
        {
            // The managers are static, and would outlive this run.
            host.Play(static _ => BootManager.ShutdownApplication(CancellationToken.None));
            World.Clear();
            do host.RunFrame();
            while (!Work.IsIdle);
            Pixels.AreUnpackedAhead = Garbage.IsFetchedEarly = true;
        }
    }

    void RunInWindow(Func<Walk, Task> visit)
    {
        var loop = new FrameLoop();
        using var window = Window = new(new("PELSO"));
        RunAndClose().Forget("play");
        window.Run(loop);
        World.Clear();
        Frames.Clear();
        SynchronizationContext.SetSynchronizationContext(null);

        async Task RunAndClose()
        {
            await Visit(new(loop, window.Capture), visit);
            await BootManager.ShutdownApplication(CancellationToken.None);
            window.Close();
        }
    }

    async Task Visit(Driver driver, Func<Walk, Task> visit)
    {
        var walk = new Walk(driver, this);
        try
        {
            await GameContent.Prepare();
            await FirstScene.Load();
            await visit(walk);
        }
        catch (Exception fault)
        {
            _errors.Add($"{(fault is TimeoutException or PlayFailure ? fault.Message + PlaceOf(fault) : fault)}\n{walk.Describe()}");
            walk.Picture("failed");
        }
    }

    /// <summary>The line of the road, sample or test that was at work.</summary>
    static string PlaceOf(Exception fault) => string.Concat((fault.StackTrace ?? "").Split('\n')
        .Where(static line => line.Contains(":line ") && !line.Contains("/Playing/") && !line.Contains("/Engine/")).Take(3).Select(static line => '\n' + line));

    void Miss(string text) => Listen(LogLevel.Error, $"no table has the text {text}");

    void Listen(LogLevel level, string message)
    {
        if (level != LogLevel.Error) return;
        lock (_errors) _errors.Add(message);
    }
}
