namespace Api.App.Classes.Item;

public static class ItemApi
{
    public static readonly ApiEndpoint<HistoryResponse> History = new("/api/item/history");
}
