/*
 * Wraps one resource path with its download, its load and the asset that came of it. Both loads
 * end in Keep, which stores the result, and disposal runs Unload, which drops the asset and
 * cancels the token that was handed to ResourceManager beside the caller's own.
 */
namespace Pelso.SystemManager;

/// <summary>Holds one loaded asset until it is disposed. An asset that does not exist, or is something else, stays none.</summary>
public class ResourceHandler<T>(string resourcePath) : DisposableBase, IResourceHandler where T : class
{
    readonly CancellationTokenSource _unloadCancellationTokenSource = new();
    T? _resource;

    public string ResourcePath => resourcePath;
    public bool IsDownloaded => ResourceManager.IsDownloaded(resourcePath);
    /// <summary>
    /// True once a load has ended without an exception, even if it found nothing, and still true
    /// after Unload; only GetResource tells whether there is an asset.
    /// </summary>
    public bool IsLoaded { get; private set; }
    public bool IsUnloaded { get; private set; }

    public T? GetResource() => _resource;

    public async Task Download(bool showDownloadProgress, bool showNowloading, CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        if (!IsDownloaded) await ResourceManager.Download(resourcePath, showDownloadProgress, showNowloading, cancellationToken);
    }

    public async Task Load(CancellationToken loadingCancellationToken) =>
        Keep(await ResourceManager.Load<T>(resourcePath, loadingCancellationToken, _unloadCancellationTokenSource.Token));

    public async Task LoadFromStorage(CancellationToken loadingCancellationToken) =>
        Keep(await ResourceManager.LoadFromStorage<T>(resourcePath, loadingCancellationToken, _unloadCancellationTokenSource.Token));

    /// <summary>
    /// An override has to call this one, or IsUnloaded stays false and the asset is kept.
    /// </summary>
    protected virtual void Unload()
    {
        IsUnloaded = true;
        _resource = null;
        _unloadCancellationTokenSource.Cancel();
    }

    protected override void OnDispose(bool isDisposing)
    {
        if (!IsUnloaded) Unload();
    }

    void Keep(T? resource)
    {
        _resource = resource;
        IsLoaded = true;
    }
}
