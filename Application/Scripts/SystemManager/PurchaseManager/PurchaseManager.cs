/*
 * Gives screens static calls for buying, restoring and pricing, each passed on to one store
 * controller, which Initialize must have created first.
 */
namespace Pelso.SystemManager;

/// <summary>Sales through the store, one at a time.</summary>
public sealed class PurchaseManager : SystemManagerBase<PurchaseManager>
{
    IPurchaseManager _controller = null!;

    public static bool IsExistRestoreProduct => Manager._controller.IsExistRestoreProduct;
    public static bool IsPayOver => Manager._controller.IsPlayOver;

    public async Task Initialize()
    {
        _controller = new PurchaseControllerAndroid(new(PelsoFileSystemUtility.SecretPath, Scene.Shop.StoreSheetDialog.Open));
        // The controller is already in its field while this waits, but SetReady comes only after
        // the services are up; if this throws or is cancelled, SetReady is not reached.
        await _controller.InitializeGamingServices(CancellationTokenOnDeleteSystem);
        SetReady(true);
    }

    public static Task InitializeProduct(ProductModelCollection models, CancellationToken token) => Manager._controller.InitializeProduct(models, token);
    public static Task<bool> Purchase(ProductModel model, CancellationToken token) => Manager._controller.Purchase(model, token);
    public static Task<bool> Restore(CancellationToken token) => Manager._controller.Restore(token);
    public static int GetStorePrice(ProductModel model) => Manager._controller.GetStorePrice(model);
}
