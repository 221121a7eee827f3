using System.Runtime.InteropServices;
using Pelso.Engine.Platform;
using Pelso.Server;
using Pelso.Startup;

if (ProgramOptions.Read(args) is not { IsHelp: false } options)
{
    Console.WriteLine(ProgramOptions.Usage);
    return args.Any(static word => word is "--help" or "-h") ? 0 : 2;
}
if (options.DataFolder != null) PelsoFileSystemUtility.UseDataFolder(options.DataFolder);
PelsoFileSystemUtility.UseContentFolder(Path.Combine(options.ContentFolder, "builtin"));
using var log = new LogFile(Path.Combine(PelsoFileSystemUtility.SecretPath, "log.txt"));
Clock.Calendar = options.Clock;
// Server and content get ready beside the window, which takes as long.
var server = options.Server != null ? null : Task.Run(() => LocalServer.StartAsync(new()
{
    DataFolder = Path.Combine(PelsoFileSystemUtility.SecretPath, "server"),
    ContentFolder = options.ContentFolder,
    FirstPlayer = options.FirstPlayer,
    Clock = options.Clock,
}));
var content = Task.Run(GameContent.Prepare);
var loop = new FrameLoop();
Pelso.Engine.Screen.Set(options.Size.Width, options.Size.Height);
using var window = new GameWindow(new("PELSO", options.Size.Width, options.Size.Height));
using var interrupted = PosixSignalRegistration.Create(PosixSignal.SIGINT, Close);
using var terminated = PosixSignalRegistration.Create(PosixSignal.SIGTERM, Close);

Start().Forget("start");
window.Run(loop);
World.Clear();
// No frame comes any more that could take up what is awaited here.
SynchronizationContext.SetSynchronizationContext(null);
if (server != null) await (await server).DisposeAsync();
return 0;

async Task Start()
{
    await content;
    if (options.IsLive) LiveFiles.Follow(Path.Combine(options.ContentFolder, "..", ".."), CancellationToken.None).Forget("live files");
    HttpRequestManager.BaseURL = options.Server ?? (await server!).Address.GetLeftPart(UriPartial.Authority);
    await FirstScene.Load();
}

void Close(PosixSignalContext signal)
{
    signal.Cancel = true;
    window.Close();
}
