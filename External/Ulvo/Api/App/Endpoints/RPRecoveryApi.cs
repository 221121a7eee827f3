namespace Api.App.Classes.RPRecovery;

public static class RPRecoveryApi
{
    public static readonly ApiEndpoint<ItemRequest, ItemResponse> Item = new("/api/rprecovery/item");
    public static readonly ApiEndpoint<DiamondRequest, DiamondResponse> Diamond = new("/api/rprecovery/diamond", (432, 11));
}
