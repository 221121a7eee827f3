/*
 * Describes a link skill: its effect, the characters it asks for and what a running event adds to
 * it. Whether it opens is decided by LinkSkills, which works on the master row and a set of
 * character ids; the collection uses it to pick the open skills of a deck. Texts are filled from
 * EffectValue, with the event's bonus added when an event id is given. That bonus comes from the
 * linked effect models, not from the constructor's rows.
 */
using Pelso.Rules.Battle;

namespace Pelso.DomainModel;

/// <summary>A skill that a deck gains when its characters belong together.</summary>
public sealed class BattleLinkSkillModel(
    MBattleLinkSkill mBattleLinkSkill, List<MEventSpecialEffectBattleLinkSkill> mEventSpecialEffectBattleLinkSkillList,
    string skillName, string skillDetail) : DomainModelBase<BattleLinkSkillModel>
{
    public override long ID => BattleLinkSkillId;
    public long BattleLinkSkillId => mBattleLinkSkill.BattleLinkSkillId;
    public long BattleLinkSkillGroupId => mBattleLinkSkill.BattleLinkSkillGroupId;
    public string SkillName => skillName;
    public CBattleLinkSkillEffectType EffectType => mBattleLinkSkill.EffectType.As<CBattleLinkSkillEffectType>();

    /// <summary>In hundredths of a percent.</summary>
    public int EffectValue => mBattleLinkSkill.EffectValue;

    public long Priority => mBattleLinkSkill.Priority;
    public long CharaId1 => mBattleLinkSkill.CharaId1;
    public long CharaId2 => mBattleLinkSkill.CharaId2;
    public long CharaId3 => mBattleLinkSkill.CharaId3;
    public long CharaId4 => mBattleLinkSkill.CharaId4;
    /// <summary>
    /// Ids from the master rows, available before the effect models themselves are linked.
    /// </summary>
    public List<long> EventSpecialEffectBattleLinkSkillIdList =>
        [.. mEventSpecialEffectBattleLinkSkillList.Select(e => e.EventSpecialEffectBattleLinkSkillId)];

    /// <summary>
    /// The four characters are linked from outside and may stay null; IsRequired does not need
    /// them, as it works on ids.
    /// </summary>
    public CharaModel? CharaModel1 { get; set; }
    public CharaModel? CharaModel2 { get; set; }
    public CharaModel? CharaModel3 { get; set; }
    public CharaModel? CharaModel4 { get; set; }
    /// <summary>
    /// Empty until linked, and until then no event raises the skill.
    /// </summary>
    public EventSpecialEffectBattleLinkSkillModelCollection EventSpecialEffectBattleLinkSkillModelCollection { get; set; } = [];

    public bool IsRequired(IReadOnlyCollection<long> charaIdList) => LinkSkills.IsOpen(mBattleLinkSkill, charaIdList);

    /// <summary>
    /// EffectValue 1250 is put into the text as 12.5, without colour.
    /// </summary>
    public string GetSkillDetail() => EffectText.Fill(skillDetail, EffectText.OfHundredths(EffectValue), isRaisedByEvent: false);

    /// <summary>
    /// The bonus is added before formatting: 1000 with an event bonus of 250 gives 12.5, shown in
    /// the raised colour.
    /// </summary>
    public string GetSkillDetailWithEventEffect(long eventId) => EffectText.Fill(
        skillDetail, EffectText.OfHundredths(EffectValue + GetEventSpecilaEffectValue(eventId)), HasEventSpecialEffect(eventId));

    public bool HasEventSpecialEffect(long eventId) => EventSpecialEffectBattleLinkSkillModelCollection.Exists(e => e.EventId == eventId);

    public int GetEventSpecilaEffectValue(long eventId)
    {
        // Only a single match counts; with none or several the bonus is 0.
        var effects = EventSpecialEffectBattleLinkSkillModelCollection.FilterByEventId(eventId);
        return effects.Count == 1 ? effects[0].EffectValue : 0;
    }

    /// <summary>
    /// Lives here and not in the collection because it needs the private Row of each skill.
    /// </summary>
    internal static IEnumerable<BattleLinkSkillModel> Open(IEnumerable<BattleLinkSkillModel> skills, IReadOnlyCollection<long> charaIds) =>
        LinkSkills.Open(skills, s => s.Row, charaIds);

    /// <summary>
    /// A captured constructor parameter cannot be reached through another instance, so Open needs
    /// this property to get at the row of each skill.
    /// </summary>
    MBattleLinkSkill Row => mBattleLinkSkill;
}

public sealed class BattleLinkSkillModelCollection : DomainModelCollectionBase<BattleLinkSkillModel, BattleLinkSkillModelCollection>
{
    /// <summary>The link skills that these characters open.</summary>
    public BattleLinkSkillModelCollection FindByCharaGroupId(IReadOnlyCollection<long> charaIdList) =>
        BattleLinkSkillModel.Open(this, charaIdList).ToCollection();

    /// <summary>
    /// Empty places in the deck come as null and are dropped before the ids are taken.
    /// </summary>
    public BattleLinkSkillModelCollection FindByCharaModel(IEnumerable<CharaModel?> charaModels) =>
        FindByCharaGroupId([.. charaModels.Where(c => c != null).Select(c => c!.CharaId)]);
}

public static class BattleLinkSkillModelCollectionUtil
{
    public static BattleLinkSkillModelCollection ToCollection(this IEnumerable<BattleLinkSkillModel> models) => [.. models];
}
