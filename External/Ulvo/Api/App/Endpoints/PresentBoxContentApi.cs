namespace Api.App.Classes.PresentBoxContent;

public static class PresentBoxContentApi
{
    public static readonly ApiEndpoint<ListResponse> List = new("/api/presentboxcontent/list");
    public static readonly ApiEndpoint<GetRequest, GetResponse> Get = new("/api/presentboxcontent/get");
    public static readonly ApiEndpoint<HistoryResponse> History = new("/api/presentboxcontent/history");
}
