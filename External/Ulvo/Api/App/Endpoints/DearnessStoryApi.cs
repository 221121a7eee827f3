namespace Api.App.Classes.DearnessStory;

public static class DearnessStoryApi
{
    public static readonly ApiEndpoint<UpdateRequest, UpdateResponse> Update = new("/api/dearnessstory/update");
}
