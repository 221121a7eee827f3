using Api.AppSystem.Classes;
using Api.Serialization;
using MemoryPack;

namespace Pelso.SystemManager.HttpRequest;

/// <summary>The road that every call takes: send, read, note the server's time; then, where the player's data changed, store and refresh.</summary>
public static class ApiCall
{
    /// <summary>Sends, and stores the answer's changes and every list of it that <see cref="AnswerRows"/> knows.</summary>
    public static async Task<TResponse> Call<TResponse>(this ApiEndpoint<TResponse> endpoint, CancellationToken cancellationToken)
        where TResponse : AnClassesResponse, IMemoryPackable<TResponse> => await Store(await endpoint.Send(cancellationToken), cancellationToken);

    public static async Task<TResponse> Call<TRequest, TResponse>(this ApiEndpoint<TRequest, TResponse> endpoint, TRequest request, CancellationToken token)
        where TRequest : class, IClassesRequest, IMemoryPackable<TRequest>
        where TResponse : AnClassesResponse, IMemoryPackable<TResponse> => await Store(await endpoint.Send(request, token), token);

    /// <summary>Stores nothing.</summary>
    public static async Task<TResponse> Send<TResponse>(this ApiEndpoint<TResponse> endpoint, CancellationToken cancellationToken)
        where TResponse : AnClassesResponse, IMemoryPackable<TResponse> => (await endpoint.TrySend(cancellationToken)).Response!;

    public static async Task<TResponse> Send<TRequest, TResponse>(this ApiEndpoint<TRequest, TResponse> endpoint, TRequest request, CancellationToken token)
        where TRequest : class, IClassesRequest, IMemoryPackable<TRequest>
        where TResponse : AnClassesResponse, IMemoryPackable<TResponse> => (await endpoint.TrySend(request, token)).Response!;

    /// <summary>For an endpoint that expects refusals: comes back with the one or the other.</summary>
    public static Task<(TResponse? Response, ResponseError? Error)> TrySend<TResponse>(this ApiEndpoint<TResponse> endpoint, CancellationToken token)
        where TResponse : AnClassesResponse, IMemoryPackable<TResponse> => Exchange<TResponse>(endpoint.Path, null, token);

    public static Task<(TResponse? Response, ResponseError? Error)> TrySend<TRequest, TResponse>(
        this ApiEndpoint<TRequest, TResponse> endpoint, TRequest request, CancellationToken token)
        where TRequest : class, IClassesRequest, IMemoryPackable<TRequest>
        where TResponse : AnClassesResponse, IMemoryPackable<TResponse> => Exchange<TResponse>(endpoint.Path, RecordSerializer.Serialize(request), token);

    /// <summary>The second half of <see cref="Call{TResponse}"/>, for a call that has something to do in between.</summary>
    public static async Task<TRecord> Store<TRecord>(TRecord record, CancellationToken cancellationToken) where TRecord : notnull
    {
        var lists = AnswerRows.In(record);
        await Apply(AnswerRows.ChangesIn(record), cancellationToken, () => lists.ForEach(static list => list.Store()),
            [.. lists.Select(list => (Func<Task>)(() => list.Refresh(cancellationToken)))], [() => DomainModelManager.Relate(cancellationToken)]);
        return record;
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

    static async Task<(TResponse?, ResponseError?)> Exchange<TResponse>(string path, byte[]? body, CancellationToken cancellationToken)
        where TResponse : AnClassesResponse, IMemoryPackable<TResponse>
    {
        cancellationToken.ThrowIfCancellationRequested();
        var answer = await HttpRequestManager.Request(path, body, cancellationToken);
        if (answer.Error != null) return (null, answer.Error);
        var response = RecordSerializer.DeserializeAnswer<TResponse>(answer.Body)!;
        HttpRequestManager.UpdateLastRequestDate(response.CommonResponseParam!.ServerDate);
        return (response, null);
    }

    static Task Together(Func<Task>? first, Func<Task>[]? others) =>
        Task.WhenAll((first == null ? [] : new[] { first }).Concat(others ?? []).Select(static start => start()).ToArray());
}
