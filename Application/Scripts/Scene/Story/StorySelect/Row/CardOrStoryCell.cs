/*
 * Lets one recycled cell serve both kinds of row in a hero's list: it switches on the child that
 * fits the row, switches off the other and fills the first.
 */
namespace Pelso.Scene.Story.StorySelect;

/// <summary>A hero's story, or the card above some.</summary>
public sealed class CardOrStoryCell : StoryCell
{
    [Field] StorySelectPanelChrStory _story = null!;
    [Field] StorySelectCharaPanelTitle _card = null!;

    public override void Show(StoryList list, IStoryRow row)
    {
        _story.Object.SetActive(row is StoryEntry);
        _card.Object.SetActive(row is CardFold);
        if (row is CardFold fold) _card.SetModel(list, fold);
        else _story.Show(list, row);
    }
}
