namespace Pelso.SystemManager;

public interface INowLoadingController
{
    void EnableController();
    /// <summary>Counts a wait; the picture comes by itself when it lasts.</summary>
    Task ShowNowLoading(CancellationToken cancellationToken);
    Task HideNowLoading(CancellationToken cancellationToken);
}
