/*
 * Brings together the class row, the general event row, the player's row and the texts of one
 * event, and exposes them to shared event code through IEventModel. Dates and linked ids come from
 * the general row, points from the player's row. The linked models and collections are not loaded
 * here: they start null or empty and are assigned from outside. The collection then finds an event
 * by its event, story or class-event id.
 */
namespace Pelso.DomainModel;

/// <summary>A timed event of one class: battles earn points, and points earn rewards.</summary>
public sealed class ClassEventModel(MEventClass mEventClass, MEvent mEvent, UEvent? uEvent, string eventName, string eventDetail)
    : DomainModelBase<ClassEventModel>, IEventModel
{
    /// <summary>
    /// This is the class-event id, not EventId; battles and point rewards refer to EventId, so the
    /// two must not be mixed up.
    /// </summary>
    public override long ID => EventClassId;
    public long EventClassId => mEventClass.EventClassId;
    public long EventId => mEventClass.EventId;
    public long ClassId => mEventClass.ClassId;
    public string EventName => eventName;
    public string EventDetail => eventDetail;
    public CEventCategory EventCategory => CEventCategory.Class;
    public DateTimeOffset PreStartDate => mEvent.PreStartDate;
    public DateTimeOffset StartDate => mEvent.StartDate;
    public DateTimeOffset EndDate => mEvent.EndDate;
    public DateTimeOffset PostEndDate => mEvent.PostEndDate;
    public long EventDirectionId => mEvent.EventDirectionId;
    public long EventStoryId => mEvent.EventStoryId;
    public long ExchangeStickerId => mEvent.ExchangeStickerId;
    public long BossTicketItemId => mEvent.BossTicketItemId;
    public int LoopPt => mEvent.LoopPt;
    /// <summary>
    /// Without a player's row the event counts as not yet played, with zero points.
    /// </summary>
    public int CurrentEventPt => uEvent?.EventPt ?? 0;
    public int BonusBattleOccurrenceProbability => uEvent?.BonusBattleOccurrenceProbability ?? 0;

    /// <summary>
    /// These links start as null or empty collections, so an empty collection may mean that the
    /// link has not been set yet, not that the event has none.
    /// </summary>
    public ClassModel? ClassModel { get; set; }
    public EventPtRewardModelCollection EventPtRewardModelCollection { get; set; } = [];
    public EventPtRewardLoopModelCollection EventPtRewardLoopModelCollection { get; set; } = [];
    public StoryEventModel? StoryEventModel { get; set; }
    public EventBattleModelCollection EventBattleModelCollection { get; set; } = [];
    public StickerModel? ExchangeStickerModel { get; set; }
    public ItemModel? BossTicketItemModel { get; set; }
    public EventSpecialEffectCardModelCollection SpecialEffectCardModelCollectionCategoryFirst { get; set; } = [];
    public EventSpecialEffectCardModelCollection SpecialEffectCardModelCollectionCategorySecond { get; set; } = [];
    public EventSpecialEffectCardModelCollection SpecialEffectCardModelCollectionCategoryThird { get; set; } = [];
    public EventSpecialEffectCardModelCollection SpecialEffectCardModelCollectionCategoryFourth { get; set; } = [];
    public EventSpecialEffectBattleLinkSkillModelCollection SpecialEffectBattleLinkSkillModelCollection { get; set; } = [];
    public EventSpecialEffectChaoskillModelCollection SpecialEffectChaoskillModelCollection { get; set; } = [];

    public void SetUEvent(UEvent? row) => uEvent = row;

    /// <summary>
    /// Only StartDate and EndDate count; the time from PreStartDate to the start and from the end
    /// to PostEndDate is left to the caller.
    /// </summary>
    public bool IsOpen(DateTimeOffset now) => now.IsWithin(StartDate, EndDate);
    /// <summary>
    /// Turns negative once the event is over: an end at 12:00 asked at 13:00 gives minus one hour,
    /// so check IsOpen before showing it.
    /// </summary>
    public TimeSpan GetRemainingTime(DateTimeOffset now) => EndDate - now;

    public string GetGetEventBgPath() => PelsoPathGetter.GetEventBgPath(EventId);
    public string GetLogoEventPath() => PelsoPathGetter.GetEventLogoPath(EventId);
}

public sealed class ClassEventModelCollection : DomainModelCollectionBase<ClassEventModel, ClassEventModelCollection>
{
    public ClassEventModel? FindByEventId(long eventId) => Find(m => m.EventId == eventId);
    public ClassEventModel? FindByEventStoryId(long eventStoryId) => Find(m => m.EventStoryId == eventStoryId);
    /// <summary>
    /// Can use the lookup by ID because ID is EventClassId here.
    /// </summary>
    public ClassEventModel? FindByEventClassId(long eventClassId) => FindById(eventClassId);
}

public static class EventClassModelCollectionUtil
{
    public static ClassEventModelCollection ToCollection(this IEnumerable<ClassEventModel> models) => [.. models];
}
