namespace Api.App.Classes.StoryMain;

public static class StoryMainApi
{
    public static readonly ApiEndpoint<UpdateRequest, UpdateResponse> Update = new("/api/storymain/update");
}
