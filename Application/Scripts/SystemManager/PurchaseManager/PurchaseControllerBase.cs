using Pelso.Rules;
using Pelso.SystemManager.HttpRequest.Product;

namespace Pelso.SystemManager;

/// <summary>A purchase is confirmed to the store only when the server has given the goods.</summary>
public abstract class PurchaseControllerBase(LocalStore store) : IPurchaseManager
{
    HashSet<string> _productKeys = [];
    ProductModelCollection _models = [];

    /// <summary>None until the store has started.</summary>
    List<StoreReceipt>? _unfinished;

    public bool IsExistRestoreProduct => RestoreProduct != null;
    public bool IsPlayOver { get; private set; }

    StoreReceipt? RestoreProduct => _unfinished?.LastOrDefault();

    static long Buyer => DomainModelManager.GetUserStatusModel().OpenId;

    /// <returns>whether it is over a limit</returns>
    protected abstract Task<bool> BeforeCheck(ProductModel model, int price, CancellationToken cancellationToken);

    protected abstract Task ProductVerify(ProductModel model, StoreReceipt receipt, CancellationToken cancellationToken);

    protected virtual int GetOSProduct(decimal? localizedPrice, ProductModel model) => (int)(localizedPrice ?? 0);

    /// <summary>The store starts anew only when the set of products has changed.</summary>
    public async Task InitializeProduct(ProductModelCollection models, CancellationToken cancellationToken)
    {
        _models = models;
        var prices = models.DistinctBy(static model => model.ProductKey).ToDictionary(static model => model.ProductKey, static model => (decimal)model.TotalPrice);
        if (_productKeys.SetEquals(prices.Keys)) return;
        _unfinished = await store.Start(prices, Buyer, cancellationToken);
        _productKeys = [.. prices.Keys];
    }

    public int GetStorePrice(ProductModel model) => GetOSProduct(store.PriceOf(model.ProductKey), model);

    public async Task<bool> Purchase(ProductModel model, CancellationToken cancellationToken)
    {
        if (_unfinished == null) return false;
        IsPlayOver = await Check(model, cancellationToken);
        if (IsPlayOver || await store.Buy(model.ProductKey, Buyer, cancellationToken) is not { } receipt) return false;
        await Finish(model, receipt, cancellationToken);
        AdjustManager.SendPurchase(GetStorePrice(model));
        return true;
    }

    public async Task<bool> Restore(CancellationToken cancellationToken)
    {
        if (RestoreProduct is not { } receipt) return false;
        if (_models.Find(model => model.ProductKey == receipt.ProductKey) is { } model)
        {
            await Check(model, cancellationToken);
            await Finish(model, receipt, cancellationToken);
        }
        else
        {
            // The offer has ended since, but it has been paid.
            await APIProductReverifyiOS.Request(receipt.Seal(), cancellationToken);
            store.Confirm(receipt);
        }
        _unfinished!.Remove(receipt);
        return true;
    }

    async Task<bool> Check(ProductModel model, CancellationToken cancellationToken)
    {
        await APIProductBeforeCheck.Request(model, GetStorePrice(model), cancellationToken);
        return await BeforeCheck(model, GetStorePrice(model), cancellationToken);
    }

    async Task Finish(ProductModel model, StoreReceipt receipt, CancellationToken cancellationToken)
    {
        await ProductVerify(model, receipt, cancellationToken);
        store.Confirm(receipt);
    }
}

public sealed class PurchaseControllerAndroid(LocalStore store) : PurchaseControllerBase(store)
{
    protected override async Task<bool> BeforeCheck(ProductModel model, int price, CancellationToken token) =>
        (await APIProductBeforeCheckAndroid.Request(model, price, token)).IsOver;

    protected override Task ProductVerify(ProductModel model, StoreReceipt receipt, CancellationToken token)
    {
        var (json, signature) = receipt.Sign();
        return APIProductVerifyAndroid.Request(model, json, signature, token);
    }
}

public sealed class PurchaseControllerIOS(LocalStore store) : PurchaseControllerBase(store)
{
    protected override async Task<bool> BeforeCheck(ProductModel model, int price, CancellationToken token) =>
        (await APIProductBeforeCheckiOS.Request(model, price, token)).IsOver;

    protected override Task ProductVerify(ProductModel model, StoreReceipt receipt, CancellationToken token) =>
        APIProductVerifyiOS.Request(model, receipt.Seal(), token);
}

/// <summary>Shows the listed prices and sells nothing.</summary>
public sealed class PurchaseControllerEditor(LocalStore store) : PurchaseControllerBase(store)
{
    protected override async Task<bool> BeforeCheck(ProductModel model, int price, CancellationToken token)
    {
        await Frames.Next(token);
        return true;
    }

    protected override Task ProductVerify(ProductModel model, StoreReceipt receipt, CancellationToken token) => Task.CompletedTask;
    protected override int GetOSProduct(decimal? localizedPrice, ProductModel model) => model.TotalPrice;
}
