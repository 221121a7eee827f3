using System.Runtime.InteropServices;
using Pelso.Engine.Platform;
using Pelso.Server;
using Pelso.Startup;

if (ProgramOptions.Read(args) is not { IsHelp: false } options)
{
    Console.WriteLine(ProgramOptions.Usage);
    return args.Any(static word => word is "--help" or "-h") ? 0 : 2;
}
if (options.IsTour) return await Tour.PlayAll(options);
if (options.DataFolder != null) PelsoFileSystemUtility.UseDataFolder(options.DataFolder);
PelsoFileSystemUtility.UseContentFolder(Path.Combine(options.ContentFolder, "builtin"));
using var log = new LogFile(Path.Combine(PelsoFileSystemUtility.SecretPath, "log.txt"));
// Server and content get ready beside the window, which takes as long.
var server = options.Server != null ? null : Task.Run(() => LocalServer.StartAsync(new()
{
    DataFolder = Path.Combine(PelsoFileSystemUtility.SecretPath, "server"),
    ContentFolder = options.ContentFolder,
    FirstPlayer = options.FirstPlayer,
}));
var content = Task.Run(GameContent.Prepare);
var loop = new FrameLoop();
Pelso.Engine.Screen.Set(options.Size.Width, options.Size.Height);
using var window = new GameWindow(new("PELSO", options.Size.Width, options.Size.Height));
using var interrupted = PosixSignalRegistration.Create(PosixSignal.SIGINT, Close);
using var terminated = PosixSignalRegistration.Create(PosixSignal.SIGTERM, Close);
var tour = new Tour(new Driver(loop, window.Capture), Path.Combine(options.ContentFolder, "..", "tour"));

Start().Forget("start");
if (options.Visitor is { } visitor) PlayTour(visitor).Forget("tour");
window.Run(loop);
World.Clear();
// No frame comes any more that could take up what is awaited here.
SynchronizationContext.SetSynchronizationContext(null);
if (server != null) await (await server).DisposeAsync();
return options.Visitor == null || (tour.IsComplete && log.Errors == 0) ? 0 : 1;

async Task Start()
{
    await content;
    if (options.IsLive) LiveFiles.Follow(Path.Combine(options.ContentFolder, "..", ".."), CancellationToken.None).Forget("live files");
    HttpRequestManager.BaseURL = options.Server ?? (await server!).Address.GetLeftPart(UriPartial.Authority);
    await FirstScene.Load();
}

async Task PlayTour(Tour.Visitor visitor)
{
    await tour.Play(visitor, server!);
    window.Close();
}

void Close(PosixSignalContext signal)
{
    signal.Cancel = true;
    window.Close();
}
