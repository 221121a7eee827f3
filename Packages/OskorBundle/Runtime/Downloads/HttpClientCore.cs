using System.Net.Http.Headers;

namespace Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Downloads;

/// <summary>The way to the content server that all downloads share.</summary>
public sealed class HttpClientCore : IDisposable
{
    static readonly TimeSpan _patience = TimeSpan.FromSeconds(20);

    readonly HttpClient _httpClient;
    readonly TimeProvider _time;

    public HttpClientCore(TimeProvider time)
    {
        _time = time;
        var handler = new SocketsHttpHandler
        {
            PooledConnectionLifetime = TimeSpan.FromSeconds(120),
            MaxConnectionsPerServer = DownloadRequester.ConnectionLimitMax,
        };
        _httpClient = new HttpClient(new RetryHandler(handler, time)) { Timeout = Timeout.InfiniteTimeSpan };
    }

    /// <summary>Asks for a part of a file and returns as soon as the server begins to answer.</summary>
    /// <exception cref="TimeoutException">no answer within the time that all attempts share</exception>
    public async Task<HttpResponseMessage> Get(string url, long from, long? to, CancellationToken token)
    {
        using var request = new HttpRequestMessage(HttpMethod.Get, url);
        request.Headers.Range = new RangeHeaderValue(from, to);
        request.Headers.CacheControl = new CacheControlHeaderValue { NoCache = true, NoStore = true };
        request.Headers.TryAddWithoutValidation("pragma", "no-cache");
        return await InTime(t => _httpClient.SendAsync(request, HttpCompletionOption.ResponseHeadersRead, t), token);
    }

    /// <summary>Waits for a step of a transfer, but not for ever.</summary>
    public async Task<T> InTime<T>(Func<CancellationToken, Task<T>> step, CancellationToken token)
    {
        using var late = new CancellationTokenSource(_patience, _time);
        using var either = CancellationTokenSource.CreateLinkedTokenSource(token, late.Token);
        try
        {
            return await step(either.Token);
        }
        catch (OperationCanceledException e) when (late.IsCancellationRequested && !token.IsCancellationRequested)
        {
            throw new TimeoutException("the content server does not answer", e);
        }
    }

    public void Dispose() => _httpClient.Dispose();
}
