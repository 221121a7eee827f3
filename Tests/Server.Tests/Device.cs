using System.Collections;
using Api.App.Classes.Info;
using Api.App.Classes.User;
using Api.AppSystem.Classes;
using Api.Serialization;
using MemoryPack;
using Pelso.Playtest;
using Pelso.Server.Players;

namespace Pelso.Server.Tests;

/// <summary>
/// A player of the real world on a device that merges what it is sent. After every call each table that the answer has a list
/// for must equal a fresh snapshot's, and after every refusal the player must be unchanged.
/// </summary>
sealed class Device : IDisposable
{
    const string Installation = "phone";

    readonly Dictionary<Type, Dictionary<RowKey, object>> _held = [];

    public Device(FirstPlayer player = FirstPlayer.None)
    {
        Server = new(player, TestServer.RealWorld);
        if (player == FirstPlayer.None) Server.Ask(UserApi.Register, new() { UserName = "ナギサ", PlayerName = "アオ", FirstPersonType = 1 });
        StartUp();
    }

    public TestServer Server { get; }
    public BasicMaster Master { get; private set; } = null!;

    /// <summary>Tables whose lists replace what is held, in the calls of this test.</summary>
    public HashSet<Type> Replaced { get; } = [typeof(UTmpCard), typeof(UChaostoneRanking)];

    /// <summary>Tables whose lists the calls of this test drop, or whose rows go by other means.</summary>
    public HashSet<Type> Unchecked { get; } = [];

    public DateTimeOffset Now
    {
        get => Server.Clock.Now;
        set => Server.Clock.Now = value;
    }

    public UStatus Status => Rows<UStatus>()[0];

    /// <summary>What the device holds, in the order of the keys.</summary>
    public List<TRow> Rows<TRow>() => [.. _held[typeof(TRow)].OrderBy(static row => row.Key).Select(static row => (TRow)row.Value)];

    public void StartUp()
    {
        var basic = Server.Ask(InfoApi.Basic);
        (Master, Server.Revision) = (basic.Master!, $"{basic.Master!.BasicRevision}");
        foreach (var (kind, rows) in ListsOf(basic.User!)) _held[kind.Type] = rows.Cast<object>().ToDictionary(kind.KeyOf);
    }

    /// <summary>Works on the player without a call; the device learns of it as of any other change.</summary>
    public void Arrange(Action<Visit> work) => Server.Game.Arrange(Installation, work);

    public T Look<T>(Func<Visit, T> work) => Server.Game.Arrange(Installation, work);

    public TResponse Call<TResponse>(ApiEndpoint<TResponse> endpoint) where TResponse : AnClassesResponse, IMemoryPackable<TResponse> =>
        Take(Server.Ask(endpoint));

    public TResponse Call<TRequest, TResponse>(ApiEndpoint<TRequest, TResponse> endpoint, TRequest request)
        where TRequest : class, IClassesRequest, IMemoryPackable<TRequest>
        where TResponse : AnClassesResponse, IMemoryPackable<TResponse> => Take(Server.Ask(endpoint, request));

    public (int Status, int Error) Refused<TResponse>(ApiEndpoint<TResponse> endpoint) where TResponse : AnClassesResponse, IMemoryPackable<TResponse> =>
        Refused(endpoint.Path, []);

    public (int Status, int Error) Refused<TRequest, TResponse>(ApiEndpoint<TRequest, TResponse> endpoint, TRequest request)
        where TRequest : class, IClassesRequest, IMemoryPackable<TRequest>
        where TResponse : AnClassesResponse, IMemoryPackable<TResponse> => Refused(endpoint.Path, RecordSerializer.Serialize(request));

    /// <returns>the tables that the answer has a list for</returns>
    public HashSet<Type> Merge(object response)
    {
        HashSet<Type> listed = [];
        foreach (var (kind, rows) in ListsOf(response).Where(list => list.Kind.IsHeld && !Unchecked.Contains(list.Kind.Type)))
        {
            listed.Add(kind.Type);
            if (Replaced.Contains(kind.Type)) _held[kind.Type].Clear();
            foreach (var row in rows) _held[kind.Type][kind.KeyOf(row)] = row;
        }
        return listed;
    }

    /// <summary>Where these tables are not as a fresh snapshot has them.</summary>
    public List<string> Differences(Func<Type, bool> isCompared) =>
        Look(visit => HeldRows.Differences(type => isCompared(type) ? _held[type].Values : null, visit.Player.Rows.ToSnapshot()));

    public void Dispose() => Server.Dispose();

    (int, int) Refused(string path, byte[] body)
    {
        var before = Look(static visit => MemoryPackSerializer.Serialize(visit.Player.Rows.ToSnapshot()));
        var pair = Server.Refused(path, body);
        Assert.Equal(before, Look(static visit => MemoryPackSerializer.Serialize(visit.Player.Rows.ToSnapshot())));
        return pair;
    }

    TResponse Take<TResponse>(TResponse response) where TResponse : notnull
    {
        Assert.Empty(Differences(Merge(response).Contains));
        return response;
    }

    static IEnumerable<(RowKind Kind, IList Rows)> ListsOf(object record) =>
        (from list in RowLists.Of(record.GetType()) let rows = (IList?)list.Member.GetValue(record) where rows != null select (list.Kind, rows))
        .Concat(record.GetType().GetProperties().Select(member => member.GetValue(record))
            .Where(static part => part is UpdateInfo or RewardUpdate or MissionUpdate or User).SelectMany(ListsOf!));
}
