/*
 * Fetches the products on sale as models, and the player's purchases as plain records.
 */
using Api.App.Classes.Info;
using Api.App.Classes.Shop;

namespace Pelso.SystemManager.HttpRequest.Product;

public static class APIProductList
{
    public sealed record Result(bool IsMaintenance, ProductModelCollection ProductModelCollection);

    public static async Task<Result> Request(CancellationToken cancellationToken)
    {
        var response = await InfoApi.Product.Send(cancellationToken);
        // During maintenance the product tables are not touched, so they may be missing from the
        // answer. The collection is then empty and not null, and callers need IsMaintenance to
        // tell this from a shop without goods.
        return new(response.IsMaintenance,
            response.IsMaintenance
                ? [] : DomainModelManager.CreateProductModels(response.MProduct!, response.MProductDelivery!, response.MProductRewardContent!));
    }
}

public static class APIProductHistory
{
    public sealed record Result(List<ProductHistoryInfo> ProductHistoryInfoList);

    public sealed record ProductHistoryInfo(long LogNo, string ProductName, int TotalPrice, int DiamondPaid, int DiamondFree, DateTimeOffset InsDate);

    /// <summary>
    /// Copies the values out of each row, with an empty string for a missing name.
    /// </summary>
    public static async Task<Result> Request(CancellationToken cancellationToken) => new((await ShopApi.History.Send(cancellationToken)).UProductGetLog!
        .ConvertAll(static row => new ProductHistoryInfo(row.LogNo, row.NameString ?? "", row.TotalPrice, row.DiamondPaid, row.DiamondFree, row.InsDate)));
}
