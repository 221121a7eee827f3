namespace Pelso.SystemManager;

public interface IPurchaseManager
{
    /// <summary>A purchase that was paid at an earlier start has not been delivered.</summary>
    bool IsExistRestoreProduct { get; }

    /// <summary>The server has refused the last purchase as over a limit.</summary>
    bool IsPlayOver { get; }

    Task InitializeGamingServices(CancellationToken cancellationToken);
    Task InitializeProduct(ProductModelCollection models, CancellationToken cancellationToken);
    Task<bool> Purchase(ProductModel model, CancellationToken cancellationToken);
    Task<bool> Restore(CancellationToken cancellationToken);
    int GetStorePrice(ProductModel model);
}
