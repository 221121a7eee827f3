namespace Pelso.SystemManager;

/// <summary>Sales through the platform's store.</summary>
public sealed class PurchaseManager : SystemManagerBase<PurchaseManager>
{
    public Task Initialize()
    {
        SetReady(true);
        return Task.CompletedTask;
    }
}
