/*
 * Takes a purchase from the limit check through the store to the server's verification, and leaves
 * the platform's own requests to the derived classes. InitializeProduct comes first, because
 * Purchase and Restore return false until the store has handed over its controller. Purchase runs
 * Check, the payment and Finish; Restore takes up a product that was paid earlier and ends in the
 * same Finish. The store answers through the listener methods, which leave their results in shared
 * fields, so there is room for only one purchase at a time.
 */
using System.Text.Json;
using Pelso.SystemManager.HttpRequest.Product;

namespace Pelso.SystemManager;

/// <summary>A purchase is confirmed to the store only when the server has given the goods.</summary>
public abstract class PurchaseControllerBase(LocalStore store, StorePlatform platform) : IPurchaseManager, IStoreListener
{
    LocalStore? _controller;
    List<string> _productKeys = [];
    /// <summary>
    /// The first is set by OnPurchaseFailed and reset before each payment. The second holds from
    /// the start of the store until the first payment and makes ProcessPurchase treat what arrives
    /// as a restore.
    /// </summary>
    bool _isCancel, _isInitializeRestore;
    List<LinkData> _linkDatas = [];

    sealed record LinkData(ProductModel ProductModel, StoreProduct? ProductData);

    /// <summary>The envelope of a receipt; what its payload holds differs between the platforms.</summary>
    protected sealed record Receipt(string Store, string TransactionID, string Payload);

    public bool IsExistRestoreProduct => RestoreProduct != null;
    public bool IsPlayOver { get; private set; }

    protected int Price { get; private set; }

    /// <summary>None while a purchase is restored whose offer has ended.</summary>
    protected ProductModel? ProductModel { get; private set; }

    /// <summary>
    /// Can be read only while ProductData is set, that is, from the store's answer until Finish
    /// clears it.
    /// </summary>
    protected string Payload => JsonSerializer.Deserialize<Receipt>(ProductData!.Receipt!)!.Payload;

    StoreProduct? ProductData { get; set; }
    StoreProduct? RestoreProduct { get; set; }

    public async Task InitializeGamingServices(CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        // A failure is only logged, so the caller goes on to InitializeProduct.
        try { await store.InitializeServices("production"); }
        catch (Exception fault) { Log.Warning($"the store's services have not started: {fault.Message}"); }
    }

    /// <summary>The store starts anew only when the set of products has changed.</summary>
    public async Task InitializeProduct(ProductModelCollection models, CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        List<string> keys = [.. models.Select(static model => model.ProductKey)];
        // The order of the keys does not count: a, b against b, a keeps the running store, while
        // a, b against a, c starts it anew.
        if (_productKeys.Count != keys.Count || !_productKeys.All(keys.Contains))
        {
            _productKeys = keys;
            (_controller, _isInitializeRestore) = (null, true);
            await store.Initialize(this, platform, models.Select(static model => new StoreProduct(model.ProductKey, model.TotalPrice)),
                DomainModelManager.GetUserStatusModel().OpenId).WaitAsync(cancellationToken);
        }
        // Each opening of the shop has models of its own, and a restore has to bring those up to date.
        _linkDatas = [.. models.Select(model => new LinkData(model, _controller?.WithID(model.ProductKey)))];
    }

    public int GetStorePrice(ProductModel model) => GetOSProduct(_controller?.WithID(model.ProductKey), model);

    /// <summary>
    /// False means that the store has not started, a limit was reached or the payment failed;
    /// IsPlayOver tells the limit apart.
    /// </summary>
    public async Task<bool> Purchase(ProductModel model, CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        if (_controller == null) return false;
        IsPlayOver = await Check(model, cancellationToken);
        if (IsPlayOver) return false;
        (_isCancel, _isInitializeRestore) = (false, false);
        await _controller.InitiatePurchase(model.ProductKey, cancellationToken).WaitAsync(cancellationToken);
        if (_isCancel) return false;
        await Finish(cancellationToken);
        // Reached only when Finish has succeeded, so a purchase that fails verification is not
        // reported.
        AdjustManager.SendPurchase(Price);
        return true;
    }

    public async Task<bool> Restore(CancellationToken cancellationToken)
    {
        cancellationToken.ThrowIfCancellationRequested();
        // The model is then sought by product id among the current offers. If none matches,
        // ProductModel is null, the check is skipped and ProductVerify takes its path without a
        // model.
        if (RestoreProduct == null || _controller == null) return false;
        (ProductData, ProductModel) = (RestoreProduct, _linkDatas.Find(link => link.ProductData?.Id == RestoreProduct.Id)?.ProductModel);
        // It has been paid, so neither a limit nor the end of its offer stops it.
        if (ProductModel != null) await Check(ProductModel, cancellationToken);
        await Finish(cancellationToken);
        // Cleared only after Finish, so a restore that failed on the way can be tried again.
        RestoreProduct = null;
        return true;
    }

    public void OnInitialized(LocalStore controller) => _controller = controller;

    public void OnInitializeFailed(string reason) => Log.Warning($"the store has not started: {reason}");

    public void ProcessPurchase(StoreProduct product)
    {
        if (_isInitializeRestore) RestoreProduct = product;
        else ProductData = product;
    }

    public void OnPurchaseFailed(string productId, string reason)
    {
        Log.Info($"{productId} was not bought: {reason}");
        _isCancel = true;
    }

    /// <returns>whether the product in hand is over a limit</returns>
    protected abstract Task<bool> BeforeCheck(CancellationToken cancellationToken);

    /// <summary>
    /// Finish confirms the purchase as soon as this completes, so a refusal has to arrive as an
    /// exception.
    /// </summary>
    protected abstract Task ProductVerify(CancellationToken cancellationToken);

    /// <summary>
    /// Decimals are cut off, so 120.9 becomes 120, and a product that the store does not know costs
    /// 0.
    /// </summary>
    protected virtual int GetOSProduct(StoreProduct? product, ProductModel model) => (int)(product?.LocalizedPrice ?? 0);

    async Task<bool> Check(ProductModel model, CancellationToken cancellationToken)
    {
        (ProductModel, Price) = (model, GetStorePrice(model));
        // BeforeCheck reads ProductModel and Price, so both are set before any request goes out.
        await APIProductBeforeCheck.Request(model, Price, cancellationToken);
        return await BeforeCheck(cancellationToken);
    }

    async Task Finish(CancellationToken cancellationToken)
    {
        // The order matters: if the verification throws, the purchase stays unconfirmed at the
        // store and is not lost. ProductData is needed by both steps and is therefore cleared
        // last.
        await ProductVerify(cancellationToken);
        _controller!.ConfirmPendingPurchase(ProductData!);
        ProductData = null;
    }
}
