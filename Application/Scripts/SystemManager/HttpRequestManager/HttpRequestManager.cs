using Api.AppSystem.Classes;
using Api.Serialization;

namespace Pelso.SystemManager;

/// <summary>The way of every API call: one at a time, with the identity headers, and a dialog for what no caller expects.</summary>
public sealed partial class HttpRequestManager : SystemManagerBase<HttpRequestManager>
{
    const double TimeoutSeconds = 30;
    const string StatusHeader = "X-Status-Code";

    readonly HttpClient _httpClient = new() { Timeout = TimeSpan.FromSeconds(TimeoutSeconds) };
    readonly OrderedDictionary<string, string> _basicHeaders = [];
    /// <summary>Lets one call through at a time, in the order of asking.</summary>
    readonly SemaphoreSlim _turn = new(1);
    readonly LoopContext? _loop = SynchronizationContext.Current as LoopContext;
    IConnectingController _connectingController = null!;
    bool _isConnecting;
    DateTimeOffset _lastRequestDate;

    /// <summary>Outlives reboots.</summary>
    public static string BaseURL { get; set; } = PelsoAPIBaseURL.PRO;

    /// <summary>The server's time of the latest answer, which the game takes for now.</summary>
    public static DateTimeOffset LastRequestDate => IsReady ? Manager._lastRequestDate : Clock.Now;

    public static void UpdateLastRequestDate(DateTimeOffset lastRequestDate) => Manager._lastRequestDate = lastRequestDate;

    public async Task Initialize(IRequiredPrefab requiredPrefab)
    {
        var token = CancellationTokenOnDeleteSystem;
        await Task.WhenAll(LocalSaveManager.WhenReady(token), ScreenTapManager.WhenReady(token), StringManager.WhenReady(token),
            DialogManager.WhenReady(token), AdjustManager.WhenReady(token));
        _connectingController = requiredPrefab.ConnectingController;
        _connectingController.EnableController();
        SetIdentityHeaders();
        _lastRequestDate = Clock.Now;
        SetReady(true);
        ShowConnecting(token).Forget("connecting sign");
    }

    /// <summary>
    /// Sends one call. Comes back with an answer that succeeded, or that failed in a way its caller handles; any other
    /// failure has had its dialog, and the player's choice was to retry or to go back to the title.
    /// </summary>
    public static async Task<ApiAnswer> Request(string apiURL, byte[]? requestContent, CancellationToken cancellationToken)
    {
        var manager = Manager;
        if (manager._loop is { IsMainThread: false } loop) return await loop.Call(() => Request(apiURL, requestContent, cancellationToken));
        await manager._turn.WaitAsync(cancellationToken);
        manager._isConnecting = true;
        using var hold = ScreenTapManager.HoldTap();
        var callId = Guid.NewGuid().ToString("N");
        try
        {
            while (true)
            {
                PelsoHttpRequestException failure;
                try { return await manager.Attempt(apiURL, requestContent, callId, cancellationToken); }
                catch (PelsoHttpRequestException fault) { failure = fault; }
                catch (Exception) when (cancellationToken.IsCancellationRequested) { throw new OperationCanceledException(cancellationToken); }
                catch (Exception fault) { failure = new(apiURL, 400, 0, fault); }

                // What the server can make nothing of is a fault of this program, and not of the line.
                Log.Write(failure is { StatusCode: 400, ErrorCode: > 0 } ? LogLevel.Error : LogLevel.Warning, $"{apiURL}: {failure.Message}");
                if (await IsRetryWanted(failure, cancellationToken)) continue;
                await BootManager.RebootApplication();
                throw Work.Settled(failure);
            }
        }
        finally
        {
            manager._isConnecting = false;
            manager._turn.Release();
        }
    }

    /// <summary>Whoever waits for the call may keep taps off or the screen covered, and goes on to do so after the question.</summary>
    static async Task<bool> IsRetryWanted(PelsoHttpRequestException failure, CancellationToken cancellationToken)
    {
        using var taps = ScreenTapManager.SuspendHolds();
        using var covers = ResourceManager.SetCoversAside();
        return (await DialogManager.OpenHttpRequestErrorDialog(failure, cancellationToken)).IsRetry;
    }

    async Task<ApiAnswer> Attempt(string apiURL, byte[]? requestContent, string callId, CancellationToken cancellationToken)
    {
        while (true)
        {
            using var message = CreateRequest(apiURL, requestContent, callId);
            using var answer = await Work.Track(_httpClient.SendAsync(message, cancellationToken));
            if ((int)answer.StatusCode != 200) throw new PelsoHttpRequestException(apiURL, (int)answer.StatusCode, 0);
            var status = answer.Headers.TryGetValues(StatusHeader, out var values) ? values.FirstOrDefault() : null;
            if (string.IsNullOrEmpty(status)) throw new PelsoHttpRequestException(apiURL, 500, 0, $"{StatusHeader}が取得出来ません.");
            var body = await answer.Content.ReadAsByteArrayAsync(cancellationToken);
            if (status == "200") return new(body, null);

            var error = RecordSerializer.DeserializeAnswer<ResponseError>(body)
                ?? throw new PelsoHttpRequestException(apiURL, int.TryParse(status, out var code) ? code : 500, 0, "ResponseErrorが取得出来ません.");
            ServerDataManager.SetErrorReason(error.Reason);
            if (error is { StatusCode: 430, ErrorCode: 1 })
            {
                SwitchAPIToJDG();
                continue;
            }
            if (ApiEndpoint.Find(apiURL)?.Expects(error) == true) return new(body, error);
            throw new PelsoHttpRequestException(apiURL, error.StatusCode, error.ErrorCode, error.Reason ?? "");
        }
    }

    HttpRequestMessage CreateRequest(string apiURL, byte[]? requestContent, string callId)
    {
        var message = new HttpRequestMessage(HttpMethod.Post, BaseURL + apiURL);
        foreach (var (name, value) in _basicHeaders) message.Headers.TryAddWithoutValidation(name, value);
        message.Headers.TryAddWithoutValidation("X-Request-Id", DateTimeOffset.UtcNow.ToUnixTimeMilliseconds().ToString());
        message.Headers.TryAddWithoutValidation(ApiEndpoint.CallHeader, callId);
        if (requestContent != null) message.Content = new ByteArrayContent(requestContent);
        return message;
    }

    async Task ShowConnecting(CancellationToken cancellationToken)
    {
        while (true)
        {
            await Frames.Until(() => _isConnecting, cancellationToken);
            await _connectingController.ShowConnecting(cancellationToken);
            await Frames.While(() => _isConnecting, cancellationToken);
            await _connectingController.HideConnecting(cancellationToken);
        }
    }

    protected override async Task OnDeleteManager(CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        if (_isConnecting) await _connectingController.HideConnecting(cancellationToken);
        _httpClient.Dispose();
        _basicHeaders.Clear();
        _isConnecting = false;
    }
}

/// <summary>What came back: a response record's bytes, or the error that the caller expects.</summary>
public sealed record ApiAnswer(byte[] Body, ResponseError? Error);
