namespace Pelso.Scene.Story.StorySelect;

/// <summary>A place in a list, which shows a story or the card above some.</summary>
public sealed class StoryRowCell : Component
{
    [Field] StorySelectPanelStory _story = null!;
    [Field] StorySelectCharaPanelTitle _card = null!;

    public void Show(StoryList list, IStoryRow row)
    {
        _story.Object.SetActive(row is StoryEntry);
        _card.Object.SetActive(row is CardFold);
        if (row is CardFold fold) _card.SetModel(list, fold);
        else _story.SetModel(list, (StoryEntry)row);
    }
}
