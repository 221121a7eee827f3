namespace Pelso.SystemManager;

/// <summary>One asset that a screen uses, from its download to its release.</summary>
public interface IResourceHandler : IDisposable
{
    string ResourcePath { get; }
    bool IsDownloaded { get; }
    bool IsLoaded { get; }
    bool IsUnloaded { get; }

    Task Download(bool showDownloadProgress, bool showNowloading, CancellationToken cancellationToken);
    /// <summary>From the content in use, after a download where one is needed.</summary>
    Task Load(CancellationToken loadingCancellationToken);
    /// <summary>From the downloaded content, whichever is in use; never downloads.</summary>
    Task LoadFromStorage(CancellationToken loadingCancellationToken);
}
