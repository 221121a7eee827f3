/*
 * Has Android purchases checked and verified by the server, taking the signed text and its
 * signature out of the payload.
 */
using System.Text.Json;
using Pelso.SystemManager.HttpRequest.Product;

namespace Pelso.SystemManager;

public sealed class PurchaseControllerAndroid(LocalStore store) : PurchaseControllerBase(store, StorePlatform.Android)
{
    /// <summary>
    /// The parameter names are the keys in the payload's JSON, matched by case, so renaming them
    /// would leave the values empty.
    /// </summary>
    sealed record ReceiptPayLoad(string json, string signature);

    protected override async Task<bool> BeforeCheck(CancellationToken token) =>
        (await APIProductBeforeCheckAndroid.Request(ProductModel!, Price, token)).IsOver;

    protected override Task ProductVerify(CancellationToken token)
    {
        var (json, signature) = JsonSerializer.Deserialize<ReceiptPayLoad>(Payload)!;
        // Without a model there is no offer to name, so the receipt goes alone.
        return ProductModel == null
            ? APIProductReverifyAndroid.Request(json, signature, token)
            : APIProductVerifyAndroid.Request(ProductModel, json, signature, token);
    }
}
