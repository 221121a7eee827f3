/*
 * Joins the master row of one event story paragraph with the player's row, and lets the base class
 * derive the reading states from the two fields it takes over. The collection picks out the
 * paragraphs of one event story and tells whether one is new, which StoryEventModel uses for its
 * own mark.
 */
namespace Pelso.DomainModel;

public sealed class StoryEventParagraphModel(
    MEventStoryParagraph mEventStoryParagraph, UEventStoryParagraph? uEventStoryParagraph, string paragraphName)
    : StoryParagraphModelBase<StoryEventParagraphModel>(Progress(uEventStoryParagraph), paragraphName)
{
    public override long ID => EventStoryParagraphId;
    public long EventStoryParagraphId => mEventStoryParagraph.EventStoryParagraphId;
    public long EventStoryId => mEventStoryParagraph.EventStoryId;
    public override int Paragraph => mEventStoryParagraph.Paragraph;
    public override int OpenCondition => mEventStoryParagraph.OpenCondition;

    /// <summary>
    /// Null until it is assigned after construction, despite the non-nullable type; set it before
    /// reading it.
    /// </summary>
    public StoryEventModel StoryEventModel { get; set; } = null!;

    public void SetUEventStoryParagraph(UEventStoryParagraph? row) => SetProgress(Progress(row));

    /// <summary>
    /// Built from the event story's ID and the paragraph number, not from this paragraph's own ID.
    /// </summary>
    public override string GetAdvScriptPath() => PelsoPathGetter.GetAdvS03Path(EventStoryId, Paragraph);
    public INotificationInfo GetNotificationInfo() => new NotificationInfo(CNotificationContentId.StoryOpenEventStory, this);

    static StoryProgress? Progress(UEventStoryParagraph? row) => row == null ? null : new(row.ReadState, row.IsFavorite);
}

public sealed class StoryEventParagraphModelCollection
    : DomainModelCollectionBase<StoryEventParagraphModel, StoryEventParagraphModelCollection>
{
    public StoryEventParagraphModelCollection FilterByEventStoryId(long eventStoryId) => FindAll(m => m.EventStoryId == eventStoryId);
    public bool ExistsNewParagraphModel() => Exists(m => m.IsNew);
}

public static class StoryEventParagraphModelCollectionUtil
{
    public static StoryEventParagraphModelCollection ToCollection(this IEnumerable<StoryEventParagraphModel> models) => [.. models];
}
