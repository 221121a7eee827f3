/*
 * Sends a request up to four times and then hands the last failing response or exception to the
 * caller, while HttpClientCore lays one time limit around all attempts and pauses together.
 */
using System.Net;

namespace Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Downloads;

/// <summary>Asks again when the network or the server fails for the moment, after growing pauses.</summary>
public sealed class RetryHandler(HttpMessageHandler inner, TimeProvider time) : DelegatingHandler(inner)
{
    const int MaxRetries = 3;

    protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken)
    {
        for (var retry = 1; ; retry++)
        {
            try
            {
                var response = await base.SendAsync(request, cancellationToken);
                if (!IsPassing(response.StatusCode) || retry > MaxRetries) return response;
                response.Dispose();
            }
            catch (HttpRequestException) when (retry <= MaxRetries)
            {
            }
            // Pauses 2, 4 or 8 seconds plus 0 to 9 random whole ones, so the second pause takes 4
            // to 13 seconds.
            await Task.Delay(TimeSpan.FromSeconds(Math.Pow(2, retry) + Random.Shared.Next(10)), time, cancellationToken);
        }
    }

    static bool IsPassing(HttpStatusCode status) =>
        (int)status >= 500 || status is HttpStatusCode.RequestTimeout or HttpStatusCode.NotFound or HttpStatusCode.TooManyRequests;
}
