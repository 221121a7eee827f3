/*
 * Starts the server from the command line and keeps it up until SIGINT or SIGTERM, returning 2 for
 * unusable options, 1 for a failed start and 0 after a requested end.
 */
using System.Runtime.InteropServices;
using Pelso.Server;

var options = ServerOptions.Read(args);
if (options == null)
{
    Console.Error.WriteLine(ServerOptions.Usage);
    return 2;
}
await using var server = await Start(options);
if (server == null) return 1;
var ended = new TaskCompletionSource();
using var interrupted = PosixSignalRegistration.Create(PosixSignal.SIGINT, End);
using var terminated = PosixSignalRegistration.Create(PosixSignal.SIGTERM, End);
// whoever reads this may ask for the end at once
Console.WriteLine($"listening on {server.Address}");
await ended.Task;
return 0;

void End(PosixSignalContext signal)
{
    // Without this the signal would end the process at once, before the server is disposed. A
    // second signal is harmless to TrySetResult.
    signal.Cancel = true;
    ended.TrySetResult();
}

static async Task<LocalServer?> Start(ServerOptions options)
{
    try { return await LocalServer.StartAsync(options); }
    catch (StartFailure failure)
    {
        Console.Error.WriteLine(failure.Message);
        return null;
    }
}
