using Api.AppSystem.Classes;
using Api.Serialization;
using MemoryPack;
using Pelso.ServerData;

namespace Pelso.Server.Frame;

/// <summary>What the areas do: for each endpoint, and at the moments that concern them all.</summary>
sealed class Routes
{
    readonly Dictionary<string, Func<Visit, byte[], byte[]>> _handlers = [];

    public Routes()
    {
        var areas = typeof(Routes).Assembly.GetTypes().Where(static type => type.IsClass && type.IsAssignableTo(typeof(IArea)));
        foreach (var area in areas.OrderBy(static type => type.Name, StringComparer.Ordinal)) ((IArea)Activator.CreateInstance(area)!).Add(this);
    }

    /// <summary>After the starting rows have been given.</summary>
    public Action<Visit>? NewPlayer { get; set; }

    /// <summary>Before the first request of a day, week or month, however many have passed. Changed rows reach the device by themselves.</summary>
    public Action<Visit>? NewDay { get; set; }
    public Action<Visit>? NewWeek { get; set; }
    public Action<Visit>? NewMonth { get; set; }

    /// <summary>Gets the world of the player's last turn: a term whose dates differ from it begins anew.</summary>
    public Action<Visit, GameWorld>? NewTurn { get; set; }

    /// <summary>After a request that has reported a deed, begun a day or made the player, and before its answer is completed.</summary>
    public Action<Visit>? Progress { get; set; }

    public Routes Add<TRequest, TResponse>(ApiEndpoint<TRequest, TResponse> endpoint, Func<Visit, TRequest, TResponse> handler)
        where TRequest : class, IClassesRequest, IMemoryPackable<TRequest>
        where TResponse : AnClassesResponse, IMemoryPackable<TResponse>
    {
        _handlers.Add(endpoint.Path, (visit, body) => Answer(visit, handler(visit, Read<TRequest>(body))));
        return this;
    }

    public Routes Add<TResponse>(ApiEndpoint<TResponse> endpoint, Func<Visit, TResponse> handler)
        where TResponse : AnClassesResponse, IMemoryPackable<TResponse>
    {
        _handlers.Add(endpoint.Path, (visit, _) => Answer(visit, handler(visit)));
        return this;
    }

    public byte[] Handle(string path, Visit visit, byte[] body) =>
        _handlers.TryGetValue(path, out var handler) ? handler(visit, body) : throw Refusal.Unknown($"path as {path}");

    static TRequest Read<TRequest>(byte[] body) where TRequest : class, IMemoryPackable<TRequest>
    {
        try { return RecordSerializer.Deserialize<TRequest>(body) ?? throw Refusal.Unreadable($"no {typeof(TRequest).Name}"); }
        catch (MemoryPackSerializationException fault) { throw Refusal.Unreadable(fault.Message); }
    }

    static byte[] Answer<TResponse>(Visit visit, TResponse response) where TResponse : AnClassesResponse, IMemoryPackable<TResponse>
    {
        visit.Settle();
        Answers.Complete(visit, response);
        response.CommonResponseParam = new() { ServerDate = visit.Now };
        return RecordSerializer.SerializeAnswer(response);
    }
}
