namespace Api.App.Classes.Chaostone;

public static class ChaostoneApi
{
    public static readonly ApiEndpoint<ChangeFavoriteRequest, ChangeFavoriteResponse> ChangeFavorite = new("/api/chaostone/changefavorite");
    public static readonly ApiEndpoint<ChangeLockRequest, ChangeLockResponse> ChangeLock = new("/api/chaostone/changelock");
    public static readonly ApiEndpoint<ChangeRentalRequest, ChangeRentalResponse> ChangeRental = new("/api/chaostone/changerental");
    public static readonly ApiEndpoint<SellRequest, SellResponse> Sell = new("/api/chaostone/sell");
}
