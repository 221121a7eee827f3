using System.Collections;
using Api.App.Classes.PartsResponse;
using Api.AppSystem.Classes;
using Api.Serialization;
using MemoryPack;
using Pelso.ServerData;

namespace Pelso.Server.Tests;

/// <summary>A server with a tiny world, reached by real bytes.</summary>
sealed class TestServer : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory("pelso-server").FullName;

    public TestServer(FirstPlayer firstPlayer = FirstPlayer.None) => Game = Start(firstPlayer);

    public GameServer Game { get; private set; }
    public TestClock Clock { get; } = new();

    /// <summary>As after the end of its process.</summary>
    public void Restart()
    {
        Game.Dispose();
        Game = Start(FirstPlayer.None);
    }

    public TResponse Ask<TResponse>(string path, string installation = "phone", byte[]? body = null)
        where TResponse : AnClassesResponse, IMemoryPackable<TResponse>
    {
        var reply = Game.Handle(installation, path, body ?? []);
        Assert.True(reply.Status == 200, reply.Status == 200 ? "" : RecordSerializer.DeserializeAnswer<ResponseError>(reply.Body)!.Reason);
        return RecordSerializer.DeserializeAnswer<TResponse>(reply.Body)!;
    }

    public TResponse Ask<TRequest, TResponse>(string path, TRequest request, string installation = "phone")
        where TRequest : class, IMemoryPackable<TRequest>
        where TResponse : AnClassesResponse, IMemoryPackable<TResponse> => Ask<TResponse>(path, installation, RecordSerializer.Serialize(request));

    public (int Status, int Error) Refused<TRequest>(string path, TRequest? request, string installation = "phone")
        where TRequest : class, IMemoryPackable<TRequest>
    {
        var reply = Game.Handle(installation, path, request == null ? [] : RecordSerializer.Serialize(request));
        Assert.NotEqual(200, reply.Status);
        var error = RecordSerializer.DeserializeAnswer<ResponseError>(reply.Body)!;
        return (error.StatusCode, error.ErrorCode);
    }

    public void Dispose()
    {
        Game.Dispose();
        Directory.Delete(_folder, true);
    }

    GameServer Start(FirstPlayer firstPlayer) =>
        new(new() { DataFolder = _folder, ContentFolder = _folder, FirstPlayer = firstPlayer, Clock = Clock, Random = new(1) }, World());

    public static GameWorld World() => new()
    {
        Basic = Empty(new BasicMaster { MCard = [new() { CardId = 4, CardRarity = 1 }] }),
        Low = Empty(new LowMaster { MCardConversion = [new() { CardRarity = 1, ItemId = 9 }] }),
        Event = Empty(new EventMaster()),
        Start = Empty(new BasicUser
        {
            UUser = [new()], UStatus = [new() { DiamondFree = 3000 }], UHome = [new()], UActivityStatus = [new()], UDearnessDeck = [new()],
            UCard = [new() { CardId = 4, CardLv = 1 }],
        }),
        LoginRewards = [new("normal", 1, 1, 0, 50), new("normal", 2, 11, 9, 2)],
        GashaPools = [],
        Lenders = [],
    };

    static T Empty<T>(T record) where T : notnull
    {
        foreach (var list in typeof(T).GetProperties().Where(static member => member.PropertyType.IsAssignableTo(typeof(IList))))
            if (list.GetValue(record) == null) list.SetValue(record, Activator.CreateInstance(list.PropertyType));
        return record;
    }
}

sealed class TestClock : TimeProvider
{
    public DateTimeOffset Now { get; set; } = new(2026, 4, 1, 12, 0, 0, TimeSpan.FromHours(9));
    public override DateTimeOffset GetUtcNow() => Now.ToUniversalTime();
}
