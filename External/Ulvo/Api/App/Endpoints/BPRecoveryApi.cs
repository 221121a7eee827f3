namespace Api.App.Classes.BPRecovery;

public static class BPRecoveryApi
{
    public static readonly ApiEndpoint<ItemRequest, ItemResponse> Item = new("/api/bprecovery/item");
    public static readonly ApiEndpoint<DiamondRequest, DiamondResponse> Diamond = new("/api/bprecovery/diamond");
}
