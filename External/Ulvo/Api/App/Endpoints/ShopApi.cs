namespace Api.App.Classes.Shop;

public static class ShopApi
{
    public static readonly ApiEndpoint<CheckandroidRequest, CheckandroidResponse> Checkandroid = new("/api/shop/checkandroid", (493, 3));
    public static readonly ApiEndpoint<CheckiosRequest, CheckiosResponse> Checkios = new("/api/shop/checkios", (493, 3));
    public static readonly ApiEndpoint<VerifyandroidRequest, VerifyandroidResponse> Verifyandroid = new("/api/shop/verifyandroid");
    public static readonly ApiEndpoint<VerifyiosRequest, VerifyiosResponse> Verifyios = new("/api/shop/verifyios");
    public static readonly ApiEndpoint<HistoryResponse> History = new("/api/shop/history");
}
