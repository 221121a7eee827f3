/*
 * Builds the models for chaoskills, battle link skills, research part skills and the event effects
 * that strengthen the first two, and gives static read access to them. Rows are joined into models
 * first, and a link function then connects skills and event effects in both directions, the skill
 * through its list of effect ids and the effect through its skill id. The models are made from All
 * rows only, and there are no update methods here, unlike for the kinds that carry player rows.
 */
namespace Pelso.SystemManager;

internal sealed partial class ModelStore
{
    /// <summary>
    /// A chaoskill has one row of effect values, but may have several targets, trigger conditions
    /// and event effects, which are grouped by ChaoskillId. When linking, OfType removes the nulls
    /// that Find returns for unknown ids: if the list holds 4 and 9 and only 4 has a model, the
    /// collection contains just that one.
    /// </summary>
    public ModelSet<ChaoskillModel, ChaoskillModelCollection> Chaoskill { get; } = new(
        rows =>
        {
            var values = rows.By((MChaoskillEffectValue v) => v.ChaoskillId);
            var targets = rows.Groups((MChaoskillEffectTarget t) => t.ChaoskillId);
            var conditions = rows.Groups((MChaoskillTriggerCondition c) => c.ChaoskillId);
            var eventEffects = rows.Groups((MEventSpecialEffectChaoskill e) => e.ChaoskillId);
            return rows.All<MChaoskill>().Select(m => new ChaoskillModel(
                m, values.Need(m.ChaoskillId), [.. targets[m.ChaoskillId]], [.. conditions[m.ChaoskillId]], [.. eventEffects[m.ChaoskillId]],
                rows.Text(m.NameStringId), rows.Text(m.DetailStringId)));
        },
        (all, m) => m.EventSpecialEffectChaoskillModelCollection = m.EventSpecialEffectChaoskillIdList
            .Select(all.EventSpecialEffectChaoskill.Find).OfType<EventSpecialEffectChaoskillModel>().ToCollection());

    /// <summary>
    /// An event effect has only a detail text and no name of its own. Its skill and event are
    /// attached by linking.
    /// </summary>
    public ModelSet<EventSpecialEffectChaoskillModel, EventSpecialEffectChaoskillModelCollection> EventSpecialEffectChaoskill { get; } = new(
        rows => rows.All<MEventSpecialEffectChaoskill>().Select(m => new EventSpecialEffectChaoskillModel(m, rows.Text(m.DetailStringId))),
        (all, m) =>
        {
            // The event is searched by EventId through the collection, not with the set's own
            // Find, which the skill on the next line uses.
            m.EventModel = all.ClassEvent.All.FindByEventId(m.EventId);
            m.ChaoskillModel = all.Chaoskill.Find(m.ChaoskillId);
        });

    /// <summary>
    /// Built in the same way as chaoskills, with only the event effects grouped. The player's
    /// characters play no part in building; they are matched later by the filters in
    /// DomainModelManager.
    /// </summary>
    public ModelSet<BattleLinkSkillModel, BattleLinkSkillModelCollection> BattleLinkSkill { get; } = new(
        rows =>
        {
            var eventEffects = rows.Groups((MEventSpecialEffectBattleLinkSkill e) => e.BattleLinkSkillId);
            return rows.All<MBattleLinkSkill>().Select(m => new BattleLinkSkillModel(
                m, [.. eventEffects[m.BattleLinkSkillId]], rows.Text(m.NameStringId), rows.Text(m.DetailStringId)));
        },
        (all, m) =>
        {
            // There are four character slots, and each link may be null, so code that reads them
            // must allow for a slot without a character.
            m.CharaModel1 = all.Chara.Find(m.CharaId1);
            m.CharaModel2 = all.Chara.Find(m.CharaId2);
            m.CharaModel3 = all.Chara.Find(m.CharaId3);
            m.CharaModel4 = all.Chara.Find(m.CharaId4);
            // Ids without a model are left out here as well, so this collection can be shorter
            // than the id list.
            m.EventSpecialEffectBattleLinkSkillModelCollection = m.EventSpecialEffectBattleLinkSkillIdList
                .Select(all.EventSpecialEffectBattleLinkSkill.Find).OfType<EventSpecialEffectBattleLinkSkillModel>().ToCollection();
        });

