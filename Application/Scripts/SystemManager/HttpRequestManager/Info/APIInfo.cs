/*
 * Fetches the data that the start-up chains need: the resource address, two sets of master data,
 * and the basic answer with the player. What the server returns goes to
 * HttpRequestManager.OnResponse, and callers get back only what steers the start. The basic call
 * alone takes errors as answers and turns them into flags, from which IsComplete tells the chain
 * whether to go on.
 */
using Api.App.Classes.Info;

namespace Pelso.SystemManager.HttpRequest.Info;

public static class APIInfoConfig
{
    public sealed record Result(string URLS3Resource);

    public static async Task<Result> Request(CancellationToken cancellationToken)
    {
        var response = await InfoApi.Config.Send(cancellationToken);
        HttpRequestManager.OnResponse(response);
        // A missing address becomes an empty string, so the result holds no null.
        return new(response.URLS3Resource ?? "");
    }
}

public static class APIInfoLow
{
    public static async Task Request(CancellationToken cancellationToken)
    {
        var response = await InfoApi.Low.Send(cancellationToken);
        HttpRequestManager.OnResponse(response.Master!, cancellationToken);
    }
}

public static class APIInfoEvent
{
    public static async Task Request(CancellationToken cancellationToken)
    {
        var response = await InfoApi.Event.Send(cancellationToken);
        HttpRequestManager.OnResponse(response.EventMaster!);
    }
}

/// <summary>The master data that changes often and the whole player, or the reason why the start cannot go on.</summary>
public static class APIInfoBasic
{
    public sealed record Result
    {
        public bool IsNeetInitialRequests { get; init; }
        public bool IsNeedCreateUser { get; init; }
        /// <summary>
        /// Set, like IsNeedManifestRevision, from a successful answer. Neither counts in
        /// IsComplete, so the chain goes on even when one is true.
        /// </summary>
        public bool IsNeedLowRevision { get; init; }
        public bool IsNeedManifestRevision { get; init; }
        /// <summary>
        /// Gives the reason beside IsNeetInitialRequests, as IsMaintenance and
        /// IsNeedAppicationUpdate do. IsComplete doesn't read these three, so a new reason must set
        /// a flag that it does read.
        /// </summary>
        public bool IsAccountStop { get; init; }
        public bool IsMaintenance { get; init; }
        public bool IsNeedAppicationUpdate { get; init; }
        public bool IsUpdateTermsOfService { get; init; }

        /// <summary>Nothing stands in the way of the other requests.</summary>
        public bool IsComplete => !IsNeetInitialRequests && !IsNeedCreateUser && !IsUpdateTermsOfService;
    }

    public static async Task<Result> Request(CancellationToken cancellationToken)
    {
        var (response, error) = await InfoApi.Basic.TrySend(cancellationToken);
        if (error != null)
        {
            // 503-1 sets IsNeetInitialRequests and IsMaintenance, so IsComplete is false; 430-3
            // sets IsUpdateTermsOfService alone, which is enough to stop the chain. A pair without
            // a case throws, and neither master data nor player is handed over.
            return (error.StatusCode, error.ErrorCode) switch
            {
                (503, 1) => new() { IsNeetInitialRequests = true, IsMaintenance = true },
                (432, 1) => new() { IsNeedCreateUser = true },
                (432, 3) => new() { IsNeetInitialRequests = true, IsAccountStop = true },
                (430, 2) => new() { IsNeetInitialRequests = true, IsNeedAppicationUpdate = true },
                (430, 3) => new() { IsUpdateTermsOfService = true },
                _ => throw new NotImplementedException($"{InfoApi.Basic.Path} answered {error.StatusCode}-{error.ErrorCode}"),
            };
        }
        HttpRequestManager.OnResponse(response!.Master!, cancellationToken);
        HttpRequestManager.OnResponse(response.User!, cancellationToken);
        return new() { IsNeedLowRevision = response.Master!.IsNeedLowRevision, IsNeedManifestRevision = response.Master.IsNeedManifestRevision };
    }
}
