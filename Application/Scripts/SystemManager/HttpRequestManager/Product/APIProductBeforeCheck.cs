/*
 * Checks a purchase by its delivery id and price, with one endpoint per store, and reads the
 * outcome from whether an error came back.
 */
using Api.App.Classes.Shop;

namespace Pelso.SystemManager.HttpRequest.Product;

/// <summary>Asks whether the player may buy it. Nothing changes.</summary>
public static class APIProductBeforeCheck
{
    public sealed record Result(bool IsOver);

    /// <summary>
    /// Takes the Android path without looking at the platform; the iOS check has to be called by
    /// its own class.
    /// </summary>
    public static Task<Result> Request(ProductModel productModel, int price, CancellationToken token) =>
        APIProductBeforeCheckAndroid.Request(productModel, price, token);
}

public static class APIProductBeforeCheckAndroid
{
    /// <summary>
    /// An error that TrySend hands back means IsOver, whatever its codes.
    /// </summary>
    public static async Task<APIProductBeforeCheck.Result> Request(ProductModel productModel, int price, CancellationToken token) =>
        new((await ShopApi.Checkandroid.TrySend(new() { ProductDeliveryId = productModel.ProductDeliveryId, Price = price }, token)).Error != null);
}

public static class APIProductBeforeCheckiOS
{
    public static async Task<APIProductBeforeCheck.Result> Request(ProductModel productModel, int price, CancellationToken token) =>
        new((await ShopApi.Checkios.TrySend(new() { ProductDeliveryId = productModel.ProductDeliveryId, Price = price }, token)).Error != null);
}