    /// <summary>
    /// The counterpart of the chaoskill event effects. The effect points back at its skill, so both
    /// models must be in the store before either link can be resolved.
    /// </summary>
    public ModelSet<EventSpecialEffectBattleLinkSkillModel, EventSpecialEffectBattleLinkSkillModelCollection> EventSpecialEffectBattleLinkSkill { get; } =
        new(
            rows => rows.All<MEventSpecialEffectBattleLinkSkill>().Select(
                m => new EventSpecialEffectBattleLinkSkillModel(m, rows.Text(m.DetailStringId))),
            (all, m) =>
            {
                m.EventModel = all.ClassEvent.All.FindByEventId(m.EventId);
                m.BattleLinkSkillModel = all.BattleLinkSkill.Find(m.BattleLinkSkillId);
            });

    /// <summary>
    /// Needs only its own row and two texts. Since it refers to no other model, the link function
    /// is left out.
    /// </summary>
    public ModelSet<ResearchPartSkillModel, ResearchPartSkillModelCollection> ResearchPartSkill { get; } = new(
        rows => rows.All<MResearchPartSkill>().Select(m => new ResearchPartSkillModel(m, rows.Text(m.NameStringId), rows.Text(m.DetailStringId))));
}

public sealed partial class DomainModelManager
{
    public static ChaoskillModelCollection AllChaoskillModelCollection => Models.Chaoskill.All;
    /// <summary>
    /// The result is null when no chaoskill has this id, so callers have to check it.
    /// </summary>
    public static ChaoskillModel? GetChaoskillModel(long chaoskillId) => AllChaoskillModelCollection.FindById(chaoskillId);
    public static ChaoskillModelCollection GetAllChaoskillModelCollection() => [.. AllChaoskillModelCollection];

    public static EventSpecialEffectChaoskillModelCollection AllEventSpecialEffectChaoskillModelCollection => Models.EventSpecialEffectChaoskill.All;
    /// <summary>
    /// The id is that of the effect itself, not of the chaoskill it belongs to; for the latter, go
    /// through the chaoskill's own collection.
    /// </summary>
    public static EventSpecialEffectChaoskillModel? GetEventSpecialEffectChaoskillModel(long id) => AllEventSpecialEffectChaoskillModelCollection.FindById(id);
    public static EventSpecialEffectChaoskillModelCollection GetAllEventSpecialEffectChaoskillModelCollection() =>
        [.. AllEventSpecialEffectChaoskillModelCollection];

    public static BattleLinkSkillModelCollection AllBattleLinkSkillModelCollection => Models.BattleLinkSkill.All;
    public static BattleLinkSkillModel? GetBattleLinkSkillModel(long battleLinkSkillId) => AllBattleLinkSkillModelCollection.FindById(battleLinkSkillId);
    /// <summary>
    /// The new collection can be reordered or filtered freely, but the models in it are shared with
    /// the store and are not copies.
    /// </summary>
    public static BattleLinkSkillModelCollection GetAllBattleLinkSkillModelCollection() => [.. AllBattleLinkSkillModelCollection];
    /// <summary>
    /// Two ways to find the link skills for a group of characters: this one compares models.
    /// </summary>
    public static BattleLinkSkillModelCollection GetBattleLinkSkillModelCollection(CharaModelCollection charaModels) =>
        AllBattleLinkSkillModelCollection.FindByCharaModel(charaModels);
    /// <summary>
    /// Despite the parameter's name, the numbers are passed to FindByCharaGroupId, so check which
    /// kind of id that method expects before calling this.
    /// </summary>
    public static BattleLinkSkillModelCollection GetBattleLinkSkillModelCollection(List<long> charaIdList) =>
        AllBattleLinkSkillModelCollection.FindByCharaGroupId(charaIdList);

    public static EventSpecialEffectBattleLinkSkillModelCollection AllEventSpecialEffectBattleLinkSkillModelCollection =>
        Models.EventSpecialEffectBattleLinkSkill.All;
    public static EventSpecialEffectBattleLinkSkillModel? GetEventSpecialEffectBattleLinkSkillModel(long id) =>
        AllEventSpecialEffectBattleLinkSkillModelCollection.FindById(id);
    public static EventSpecialEffectBattleLinkSkillModelCollection GetAllEventSpecialEffectBattleLinkSkillModelCollection() =>
        [.. AllEventSpecialEffectBattleLinkSkillModelCollection];

    public static ResearchPartSkillModelCollection AllResearchPartSkillModelCollection => Models.ResearchPartSkill.All;
    /// <summary>
    /// Log entries of a run refer to these skills by the same id, though they are linked through
    /// the set's Find and not through this getter.
    /// </summary>
    public static ResearchPartSkillModel? GetResearchPartSkillModel(long researchPartSkillId) =>
        AllResearchPartSkillModelCollection.FindById(researchPartSkillId);
    public static ResearchPartSkillModelCollection GetAllResearchPartSkillModelCollection() => [.. AllResearchPartSkillModelCollection];
}
