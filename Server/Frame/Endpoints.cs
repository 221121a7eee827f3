/*
 * Maps each path to a function from bytes to bytes, so that handlers of different record types fit
 * in one dictionary. Add wraps a typed handler: the body is read, the handler runs, and its
 * response is stamped with the time and serialized. Handle looks the path up and runs that chain.
 */
using Api.AppSystem.Classes;
using Api.Serialization;
using MemoryPack;

namespace Pelso.Server.Frame;

/// <summary>Every path the server answers, each with a typed handler.</summary>
public sealed class Endpoints
{
    readonly Dictionary<string, Func<Visit, ReadOnlyMemory<byte>, byte[]>> _handlers = [];

    /// <summary>
    /// The body is read before the handler is called, so an unreadable one is refused before
    /// anything changes. Adding a path twice throws.
    /// </summary>
    public Endpoints Add<TRequest, TResponse>(string path, Func<Visit, TRequest, TResponse> handler)
        where TRequest : class, IClassesRequest, IMemoryPackable<TRequest>
        where TResponse : AnClassesResponse, IMemoryPackable<TResponse>
    {
        _handlers.Add(path, (visit, body) => Answer(visit, handler(visit, Read<TRequest>(body))));
        return this;
    }

    /// <summary>For requests that carry nothing.</summary>
    public Endpoints Add<TResponse>(string path, Func<Visit, TResponse> handler)
        where TResponse : AnClassesResponse, IMemoryPackable<TResponse>
    {
        _handlers.Add(path, (visit, _) => Answer(visit, handler(visit)));
        return this;
    }

    public byte[] Handle(string path, Visit visit, ReadOnlyMemory<byte> body) =>
        _handlers.TryGetValue(path, out var handler) ? handler(visit, body) : throw Refusal.Unknown($"path as {path}");

    static TRequest Read<TRequest>(ReadOnlyMemory<byte> body) where TRequest : class, IMemoryPackable<TRequest>
    {
        // The refusal for a null record passes the catch below, which takes only MemoryPack's own
        // exception.
        try { return RecordSerializer.Deserialize<TRequest>(body.Span) ?? throw Refusal.Unreadable($"no {typeof(TRequest).Name}"); }
        catch (MemoryPackSerializationException fault) { throw Refusal.Unreadable(fault.Message); }
    }

    static byte[] Answer<TResponse>(Visit visit, TResponse response) where TResponse : AnClassesResponse, IMemoryPackable<TResponse>
    {
        // Replaces whatever the handler put there.
        response.CommonResponseParam = new() { ServerDate = visit.Now };
        return RecordSerializer.SerializeAnswer(response);
    }
}
