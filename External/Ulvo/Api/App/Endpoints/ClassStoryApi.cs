namespace Api.App.Classes.ClassStory;

public static class ClassStoryApi
{
    public static readonly ApiEndpoint<UpdateRequest, UpdateResponse> Update = new("/api/classstory/update");
}
