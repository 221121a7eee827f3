using Api.AppSystem.Classes;
using Api.Serialization;
using MemoryPack;

namespace Pelso.SystemManager.HttpRequest;

/// <summary>The road that every call takes: send, read, note the server's time; then, where the player's data changed, store and refresh.</summary>
public static class ApiCall
{
    /// <summary>For endpoints that take no data: the body stays empty.</summary>
    public static Task<TResponse> Send<TResponse>(string apiURL, CancellationToken cancellationToken)
        where TResponse : AnClassesResponse, IMemoryPackable<TResponse> => Send<TResponse>(apiURL, null, cancellationToken);

    public static Task<TResponse> Send<TRequest, TResponse>(string apiURL, TRequest request, CancellationToken cancellationToken)
        where TRequest : class, IClassesRequest, IMemoryPackable<TRequest>
        where TResponse : AnClassesResponse, IMemoryPackable<TResponse> =>
        Send<TResponse>(apiURL, RecordSerializer.Serialize(request), cancellationToken);

    static async Task<TResponse> Send<TResponse>(string apiURL, byte[]? body, CancellationToken cancellationToken)
        where TResponse : AnClassesResponse, IMemoryPackable<TResponse>
    {
        cancellationToken.ThrowIfCancellationRequested();
        return Read<TResponse>(await HttpRequestManager.Request(apiURL, body, cancellationToken));
    }

    public static TResponse Read<TResponse>(ApiAnswer answer) where TResponse : AnClassesResponse, IMemoryPackable<TResponse>
    {
        var response = RecordSerializer.DeserializeAnswer<TResponse>(answer.Body)!;
        HttpRequestManager.UpdateLastRequestDate(response.CommonResponseParam!.ServerDate);
        return response;
    }

    /// <summary>
    /// Gives what an answer changed to the notices, the stored rows and the models, in this order: notices compare with
    /// what was there before. A call adds its own stores, model refreshes and relation refreshes.
    /// </summary>
    public static async Task Apply(UpdateInfo? updateInfo, CancellationToken cancellationToken, Action? store = null,
        Func<Task>[]? refresh = null, Func<Task>[]? relate = null)
    {
        if (updateInfo != null)
        {
            NotificationManager.OnResponse(updateInfo);
            ServerDataManager.SetResponse(updateInfo);
        }
        store?.Invoke();
        await Together(updateInfo == null ? null : () => DomainModelManager.UpdateDomainModels(updateInfo, cancellationToken), refresh);
        await Together(updateInfo == null ? null : () => DomainModelManager.UpdateDomainModelRelations(updateInfo, cancellationToken), relate);
    }

    static Task Together(Func<Task>? first, Func<Task>[]? others) =>
        Task.WhenAll((first == null ? [] : new[] { first }).Concat(others ?? []).Select(static start => start()).ToArray());
}
