namespace Api.App.Classes.StorySelect;

public static class StorySelectApi
{
    public static readonly ApiEndpoint<ChangeRequest, ChangeResponse> Change = new("/api/storyselect/change");
}
