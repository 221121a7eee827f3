/*
 * Gives shared code a read-only view of an event, so that EventBattleModel, for example, can refer
 * to its event without knowing the concrete class. ClassEventModel implements it and adds setters,
 * through which the linked models are filled in. Class id, loop points, boss ticket and battles
 * are not part of this view and need the concrete type.
 */
namespace Pelso.DomainModel;

public interface IEventModel
{
    long EventId { get; }
    string EventName { get; }
    string EventDetail { get; }
    CEventCategory EventCategory { get; }
    DateTimeOffset PreStartDate { get; }
    DateTimeOffset StartDate { get; }
    DateTimeOffset EndDate { get; }
    DateTimeOffset PostEndDate { get; }
    long EventDirectionId { get; }
    long EventStoryId { get; }
    long ExchangeStickerId { get; }
    int CurrentEventPt { get; }
    EventPtRewardModelCollection EventPtRewardModelCollection { get; }
    EventPtRewardLoopModelCollection EventPtRewardLoopModelCollection { get; }
    StoryEventModel? StoryEventModel { get; }
    StickerModel? ExchangeStickerModel { get; }
    EventSpecialEffectCardModelCollection SpecialEffectCardModelCollectionCategoryFirst { get; }
    EventSpecialEffectCardModelCollection SpecialEffectCardModelCollectionCategorySecond { get; }
    EventSpecialEffectCardModelCollection SpecialEffectCardModelCollectionCategoryThird { get; }
    EventSpecialEffectCardModelCollection SpecialEffectCardModelCollectionCategoryFourth { get; }
    EventSpecialEffectBattleLinkSkillModelCollection SpecialEffectBattleLinkSkillModelCollection { get; }
    EventSpecialEffectChaoskillModelCollection SpecialEffectChaoskillModelCollection { get; }

    /// <summary>
    /// The caller supplies the time, so use one value for this and GetRemainingTime to keep both
    /// answers consistent.
    /// </summary>
    bool IsOpen(DateTimeOffset now);
    TimeSpan GetRemainingTime(DateTimeOffset now);
}
