namespace Pelso.SystemManager;

public interface IDownloadingController
{
    bool IsShowing { get; }
    void EnableController();
    Task ShowDownloading(CancellationToken cancellationToken);
    Task HideDownloading(CancellationToken cancellationToken);
    /// <param name="progress">0 to 1; it never goes back</param>
    void SetDownloadProgressValue(float progress);
}
