namespace Pelso.Scene.Story.StorySelect;

/// <summary>A place in a list of stories, used again for whatever scrolls into view.</summary>
public abstract class StoryCell : Component
{
    public abstract void Show(StoryList list, IStoryRow row);
}
