namespace Pelso.Scene.Story.StorySelect;

/// <summary>A paragraph of an event's story, which an item can open on the spot.</summary>
public sealed class StorySelectPanelEventStory : StoryRowPanel
{
    protected override async Task Choose()
    {
        var story = Story;
        await base.Choose();
        if (story is { IsLock: true, Model: StoryEventParagraphModel { IsLock: false } }) List.UpdatePanel();
    }
}
