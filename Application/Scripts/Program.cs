/*
 * Starts the game and takes it down again. Folders, lock and log come first, then server and
 * content get ready in the background while the window opens; Start boots the first scene within
 * the frame loop. The first failure is kept in a shared variable, shown as a notice if there is a
 * window, and decides the exit code.
 */
using System.Runtime.InteropServices;
using Pelso.Engine.Platform;
using Pelso.Server;
using Pelso.Startup;

// Null, for arguments that could not be read, and a request for help both end here; the exit code
// tells them apart, 2 and 0.
if (ProgramOptions.Read(args) is not { IsHelp: false } options)
{
    Console.WriteLine(ProgramOptions.Usage);
    return args.Any(static word => word is "--help" or "-h") ? 0 : 2;
}
// Has to precede the reads of SecretPath below, which place the lock, the log and the server's
// data.
if (options.DataFolder != null) PelsoFileSystemUtility.UseDataFolder(options.DataFolder);
PelsoFileSystemUtility.UseContentFolder(Path.Combine(options.ContentFolder, "builtin"));
Clock.Calendar = options.Clock;
StartFailure? failure = null;
var logFile = Path.Combine(PelsoFileSystemUtility.SecretPath, "log.txt");
using var folderLock = Open(PelsoFileSystemUtility.SecretPath, static () => FolderLock.Take(PelsoFileSystemUtility.SecretPath));
// Opened only under the lock, so a second start on the same folder leaves the running game's log
// alone.
using var log = failure == null ? Open(logFile, () => new LogFile(logFile)) : null;
// Server and content get ready beside the window, which takes as long.
var server = options.Server != null || failure != null ? null : Task.Run(() => LocalServer.StartAsync(new()
{
    DataFolder = Path.Combine(PelsoFileSystemUtility.SecretPath, "server"),
    ContentFolder = options.ContentFolder,
    FirstPlayer = options.FirstPlayer,
    Clock = options.Clock,
    IsDevelopment = options.IsDevelopment,
}));
var content = Task.Run(GameContent.Prepare);
var loop = new FrameLoop();
using var window = Open("display", () => new GameWindow(new("PELSO", options.Size.Width, options.Size.Height) { Icon = WindowIcon.Paint() }));
// Without a window there is nowhere to show a notice; Open has already passed the fault to Tell.
if (window == null) return 1;
using var interrupted = PosixSignalRegistration.Create(PosixSignal.SIGINT, CloseWindow);
using var terminated = PosixSignalRegistration.Create(PosixSignal.SIGTERM, CloseWindow);

Start().Forget("start");
window.Run(loop);
World.Clear();
// No frame comes any more that could take up what is awaited here.
SynchronizationContext.SetSynchronizationContext(null);
// A server that failed or is still starting is not waited for.
if (server is { IsCompletedSuccessfully: true }) await server.Result.DisposeAsync();
return failure == null ? 0 : 1;

T? Open<T>(string file, Func<T> open) where T : class
{
    try { return StartFailure.Guard(file, open); }
    catch (StartFailure fault)
    {
        Tell(fault);
        return null;
    }
}

void Tell(StartFailure fault)
{
    // Only the first fault is printed and kept, as later ones may merely follow from it.
    if (failure == null) Console.Error.WriteLine(fault.Message);
    failure ??= fault;
}

async Task Start()
{
    try
    {
        if (failure == null) await Boot();
    }
    catch (Exception fault) { Tell(fault as StartFailure ?? new(options.ContentFolder, fault.Message)); }
    if (failure == null) return;
    // The notice has its typeface from there, if it is to be had.
    await Task.WhenAny(content);
    StartNotice.Show(failure);
    await StartNotice.CloseInTime(failure, window);
}

async Task Boot()
{
    await content;
    window!.Rehearse();
    if (options.IsLive) LiveFiles.Follow(Path.Combine(options.ContentFolder, "..", ".."), CancellationToken.None).Forget("live files");
    ServerInside.Game = server == null ? null : (await server).Game;
    // With a server named in the options none was started here, so its address is used as given.
    // Otherwise only scheme, host and port of the local one are taken.
    HttpRequestManager.BaseURL = options.Server ?? (await server!).Address.GetLeftPart(UriPartial.Authority);
    await FirstScene.Load(options.BeginsWithScenes ? "DebugBoot" : "MainBoot");
    if (options.IsDevelopment) Pelso.Scene.Debug.DebugMenu.DebugMenuScene.OpenByKey().Forget("developer key");
}

void CloseWindow(PosixSignalContext signal)
{
    // Suppresses the default end of the process, so that Run returns and the clean-up after it is
    // carried out.
    signal.Cancel = true;
    window.Close();
}
