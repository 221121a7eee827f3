/*
 * Turns requests for paths, folders, decks and plain URLs into DownloadClients, one per URL, and
 * drives them from OnUpdate. Each frame first reports connection and progress, then looks for a
 * failure, clears what has ended and starts what still waits. The transfers run through Work.Run
 * and report only through their client and its request, which the next frame reads. Callers wait
 * on the request, not on the client, so a client can be cleared away while its result is still
 * being read.
 */
using Pelso.Engine;
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Assets;
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Catalogs;
using Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Storage;

namespace Oskor.OskorPackages.OskorBundle.OskorBundlePackage.Runtime.Downloads;

/// <summary>Keeps one download per file however many ask for it, starts a few in every frame and ends all at the first failure.</summary>
public sealed class DownloadRequester : MonoSingleton<DownloadRequester>
{
    /// <summary>
    /// The first caps ConnectionLimit, the second the starts in one frame: ten waiting files begin
    /// over three frames as 4, 4 and 2.
    /// </summary>
    public const int ConnectionLimitMax = 10, ConnectionStartMax = 4;

    readonly Dictionary<string, DownloadClient> _clients = [];

    /// <summary>The few of them that have begun, and whose end no frame has seen yet.</summary>
    readonly List<DownloadClient> _started = [];

    /// <summary>
    /// A deck stays until all its files exist, even through a failure or a cancel, and so is
    /// updated further when the files are asked for again.
    /// </summary>
    readonly List<DownloadDeckProgress> _downloadDeckProgresses = [];
    /// <summary>
    /// Null while nothing is on its way, which also shows that the listeners have been told of the
    /// end.
    /// </summary>
    DownloadSpeed? _speed;
    HttpClientCore _http = null!;

    /// <summary>What the waiting for servers and the pauses between attempts are measured by.</summary>
    public static TimeProvider Time { get; set; } = TimeProvider.System;

    public static string ServerUrl => OskorBundleSettingInfo.Instance.ResourceUrl;

    public event Action<string?, DownloadRequest.Result>? ErrorListener;
    public event Action<bool>? ConnectListener;
    public event Action<IDownloadRemainingProgress?, IDownloadSpeed?>? DownloadRemainingProgressListener;
    public event Action? FinishAllListener;
    public event Action? CancelAllListener;

    /// <summary>How many files may come at once, from 1 to <see cref="ConnectionLimitMax"/>.</summary>
    public int ConnectionLimit { get; set => field = Math.Clamp(value, 1, ConnectionLimitMax); } = ConnectionLimitMax;

    public bool IsConnect { get; private set; }
    public bool IsCatalogHeaderConnect { get; internal set; }
    public bool IsCompleted => _clients.Count == 0;
    internal HttpClientCore Http => _http;

    protected override void onAwake() => _http = new HttpClientCore(Time);

    protected override void onDestroy()
    {
        // The transfers must be told to stop before the HTTP client that they use is disposed.
        Cancel();
        _http.Dispose();
    }

    /// <summary>
    /// An unknown path gives a request that has already ended with an error. It never becomes a
    /// client, so ErrorListener does not hear of it.
    /// </summary>
    public DownloadRequest DownloadWithRequest(string path, CancellationToken token)
    {
        token.ThrowIfCancellationRequested();
        var databank = CatalogManager.Instance?.GetAssetDatabank(CatalogType.Storage);
        if (databank?.GetAsset(path, true) is { } asset) return DownloadAsset(asset, token);
        Logger.Error((databank == null ? "Downlaodエラー Catalog未設定 " : "Downlaodエラー Catalogに未登録 ") + path);
        return new DownloadRequest(GetAssetUrl(path), databank == null ? DownloadRequest.Result.CatalogError : DownloadRequest.Result.FileNotFoundError);
    }

