using System.Security.Cryptography;
using System.Text.Json;
using Pelso.Rules;

namespace Pelso.SystemManager;

/// <summary>The game's own store. It asks for no payment data, uses no network and moves no money.</summary>
/// <param name="sheet">asks how the purchase of that price is to end</param>
public sealed class LocalStore(string folder, Func<decimal, CancellationToken, Task<StoreOutcome>> sheet)
{
    readonly PendingPurchases _pending = new(Path.Combine(folder, "purchases.json"));
    Dictionary<string, StoreProduct> _products = [];
    IStoreListener _listener = null!;
    StorePlatform _platform;
    string _name = "pelso";
    long _buyer;

    /// <param name="environment">is named in every receipt</param>
    public Task InitializeServices(string environment)
    {
        _name = $"pelso.{environment}";
        return Work.Run(() => Directory.CreateDirectory(folder));
    }

    /// <summary>Delivers the buyer's unconfirmed purchases, the oldest first, before it reports that it is ready.</summary>
    public async Task Initialize(IStoreListener listener, StorePlatform platform, IEnumerable<StoreProduct> consumables, long buyer)
    {
        (_listener, _platform, _buyer) = (listener, platform, buyer);
        _products = consumables.DistinctBy(static product => product.Id).ToDictionary(static product => product.Id);
        await Frames.Next();
        List<StoreReceipt> unconfirmed = [];
        if (Fault(() => unconfirmed = _pending.Read()) is { } fault)
        {
            listener.OnInitializeFailed(fault);
            return;
        }
        foreach (var receipt in unconfirmed.Where(receipt => receipt.Buyer == buyer)) Deliver(receipt);
        listener.OnInitialized(this);
    }

    public StoreProduct? WithID(string productId) => _products.GetValueOrDefault(productId);

    public async Task InitiatePurchase(string productId, CancellationToken cancellationToken)
    {
        await Frames.Next(cancellationToken);
        var outcome = WithID(productId) is { } product ? await sheet(product.LocalizedPrice, cancellationToken) : StoreOutcome.Fail;
        var receipt = new StoreReceipt(BitConverter.ToInt64(RandomNumberGenerator.GetBytes(sizeof(long))) & long.MaxValue, productId, _buyer);
        var fault = outcome is StoreOutcome.Pay or StoreOutcome.PayAndLose ? Fault(() => _pending.Add(receipt)) : null;
        if (outcome == StoreOutcome.Pay && fault == null) Deliver(receipt);
        else _listener.OnPurchaseFailed(productId, fault ?? outcome.ToString());
    }

    /// <summary>One that cannot be struck off comes again at the next start, and then gives nothing.</summary>
    public void ConfirmPendingPurchase(StoreProduct product)
    {
        if (Fault(() => _pending.Remove(product.TransactionId)) is { } fault) Log.Warning($"a purchase stays pending: {fault}");
    }

    void Deliver(StoreReceipt receipt)
    {
        var (json, signature) = receipt.Sign();
        var payload = _platform == StorePlatform.Android ? JsonSerializer.Serialize(new { json, signature }) : receipt.Seal();
        var text = JsonSerializer.Serialize(new { Store = _name, TransactionID = $"{receipt.TransactionId}", Payload = payload });
        _listener.ProcessPurchase(new(receipt.ProductKey, WithID(receipt.ProductKey)?.LocalizedPrice ?? 0, receipt.TransactionId, text));
    }

    static string? Fault(Action work)
    {
        try { work(); }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException) { return fault.Message; }
        return null;
    }
}
