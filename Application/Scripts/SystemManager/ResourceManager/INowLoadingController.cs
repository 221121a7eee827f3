namespace Pelso.SystemManager;

public interface INowLoadingController
{
    void EnableController();
    /// <summary>Out of sight while a question is asked, however many wait.</summary>
    void SetAside(bool isAside);
    /// <summary>Counts a wait; the picture comes by itself when it lasts.</summary>
    Task ShowNowLoading(CancellationToken cancellationToken);
    Task HideNowLoading(CancellationToken cancellationToken);
}
