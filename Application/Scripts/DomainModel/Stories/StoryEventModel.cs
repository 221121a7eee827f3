/*
 * Describes an event's story as a whole: its name, its period and its picture paths. It keeps no
 * progress of its own; whether it is new is asked of its paragraphs, which are assigned after
 * construction together with the optional event.
 */
namespace Pelso.DomainModel;

public sealed class StoryEventModel(MEventStory mEventStory, string eventStoryName) : DomainModelBase<StoryEventModel>
{
    public override long ID => EventStoryId;
    public long EventStoryId => mEventStory.EventStoryId;
    public string EventStoryName => eventStoryName;
    public DateTimeOffset StartDate => mEventStory.StartDate;
    public DateTimeOffset EndDate => mEventStory.EndDate;
    /// <summary>
    /// Computed at each read, so it turns false once no paragraph is left in the state CanRead.
    /// </summary>
    public bool IsNew => StoryEventParagraphModelCollection.ExistsNewParagraphModel();

    public IEventModel? EventModel { get; set; }
    public StoryEventParagraphModelCollection StoryEventParagraphModelCollection { get; set; } = [];

    public string GetPanelStory04_01Path() => PelsoPathGetter.GetPanelStory04_01Path(EventStoryId);
    public string GetPanelStory04_02Path() => PelsoPathGetter.GetPanelStory04_02Path(EventStoryId);
    public string GetEventLogoPath() => PelsoPathGetter.GetEventLogoPath(EventStoryId);
}

public sealed class StoryEventModelCollection : DomainModelCollectionBase<StoryEventModel, StoryEventModelCollection>;

public static class StoryEventModelCollectionUtil
{
    public static StoryEventModelCollection ToCollection(this IEnumerable<StoryEventModel> models) => [.. models];
}
