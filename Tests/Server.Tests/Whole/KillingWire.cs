namespace Pelso.Server.Tests.Whole;

/// <summary>Kills the server while a chosen request is under way, starts it again, and asks again as a device would.</summary>
sealed class KillingWire(ServerProcess server, Func<string, bool> isFatal) : Wire
{
    readonly Random _dice = new(3);
    int _calls;

    public int Kills { get; private set; }

    public override ApiReply Send(string path, byte[] body, string installation = "phone")
    {
        var call = $"{_calls++}";
        var underway = Ask();
        if (!isFatal(path)) return underway.Result!;

        // Every other kill comes so late that the request was carried out, and only its answer is lost.
        if (Kills++ % 2 == 0) underway.Wait();
        else Thread.SpinWait(_dice.Next(200_000));
        server.Kill();
        underway.Wait();
        server.Restart();
        return Ask().Result!;

        Task<ApiReply?> Ask() => Task.Run(() => server.Ask(installation, path, body, call));
    }
}
