using System.Globalization;

namespace Pelso.Scene.Story.StorySelect;

public sealed class StorySelectEventSelectView : StorySelectPageView
{
    [Field] PanelList _panels = null!;

    protected override Task Fill(CancellationToken cancellationToken)
    {
        var pictures = Facilitator.Model<StorySelectEventPanelModel>();
        _panels.Show([.. DomainModelManager.GetStoryEventModelCollectionAfterEvent().Select(story => new PanelContent(
            pictures.GetEventSelectPanelSprite(story.EventStoryId),
            story.StartDate.ToOffset(Clock.Now.Offset).ToString("yyyy/MM/dd", CultureInfo.InvariantCulture),
            story.IsNew, () => NextStory(story)) { IsLock = story.StoryEventParagraphModelCollection.All(static paragraph => paragraph.IsLock) })]);
        return Task.CompletedTask;
    }

    void NextStory(StoryEventModel story)
    {
        Data.StoryEventModel = story;
        Facilitator.SetMovePresenter(PresenterType.eventStory);
    }
}
