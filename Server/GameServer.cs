using Pelso.ServerData;
using Api.AppSystem.Classes;
using Api.Serialization;
using Pelso.Server.Areas;
using Pelso.Server.Frame;
using Pelso.Server.Players;

namespace Pelso.Server;

/// <summary>
/// The game's rules behind the paths: one request at a time, each a transaction. An answer that did not reach its asker is
/// given again when the same request returns, instead of being carried out twice.
/// </summary>
public sealed class GameServer : IDisposable
{
    static readonly TimeSpan GameZone = TimeSpan.FromHours(9);

    readonly Lock _turn = new();
    readonly Endpoints _endpoints = new();
    readonly Dictionary<string, (string Path, byte[] Body, ApiReply Reply)> _lost = [];

    public GameServer(ServerOptions options, GameWorld world)
    {
        Options = options;
        Admission = options.Admission;
        World = world;
        SignIns = new(options.Clock);
        LoginBonuses = new(world);
        Players = new(Path.Combine(options.DataFolder, "server.sqlite"));
        InfoArea.Add(_endpoints);
        UserArea.Add(_endpoints);
        MorvishArea.Add(_endpoints);
        TransferArea.Add(_endpoints);
        CardArea.Add(_endpoints);
        FirstPlayers.Prepare(this);
        foreach (var kept in Players.KeptAnswers()) _lost[kept.Installation] = (kept.Path, kept.Request, new(200, kept.Answer, kept.Id));
    }

    public ServerOptions Options { get; }
    public Admission Admission { get; set; }
    public GameWorld World { get; }
    public PlayerStore Players { get; }

    internal LoginBonuses LoginBonuses { get; }

    public SignIns SignIns { get; }

    /// <summary>Which player an installation may take over: it has signed in and seen whom it gets.</summary>
    public Dictionary<string, long> Confirmed { get; } = [];

    /// <summary>Where it can be reached, for the addresses that it hands out.</summary>
    public string Origin { get; set; } = "";

    public DateTimeOffset Now => Options.Clock.GetUtcNow().ToOffset(GameZone);

    public ApiReply Handle(string installation, string path, byte[] body, string? programVersion = null)
    {
        lock (_turn)
        {
            if (_lost.Remove(installation, out var lost))
            {
                if (lost.Path == path && lost.Body.AsSpan().SequenceEqual(body)) return lost.Reply;
                Forget(lost.Reply);
            }
            var visit = new Visit(this, installation, Now);
            try
            {
                return Players.InTransaction(() =>
                {
                    var writes = Players.Writes;
                    Admission.Check(path, programVersion, visit);
                    var answer = _endpoints.Handle(path, visit, body);
                    if (visit.Touched is { } player) Players.Save(player);
                    return new ApiReply(200, answer, Players.Writes == writes ? null : Players.KeepAnswer(installation, path, body, answer));
                });
            }
            catch (Exception fault)
            {
                if (fault is not Refusal) Console.Error.WriteLine($"{path}: {fault}");
                return Refuse(fault as Refusal ?? new(500, 1, "internal fault"));
            }
        }
    }

    internal static ApiReply Refuse(Refusal refusal) => new(refusal.StatusCode, RecordSerializer.SerializeAnswer(new ResponseError
    {
        StatusCode = refusal.StatusCode, ErrorCode = refusal.ErrorCode, Reason = refusal.Message, AdditionalInfo = [],
    }));

    /// <summary>The reply was made but its asker had gone.</summary>
    public void KeepLost(string installation, string path, byte[] body, ApiReply reply)
    {
        lock (_turn) _lost[installation] = (path, body, reply);
    }

    /// <summary>The reply has reached its asker.</summary>
    public void Forget(ApiReply reply)
    {
        if (reply.Kept is not { } id) return;
        lock (_turn) Players.ForgetAnswer(id);
    }

    public void Dispose() => Players.Dispose();
}

/// <param name="Status">for the header; 200 means that the body is the endpoint's record</param>
/// <param name="Kept">under which it is stored until it has arrived, when the request has changed something</param>
public sealed record ApiReply(int Status, byte[] Body, long? Kept = null);
