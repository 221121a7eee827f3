namespace Pelso.SystemManager;

public interface IPurchaseManager
{
    /// <summary>A purchase that was paid at an earlier start has not been delivered.</summary>
    bool IsExistRestoreProduct { get; }

    /// <summary>The server has refused the last purchase as over a limit.</summary>
    bool IsPlayOver { get; }

    Task InitializeProduct(ProductModelCollection models, CancellationToken cancellationToken);
    Task<bool> Purchase(ProductModel model, CancellationToken cancellationToken);
    Task<bool> Restore(CancellationToken cancellationToken);
    int GetStorePrice(ProductModel model);
}

/// <summary>Sales through the store, one at a time.</summary>
public sealed class PurchaseManager : SystemManagerBase<PurchaseManager>
{
    IPurchaseManager _controller = null!;

    public static bool IsExistRestoreProduct => Manager._controller.IsExistRestoreProduct;
    public static bool IsPayOver => Manager._controller.IsPlayOver;

    public Task Initialize()
    {
        _controller = new PurchaseControllerAndroid(new(Path.Combine(PelsoFileSystemUtility.SecretPath, "purchases.json"), Scene.Shop.StoreSheetDialog.Open));
        SetReady(true);
        return Task.CompletedTask;
    }

    public static Task InitializeProduct(ProductModelCollection models, CancellationToken token) => Manager._controller.InitializeProduct(models, token);
    public static Task<bool> Purchase(ProductModel model, CancellationToken token) => Manager._controller.Purchase(model, token);
    public static Task<bool> Restore(CancellationToken token) => Manager._controller.Restore(token);
    public static int GetStorePrice(ProductModel model) => Manager._controller.GetStorePrice(model);
}
