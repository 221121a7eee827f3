namespace Api.App.Classes.Honor;

public static class HonorApi
{
    public static readonly ApiEndpoint<CheckResponse> Check = new("/api/honor/check");
}
