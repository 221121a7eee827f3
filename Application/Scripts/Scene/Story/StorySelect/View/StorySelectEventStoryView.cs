namespace Pelso.Scene.Story.StorySelect;

public sealed class StorySelectEventStoryView : StorySelectPageView
{
    [Field] OskorImage _eventImage = null!, _logo = null!;
    [Field] StoryList _list = null!;

    protected override void Wire() => _list.Init(Facilitator, () => Data.StoryEventModel!.StoryEventParagraphModelCollection.Select(StoryEntry.Of));

    protected override Task Fill(CancellationToken cancellationToken)
    {
        var (story, pictures) = (Data.StoryEventModel!, Facilitator.Model<StorySelectEventPanelModel>());
        _eventImage.Sprite = pictures.GetEventStoryPanelSprite(story.EventStoryId);
        _logo.Sprite = pictures.GetEventLogoSprite(story.EventStoryId);
        _list.Open(story);
        return Task.CompletedTask;
    }
}
