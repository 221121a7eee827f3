/*
 * Models the bonus that an event gives to a chaos skill or to a link skill, in two parallel sets
 * of model, collection and helper. Each model wraps one master row, which ties an event id to a
 * skill id and a value. The skill models hold a collection of these, filter it by event and add
 * the value to their own before writing the text. The links to event and skill are set from
 * outside after construction.
 */
namespace Pelso.DomainModel;

/// <summary>What an event adds to a chaos skill.</summary>
public sealed class EventSpecialEffectChaoskillModel(MEventSpecialEffectChaoskill row, string detail)
    : DomainModelBase<EventSpecialEffectChaoskillModel>
{
    /// <summary>
    /// The id of the effect row; the same skill may have other rows for other events.
    /// </summary>
    public override long ID => EventSpecialEffectChaoskillId;
    public long EventSpecialEffectChaoskillId => row.EventSpecialEffectChaoskillId;
    public long EventId => row.EventId;
    public long ChaoskillId => row.ChaoskillId;
    /// <summary>
    /// In the unit of the skill it raises, since ChaoskillModel adds it to the level's value before
    /// formatting: 250 adds 2.5, or 250 for a drop bonus.
    /// </summary>
    public int EffectValue => row.SpecialEffectValue;
    public string DetailString => detail;

    /// <summary>
    /// Null until linked; filtering works without it, as it compares the ids in the row.
    /// </summary>
    public IEventModel? EventModel { get; set; }
    public ChaoskillModel? ChaoskillModel { get; set; }
}

public sealed class EventSpecialEffectChaoskillModelCollection
    : DomainModelCollectionBase<EventSpecialEffectChaoskillModel, EventSpecialEffectChaoskillModelCollection>
{
    /// <summary>
    /// Gives an empty collection when the event has no effect, which the skill reads as a bonus of
    /// 0.
    /// </summary>
    public EventSpecialEffectChaoskillModelCollection FilterByEventId(long eventId) => FindAll(m => m.EventId == eventId);
    public EventSpecialEffectChaoskillModelCollection FilterByChaoskillId(long chaoskillId) => FindAll(m => m.ChaoskillId == chaoskillId);
}

public static class EventSpecialEffectChaoskillModelCollectionUtil
{
    public static EventSpecialEffectChaoskillModelCollection ToCollection(this IEnumerable<EventSpecialEffectChaoskillModel> models) => [.. models];
}

/// <summary>What an event adds to a link skill.</summary>
public sealed class EventSpecialEffectBattleLinkSkillModel(MEventSpecialEffectBattleLinkSkill row, string detail)
    : DomainModelBase<EventSpecialEffectBattleLinkSkillModel>
{
    public override long ID => EventSpecialEffectBattleLinkSkillId;
    public long EventSpecialEffectBattleLinkSkillId => row.EventSpecialEffectBattleLinkSkillId;
    public long EventId => row.EventId;
    public long BattleLinkSkillId => row.BattleLinkSkillId;
    /// <summary>
    /// Added to the EffectValue of the link skill, so likewise in hundredths: 250 adds 2.5.
    /// </summary>
    public int EffectValue => row.SpecialEffectValue;
    public string DetailString => detail;

    /// <summary>
    /// Null until linked, as is the skill below.
    /// </summary>
    public IEventModel? EventModel { get; set; }
    public BattleLinkSkillModel? BattleLinkSkillModel { get; set; }
}

public sealed class EventSpecialEffectBattleLinkSkillModelCollection
    : DomainModelCollectionBase<EventSpecialEffectBattleLinkSkillModel, EventSpecialEffectBattleLinkSkillModelCollection>
{
    /// <summary>
    /// BattleLinkSkillModel expects exactly one match here and otherwise counts no bonus.
    /// </summary>
    public EventSpecialEffectBattleLinkSkillModelCollection FilterByEventId(long eventId) => FindAll(m => m.EventId == eventId);

    public EventSpecialEffectBattleLinkSkillModelCollection FilterByBattleLinkSkillId(long battleLinkSkillId) =>
        FindAll(m => m.BattleLinkSkillId == battleLinkSkillId);
}

public static class EventSpecialEffectBattleLinkSkillModelCollectionUtil
{
    public static EventSpecialEffectBattleLinkSkillModelCollection ToCollection(this IEnumerable<EventSpecialEffectBattleLinkSkillModel> models) =>
        [.. models];
}
