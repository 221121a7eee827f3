/*
 * Shows a panel for each event story from GetStoryEventModelCollectionAfterEvent. The pictures
 * come from a model without waiting, so Fill is done when it returns.
 */
namespace Pelso.Scene.Story.StorySelect;

public sealed class StorySelectEventSelectView : StorySelectPageView
{
    [Field] PanelList _panels = null!;

    protected override Task Fill(CancellationToken cancellationToken)
    {
        var pictures = Facilitator.Model<StorySelectEventPanelModel>();
        StoryEventModel[] stories = [.. DomainModelManager.GetStoryEventModelCollectionAfterEvent()];
        _panels.Show(stories, [.. stories.Select(story => pictures.GetEventSelectPanelSprite(story.EventStoryId))], NextStory, 0);
        return Task.CompletedTask;
    }

    Task NextStory(StoryEventModel story)
    {
        // Set before the move, because StorySelectEventStoryView reads it when it fills.
        Data.StoryEventModel = story;
        return Facilitator.SetMovePresenter(PresenterType.eventStory);
    }
}
