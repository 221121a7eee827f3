namespace Api.App.Classes.EventStory;

public static class EventStoryApi
{
    public static readonly ApiEndpoint<UpdateRequest, UpdateResponse> Update = new("/api/eventstory/update");
    public static readonly ApiEndpoint<OpenRequest, OpenResponse> Open = new("/api/eventstory/open");
}