    public DownloadRequest DownloadAsset(Asset asset, CancellationToken token)
    {
        token.ThrowIfCancellationRequested();
        if (asset is not AssetBundleAsset { Dependencies.Count: > 0 } bundle) return Add(asset, []);
        var requests = new Dictionary<AssetBundleAsset, DownloadRequest>();
        // Each request is tied only to those made before it, so the order of the listing counts.
        // The filter also leaves out the file itself, whose own request is not stored yet. The
        // bundle must be in its own listing, as its request is read from there at the end.
        foreach (var file in bundle.DependenciesInChildren())
            requests[file] = Add(file, [.. file.DependenciesInChildren().Where(requests.ContainsKey).Select(needed => requests[needed])]);
        return requests[bundle];

        DownloadRequest Add(Asset file, DownloadRequest[] needed)
        {
            Logger.Log($"Download申請 依存数{needed.Length} {file.Path}");
            var url = GetAssetUrl(file.Path);
            // A file that exists gets no client, but its request still waits for the needed ones.
            // For a URL already on its way, the running client's request is returned and the
            // factory is not called.
            return file.Exists
                ? new DownloadAssetRequest(url, needed, DownloadRequest.Result.Success)
                : GetClient(url, () => new DownloadClient(file.Path, file.FullPath, new DownloadAssetRequest(url, needed), file), token).Request;
        }
    }

    public async Task<DownloadRequest.Result> Download(string path, CancellationToken token)
    {
        var request = DownloadWithRequest(path, token);
        await request.Wait(token);
        return request.ResultType;
    }

    public DownloadRequest DownloadUrlWithRequest(string url, string storagePath, CancellationToken token)
    {
        token.ThrowIfCancellationRequested();
        Logger.Log("UrlのDownload申請 " + url);
        return GetClient(url, () => new DownloadClient(storagePath, storagePath, new DownloadRequest(url), null), token).Request;
    }

    public async Task<bool> DownloadUrl(string url, string storagePath, CancellationToken token)
    {
        var request = DownloadUrlWithRequest(url, storagePath, token);
        await request.Wait(token);
        return !request.IsError;
    }

    /// <returns>whether the catalog has the directory, whatever became of its files</returns>
    public async Task<bool> DownloadDirectory(string path, CancellationToken token)
    {
        token.ThrowIfCancellationRequested();
        Logger.Log("DirectoryのDownload申請 " + path);
        if (CatalogManager.Instance?.GetAssetDatabank(CatalogType.Storage)?.GetDirectory(path) is not { } directory)
        {
            Logger.Warning("DownloadDirectory 指定のPathが見つかりません " + path);
            return false;
        }
        await Task.WhenAll(FilesIn(directory).Select(file => Download(file.RelativeName, token)));
        return true;

        static IEnumerable<IFile> FilesIn(IDirectory directory) => directory.GetFiles().Concat(directory.GetDirectories().SelectMany(FilesIn));
    }

    /// <returns>true when every file of the deck has come</returns>
    public async Task<bool> Download(DownloadDeckProgress deck, CancellationToken token)
    {
        if (deck.TotalCount == 0) return true;
        if (!_downloadDeckProgresses.Contains(deck)) _downloadDeckProgresses.Add(deck);
        var results = await Task.WhenAll(deck.Files.Select(f => Download(f.RelativeName, token)));
        return results.All(r => r == DownloadRequest.Result.Success);
    }

    public void Cancel()
    {
        // Cancelling completes requests, and code that waits on them can run during the loop, so
        // it goes over a snapshot.
        foreach (var client in _clients.Values.ToArray())
        {
            client.Cancel();
            client.Dispose();
        }
        _clients.Clear();
        _started.Clear();
    }

    public void CancelAll()
    {
        Cancel();
        // Only this way of cancelling is announced; a failure and the requester's own end call
        // Cancel alone.
        CancelAllListener?.Invoke();
    }

    public static bool IsStorageSpace(ulong byteSize)
    {
        var free = PathGetter.GetStorageEmpty();
        // A negative figure lets the request pass. Otherwise there must be more room than asked
        // for: exactly 4096 free bytes do not do for 4096.
        if (free < 0 || (ulong)free > byteSize) return true;
        Logger.Warning($"StorageSpace Faild storageSpace:{free} requestSize:{byteSize}");
        return false;
    }

    /// <summary>
    /// Lower case gives paths that differ only in case the same URL, and so the same client.
    /// </summary>
    internal static string GetAssetUrl(string path) => $"{ServerUrl}/Android/Assets/{FileNameEncrypter.GetRename(path.ToLowerInvariant(), 2)}";

