/*
 * Sends purchase receipts for both stores, with or without a product model at hand. The Reverify
 * classes only make the call and need no model; the Verify classes go through them and then
 * refresh the model that was bought.
 */
using Api.App.Classes.Shop;

namespace Pelso.SystemManager.HttpRequest.Product;

/// <summary>Hands a receipt to the server, which gives the goods.</summary>
public static class APIProductReverifyAndroid
{
    public sealed record Result(string? PurchaseToken);

    public static async Task<Result> Request(string purchaseData, string signature, CancellationToken token) =>
        new((await ShopApi.Verifyandroid.Call(new() { PurchaseData = purchaseData, Signature = signature }, token)).PurchaseToken);
}

public static class APIProductReverifyiOS
{
    public static Task Request(string receipt, CancellationToken token) => ShopApi.Verifyios.Call(new() { Receipt = receipt }, token);
}

/// <summary>Also brings the offer up to date, which no store of models holds.</summary>
public static class APIProductVerifyAndroid
{
    public sealed record Result(string? PurchaseToken);

    public static async Task<Result> Request(ProductModel productModel, string purchaseData, string signature, CancellationToken token)
    {
        // Must end before Refresh, which would otherwise read the state from before the purchase.
        // If it throws, the model stays as it was.
        var result = await APIProductReverifyAndroid.Request(purchaseData, signature, token);
        Refresh(productModel);
        return new(result.PurchaseToken);
    }

    /// <summary>
    /// Shared by both stores. It changes the caller's own model, so whoever holds that instance
    /// sees the new state.
    /// </summary>
    internal static void Refresh(ProductModel bought)
    {
        bought.SetUProductDelivery(ServerDataManager.GetUProductDelivery(bought.ProductDeliveryId));
        // Only a monthly pass has this second record to bring up to date.
        if (bought.ProductCategory == CProductCategory.MonthlyPass) bought.SetUMonthlyPass(ServerDataManager.GetUMonthlyPass());
    }
}

public static class APIProductVerifyiOS
{
    public static async Task Request(ProductModel productModel, string receipt, CancellationToken token)
    {
        await APIProductReverifyiOS.Request(receipt, token);
        APIProductVerifyAndroid.Refresh(productModel);
    }
}
