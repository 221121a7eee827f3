namespace Api.App.Classes.Info;

public static class InfoApi
{
    public static readonly ApiEndpoint<ConfigResponse> Config = new("/api/info/config");
    public static readonly ApiEndpoint<BasicResponse> Basic = new("/api/info/basic", (503, 1), (432, 1), (432, 3), (430, 2), (430, 3));
    public static readonly ApiEndpoint<LowResponse> Low = new("/api/info/low");
    public static readonly ApiEndpoint<EventResponse> Event = new("/api/info/event");
    public static readonly ApiEndpoint<ProductResponse> Product = new("/api/info/product");
}
