using Pelso.Server;

var options = ServerOptions.Read(args);
if (options == null)
{
    Console.Error.WriteLine(ServerOptions.Usage);
    return 2;
}
await using var server = await Start(options);
if (server == null) return 1;
Console.WriteLine($"listening on {server.Address}");
var ended = new TaskCompletionSource();
Console.CancelKeyPress += (_, press) =>
{
    press.Cancel = true;
    ended.TrySetResult();
};
AppDomain.CurrentDomain.ProcessExit += (_, _) => ended.TrySetResult();
await ended.Task;
return 0;

static async Task<LocalServer?> Start(ServerOptions options)
{
    try { return await LocalServer.StartAsync(options); }
    catch (StartFailure failure)
    {
        Console.Error.WriteLine(failure.Message);
        return null;
    }
}
