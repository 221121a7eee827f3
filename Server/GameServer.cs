using Api.App.Classes.Info;
using Api.App.Classes.User;
using MemoryPack;
using Pelso.ServerData;

namespace Pelso.Server;

/// <summary>The game's rules behind the paths: one request at a time, each a transaction. A retry gets the answer of its first try.</summary>
public sealed class GameServer : IDisposable
{
    const int LongestId = 64;

    readonly Lock _one = new();
    readonly byte[] _undated;
    readonly Dictionary<int, DatedWorld> _worlds = [];

    public GameServer(ServerOptions options, GameWorld world)
    {
        (Options, Admission, SignIns) = (options, options.Admission, new(options.Clock));
        _undated = MemoryPackSerializer.Serialize(world);
        File = Path.Combine(options.DataFolder, "server.sqlite");
        (Players, Copy) = (new(File), new(File));
        try
        {
            Players.Any();
            FirstPlayers.Prepare(this);
        }
        // Whoever asks is told, and can have the copy.
        catch (Exception fault) when (PlayerStore.IsDamage(fault) && Copy.Date != null) { Console.Error.WriteLine($"{File}: {fault.Message}"); }
    }

    public ServerOptions Options { get; }
    public Admission Admission { get; set; }
    public SignIns SignIns { get; }

    /// <summary>Where it can be reached, for the addresses that it hands out.</summary>
    public string Origin { get; set; } = "";

    public DateTimeOffset Now => Options.Clock.GetUtcNow().ToOffset(GameCalendar.Zone);

    /// <summary>As it is dated now.</summary>
    public GameWorld World => WorldOf(GameCalendar.TurnOf(GameCalendar.DayOf(Now))).World;

    /// <summary>Holds all players.</summary>
    public string File { get; }

    public DailyCopy Copy { get; }

    internal PlayerStore Players { get; private set; }
    internal Routes Routes { get; } = new();

    public ApiReply Handle(ApiRequest request)
    {
        try
        {
            lock (_one) return new(200, Players.InTransaction(() => Answer(request)));
        }
        catch (Exception fault)
        {
            if (fault is not Refusal { IsFault: false }) Console.Error.WriteLine($"{request.Path}: {(fault is Refusal ? fault.Message : fault)}");
            return ApiReply.Of(fault as Refusal ?? new(500, 1, "internal fault"));
        }
    }

    /// <summary>Works on a player by the rules, but without a request: for prepared players, samples and tests.</summary>
    public T Arrange<T>(string installation, Func<Visit, T> work, DateTimeOffset? at = null)
    {
        lock (_one) return Players.InTransaction(() =>
        {
            var visit = new Visit(this, installation, at ?? Now);
            Days.Pass(visit);
            var result = work(visit);
            visit.Settle();
            return result;
        });
    }

    public void Arrange(string installation, Action<Visit> work, DateTimeOffset? at = null) => Arrange(installation, visit =>
    {
        work(visit);
        return true;
    }, at);

    /// <summary>Whom a device that has lost its save may go on with, where the device and the server have one owner.</summary>
    public string? FindOnlyPlayer()
    {
        lock (_one) return Players.InTransaction(() => Players.FindOnly()?.User.UserName);
    }

    public void GiveOnlyPlayer(string installation)
    {
        lock (_one) Players.InTransaction(() =>
        {
            if (Players.FindOnly() is { } player) Players.Move(player, installation);
            return true;
        });
    }

    /// <summary>The players as they were at the day's first start, or none. The file is kept.</summary>
    public void PutCopyBack()
    {
        lock (_one)
        {
            Players.Dispose();
            try { Copy.PutBack(); }
            finally { Players = new(File); }
        }
    }

    public void Dispose() => Players.Dispose();

    internal static bool IsId(string? id) => id is { Length: > 0 and <= LongestId };

    internal DatedWorld WorldOf(int turn)
    {
        lock (_one)
        {
            if (_worlds.TryGetValue(turn, out var known)) return known;
            if (_worlds.Count > GameCalendar.TurnsOfCycle) _worlds.Clear();
            return _worlds[turn] = new(_undated, turn);
        }
    }

    byte[] Answer(ApiRequest request)
    {
        var (installation, path, body) = request;
        var visit = new Visit(this, installation, Now);
        // The addresses of news and terms are needed most by those who are turned away.
        if (path == InfoApi.Config.Path) return Routes.Handle(path, visit, body);

        var isStartUp = path.StartsWith("/api/info/");
        var call = !isStartUp && IsId(installation) && IsId(request.CallId) ? $"{request.CallId} {path}" : null;
        if (call != null && Players.FindAnswer(installation, call) is { } given) return given;

        Admission.Check(path, request.ProgramVersion, visit);
        var isBeforeSnapshot = isStartUp || path == UserApi.ConsentTerm.Path || path.StartsWith("/api/transfer/");
        if (!isBeforeSnapshot && request.Revision != null && visit.FindPlayer() != null && request.Revision != $"{visit.Turn}") throw Refusal.NewTurn();
        Days.Pass(visit);
        var answer = Routes.Handle(path, visit, body);
        if (call != null) Players.KeepAnswer(installation, call, answer);
        return answer;
    }
}
