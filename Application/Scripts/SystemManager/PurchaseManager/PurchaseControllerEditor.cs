/*
 * Takes prices from the models and has BeforeCheck refuse each purchase before the store is asked
 * to sell.
 */
namespace Pelso.SystemManager;

/// <summary>Shows the listed prices and sells nothing.</summary>
public sealed class PurchaseControllerEditor(LocalStore store) : PurchaseControllerBase(store, StorePlatform.Android)
{
    protected override async Task<bool> BeforeCheck(CancellationToken token)
    {
        await Frames.Next(token);
        // True means over a limit, so Purchase returns false with IsPlayOver set.
        return true;
    }

    protected override Task ProductVerify(CancellationToken token) => Task.CompletedTask;
    protected override int GetOSProduct(StoreProduct? product, ProductModel model) => model.TotalPrice;
}
