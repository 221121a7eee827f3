namespace Pelso.SystemManager;

public interface IDownloadingController
{
    bool IsShowing { get; }
    void EnableController();
    /// <summary>Out of sight while a question is asked, though it still counts as showing.</summary>
    void SetAside(bool isAside);
    Task ShowDownloading(CancellationToken cancellationToken);
    Task HideDownloading(CancellationToken cancellationToken);
    /// <param name="progress">0 to 1; it never goes back</param>
    void SetDownloadProgressValue(float progress);
}
