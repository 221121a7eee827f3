using Api.App.Classes.EventStory;

namespace Pelso.SystemManager.HttpRequest.Story;

/// <summary>Spends an item on a paragraph that was missed while its event ran.</summary>
public static class APIStoryOpenEvent
{
    public static Task Request(StoryEventParagraphModel paragraph, ItemModel item, CancellationToken cancellationToken) =>
        EventStoryApi.Open.Call(new() { EventStoryParagraphId = paragraph.EventStoryParagraphId, ItemId = item.ID }, cancellationToken);
}
