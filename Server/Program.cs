using Pelso.Server;

var options = ServerOptions.Read(args);
if (options == null)
{
    Console.Error.WriteLine(ServerOptions.Usage);
    return 2;
}
await using var server = await LocalServer.StartAsync(options);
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
