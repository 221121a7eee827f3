/*
 * Lists the paragraphs of one event under its picture and logo. The event is Data.StoryEventModel,
 * which StorySelectEventSelectView sets before it moves here; it must not be null.
 */
namespace Pelso.Scene.Story.StorySelect;

public sealed class StorySelectEventStoryView : StoryListView
{
    [Field] OskorImage _eventImage = null!, _logo = null!;

    protected override Task Fill(CancellationToken cancellationToken)
    {
        var (story, pictures) = (Data.StoryEventModel!, Facilitator.Model<StorySelectEventPanelModel>());
        _eventImage.Sprite = pictures.GetEventStoryPanelSprite(story.EventStoryId);
        _logo.Sprite = pictures.GetEventLogoSprite(story.EventStoryId);
        List.Open(story);
        return Task.CompletedTask;
    }

    protected override IEnumerable<IStoryRow> Stories() => Data.StoryEventModel!.StoryEventParagraphModelCollection.Select(StoryEntry.Of);
}
