namespace Api.App.Classes.Move;

public static class MoveApi
{
    public static readonly ApiEndpoint<LimeResponse> Lime = new("/api/move/lime");
    public static readonly ApiEndpoint<LinkageResponse> Linkage = new("/api/move/linkage");
    public static readonly ApiEndpoint<XResponse> X = new("/api/move/x");
}
