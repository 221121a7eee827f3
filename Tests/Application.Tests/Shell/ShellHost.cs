using Pelso.Engine.Platform;
using Pelso.Engine.Templates;
using Pelso.Live2D;
using Pelso.Scene.Boot;
using Pelso.Server;
using Pelso.Startup;

namespace Pelso.Application.Tests.Shell;

/// <summary>
/// The booted game without its screens: real residents, managers and server. It starts on an empty scene; a test adds the
/// scenes that it moves to.
/// </summary>
sealed class ShellHost : IDisposable
{
    readonly OffscreenHost _host = new();
    readonly string _folder = Directory.CreateTempSubdirectory("pelso-shell").FullName;
    readonly LocalServer _server;

    /// <param name="hasOwnContent">the server gets a small content of its own, which the test may damage</param>
    public ShellHost(bool hasOwnContent = false)
    {
        Served = hasOwnContent ? DamageableContent.Pack(Path.Combine(_folder, "served")) : PlayedGame.Content;
        Log.Written += Listen;
        PelsoFileSystemUtility.UseContentFolder(Path.Combine(PlayedGame.Content, "builtin"));
        PelsoFileSystemUtility.UseDataFolder(_folder);
        _server = Task.Run(() => LocalServer.StartAsync(new() { DataFolder = Path.Combine(_folder, "server"), ContentFolder = Served })).Result;
        HttpRequestManager.BaseURL = _server.Address.GetLeftPart(UriPartial.Authority);
        Play(async _ =>
        {
            await GameContent.Prepare();
            await Boot(static residents => residents);
            Errors.Clear();
        });
    }

    public List<IScene> Scenes { get; } = [new MainBootScene(), new TestScene(SceneType.HomeTop), new TestScene(SceneType.TitleTop)];
    public string Served { get; }
    public List<string> Errors { get; } = [];
    public Driver Driver => _host.Driver;
    public double Step { set => _host.Step = value; }

    /// <summary>Boots as the first scene does; the test may put something in the place of its residents.</summary>
    public async Task Boot(Func<IRequiredPrefab, IRequiredPrefab> replace)
    {
        FilmController.ReleaseAll();
        await ResourceManager.UseBuiltIn(CancellationToken.None);
        var residents = (await GameContent.Load<Template>("Application/Resource/System/Scene/Prefab/Residents/All.prefab")).Create();
        await BootManager.InitApplication(replace(residents.GetComponent<RequiredPrefab>()!), Scenes, Scenes[0], null, residents.Token);
    }

    public void Play(Func<Driver, Task> script, double limit = 120) => _host.Play(script, limit);

    public void Dispose()
    {
        Play(static _ => BootManager.ShutdownApplication(CancellationToken.None));
        // What was loading comes back to this loop, or the next one would wait for it in vain.
        _host.RunFrame();
        Log.Written -= Listen;
        _host.Dispose();
        Task.Run(async () => await _server.DisposeAsync()).Wait();
        Directory.Delete(_folder, true);
    }

    void Listen(LogLevel level, string message)
    {
        if (level == LogLevel.Error) Errors.Add(message);
    }
}