    protected override void OnUpdate()
    {
        // The reports come first, because the steps after them take clients out of the dictionary.
        TellConnection();
        TellRemaining();
        // Ended clients are left out, since a deck counts their files as present and would add
        // them twice. Sum has no form for ulong, hence the cast.
        var inFlight = (ulong)_clients.Values.Where(c => !c.IsDone).Sum(c => (long)c.FileProperty.WrittenSize);
        foreach (var deck in _downloadDeckProgresses) deck.Update(inFlight, _speed);
        _downloadDeckProgresses.RemoveAll(d => d.FinishCount == d.TotalCount);

        if (EndAllIfOneFailed()) return;
        // All is true for an empty dictionary too, so listeners get this null path with Success in
        // idle frames as well.
        if (_clients.Values.All(c => c.IsDone)) ErrorListener?.Invoke(null, DownloadRequest.Result.Success);
        RemoveDone();
        Start();
    }

    DownloadClient GetClient(string url, Func<DownloadClient> create, CancellationToken token)
    {
        // One that has ended but was not yet cleared away in this frame must not answer for a new attempt,
        // nor may a failure since the last frame end what is asked for only now.
        var isOver = _clients.GetValueOrDefault(url)?.IsDone == true;
        EndAllIfOneFailed();
        if (isOver && _clients.Remove(url, out var over)) over.Dispose();
        if (!_clients.TryGetValue(url, out var client)) _clients[url] = client = create();
        // The client is cancelled when the last of its tokens is. One caller giving up does not
        // stop a file that another still wants, and CancellationToken.None holds it until it ends
        // or Cancel is called.
        client.AddToken(token);
        return client;
    }

    bool EndAllIfOneFailed()
    {
        // Of several failures the one started earliest is reported, and Cancel then clears the
        // others unannounced. A cancelled client is no error and does not count here.
        if (_started.Find(c => c.IsError) is not { } failed) return false;
        // A listener that asks for something must not hear of it again.
        _started.Remove(failed);
        ErrorListener?.Invoke(failed.Path, failed.Result);
        Cancel();
        return true;
    }

    void TellConnection()
    {
        var isConnect = IsCatalogHeaderConnect || _started.Exists(c => c.IsConnect);
        if (isConnect == IsConnect) return;
        IsConnect = isConnect;
        ConnectListener?.Invoke(isConnect);
    }

    void TellRemaining()
    {
        if (_clients.Count == 0)
        {
            if (_speed == null) return;
            _speed = null;
            DownloadRemainingProgressListener?.Invoke(null, null);
            return;
        }
        var (written, size) = (0UL, 0UL);
        foreach (var client in _clients.Values) (written, size) = (written + client.FileProperty.WrittenSize, size + client.FileProperty.Size);
        (_speed ??= new()).Update(written, size, Clock.UnscaledDelta);
        DownloadRemainingProgressListener?.Invoke(new DownloadRemainingProgress(written, size, _clients.Count), _speed);
    }

    void RemoveDone()
    {
        // One that has failed only just now stays for the next frame's report.
        var done = _clients.Where(c => c.Value is { IsDone: true, IsError: false }).ToArray();
        foreach (var (url, client) in done)
        {
            _clients.Remove(url);
            client.Dispose();
        }
        _started.RemoveAll(c => c is { IsDone: true, IsError: false });
        // Told only in the frame that clears the last client, not in idle ones. Cancelled clients
        // are cleared here too, so a cancel by token can also lead to it.
        if (done.Length > 0 && _clients.Count == 0) FinishAllListener?.Invoke();
    }

    void Start()
    {
        // With a limit of 10 and 8 connected, min(4, 2) lets two begin. If the limit was lowered
        // below the number connected, this is negative and Take yields nothing.
        var free = Math.Min(ConnectionStartMax, ConnectionLimit - _started.Count(c => c.IsConnect));
        foreach (var client in _clients.Values.Where(c => !c.IsStart).Take(free).ToArray())
        {
            // Marked before the work is queued, so that the next frame counts it as connected and
            // does not start it again.
            client.StartEnable();
            _started.Add(client);
            Work.Run(() => client.Download(_http)).Forget(client.Path);
        }
    }
}
