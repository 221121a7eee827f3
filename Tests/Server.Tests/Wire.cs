/*
 * Gives tests typed calls over a transport that moves only paths and bytes, so that serialization
 * is exercised on both ways. A derived class supplies Send; Ask serializes the request, sends it
 * and reads a success, while Refused expects an error and returns its codes. Answers heard through
 * Ask are also passed to the subscribers of Answered.
 */
using Api.AppSystem.Classes;
using Api.Serialization;
using MemoryPack;

namespace Pelso.Server.Tests;

/// <summary>A way to a server that carries real bytes.</summary>
abstract class Wire
{
    /// <summary>
    /// Raised for successful answers to Ask alone, before Ask returns, so the caller finds the
    /// subscribers' state up to date. Refused and a direct Read raise nothing.
    /// </summary>
    public event Action<object>? Answered;

    public abstract ApiReply Send(string path, byte[] body, string installation = "phone");

    public TResponse Ask<TResponse>(ApiEndpoint<TResponse> endpoint, string installation = "phone")
        where TResponse : AnClassesResponse, IMemoryPackable<TResponse> => Hear<TResponse>(Send(endpoint.Path, [], installation));

    public TResponse Ask<TRequest, TResponse>(ApiEndpoint<TRequest, TResponse> endpoint, TRequest request, string installation = "phone")
        where TRequest : class, IClassesRequest, IMemoryPackable<TRequest>
        where TResponse : AnClassesResponse, IMemoryPackable<TResponse> =>
        Hear<TResponse>(Send(endpoint.Path, RecordSerializer.Serialize(request), installation));

    public (int Status, int Error) Refused<TResponse>(ApiEndpoint<TResponse> endpoint, string installation = "phone")
        where TResponse : AnClassesResponse, IMemoryPackable<TResponse> => Refused(endpoint.Path, [], installation);

    public (int Status, int Error) Refused<TRequest, TResponse>(ApiEndpoint<TRequest, TResponse> endpoint, TRequest request, string installation = "phone")
        where TRequest : class, IClassesRequest, IMemoryPackable<TRequest>
        where TResponse : AnClassesResponse, IMemoryPackable<TResponse> => Refused(endpoint.Path, RecordSerializer.Serialize(request), installation);

    /// <summary>
    /// The error body repeats the HTTP status, and the two must agree before the codes are
    /// returned.
    /// </summary>
    public (int Status, int Error) Refused(string path, byte[] body, string installation = "phone")
    {
        var reply = Send(path, body, installation);
        Assert.NotEqual(200, reply.Status);
        var error = RecordSerializer.DeserializeAnswer<ResponseError>(reply.Body)!;
        Assert.Equal(reply.Status, error.StatusCode);
        return (error.StatusCode, error.ErrorCode);
    }

    public static TResponse Read<TResponse>(ApiReply reply) where TResponse : AnClassesResponse, IMemoryPackable<TResponse>
    {
        // Assert.Fail throws, so a refused call shows the server's own reason instead of a
        // puzzling failure to read the body as TResponse.
        if (reply.Status != 200) Assert.Fail(RecordSerializer.DeserializeAnswer<ResponseError>(reply.Body)!.Reason);
        return RecordSerializer.DeserializeAnswer<TResponse>(reply.Body)!;
    }

    TResponse Hear<TResponse>(ApiReply reply) where TResponse : AnClassesResponse, IMemoryPackable<TResponse>
    {
        var response = Read<TResponse>(reply);
        Answered?.Invoke(response);
        return response;
    }
}
