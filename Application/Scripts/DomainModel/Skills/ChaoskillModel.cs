/*
 * Describes a chaos skill with a value for each of five levels, its trigger conditions and
 * targets, and what events add to it. The model itself has no level: callers pass one in, or get a
 * ChaoskillInfoWithLevel that remembers it. Detail texts take the value of the level, add an
 * event's bonus where asked and format the sum by effect type. Icons and list filters depend on
 * whether the effect type names a colour or class, in which case the first trigger condition is
 * decisive.
 */
namespace Pelso.DomainModel;

/// <summary>A skill that chaostones carry into battles.</summary>
public sealed class ChaoskillModel(
    MChaoskill mChaoskill, MChaoskillEffectValue mChaoskillEffectValue, List<MChaoskillEffectTarget> mChaoskillEffectTargetList,
    List<MChaoskillTriggerCondition> mChaoskillTriggerConditionList, List<MEventSpecialEffectChaoskill> mEventSpecialEffectChaoskillList,
    string skillName, string skillDetail) : DomainModelBase<ChaoskillModel>
{
    public override long ID => ChaoskillId;
    public long ChaoskillId => mChaoskill.ChaoskillId;
    public string SkillName => skillName;
    public CChaoskillRarity Rarity => mChaoskill.ChaoskillRarity.As<CChaoskillRarity>();
    public CChaoskillEffectType EffectType => mChaoskill.ChaoskillEffectType.As<CChaoskillEffectType>();
    public List<long> EventSpecialEffectChaoskillIdList => [.. mEventSpecialEffectChaoskillList.Select(e => e.EventSpecialEffectChaoskillId)];

    /// <summary>
    /// Empty until the effect models are linked, so event bonuses are 0 and texts plain before
    /// that.
    /// </summary>
    public EventSpecialEffectChaoskillModelCollection EventSpecialEffectChaoskillModelCollection { get; set; } = [];

    /// <summary>In hundredths of a percent; for a drop bonus a plain number.</summary>
    public int GetEffectValue(int level) => level switch
    {
        1 => mChaoskillEffectValue.Lv1EffectValue,
        2 => mChaoskillEffectValue.Lv2EffectValue,
        3 => mChaoskillEffectValue.Lv3EffectValue,
        4 => mChaoskillEffectValue.Lv4EffectValue,
        5 => mChaoskillEffectValue.Lv5EffectValue,
        _ => throw new NotSupportedException($"Chaos skill {ChaoskillId} has no level {level}."),
    };

    /// <summary>Colours, classes or characters, as the effect type has it.</summary>
    public List<long> GetTriggerConditionListValues() => [.. mChaoskillTriggerConditionList.Select(c => c.ChaoskillTriggerConditionValue)];

    /// <summary>
    /// Ids of character groups, not of single characters.
    /// </summary>
    public List<long> GetChaoskillEffectTargetList() => [.. mChaoskillEffectTargetList.Select(t => t.CharaGroupId)];

    /// <summary>
    /// The level is not checked here; one outside 1 to 5 throws only when the value or the text is
    /// read.
    /// </summary>
    public ChaoskillInfoWithLevel GetChaoskillInfoWithLevel(int level) => new(this, level);

    public string GetSkillDetail(int level) => EffectText.Fill(skillDetail, ValueText(GetEffectValue(level)), isRaisedByEvent: false);

    /// <summary>
    /// The bonus joins the value before formatting: 500 with a bonus of 150 reads 6.5, or 650 for a
    /// drop bonus. An event with an effect on this skill also colours the number.
    /// </summary>
    public string GetSkillDetailWithEventEffect(int level, int eventId) => EffectText.Fill(
        skillDetail, ValueText(GetEffectValue(level) + GetEventSpecilaEffectValue(eventId)), HasEventSpecialEffect(eventId));

    public bool HasEventSpecialEffect(long eventId) => EventSpecialEffectChaoskillModelCollection.Exists(e => e.EventId == eventId);

    public int GetEventSpecilaEffectValue(long eventId)
    {
        // Only a single match counts; with none or several the bonus is 0.
        var effects = EventSpecialEffectChaoskillModelCollection.FilterByEventId(eventId);
        return effects.Count == 1 ? effects[0].EffectValue : 0;
    }

    /// <summary>What a list filter compares beside the effect type; -1 where the type names no colour or class.</summary>
    public long GetSortFilterChaoskillTriggerConditionValue() => NamesColorOrClass ? FirstCondition : -1;

    /// <summary>
    /// The second number picks the variant of the icon. For a colour or class it is the first
    /// condition; for named characters it is conditions times ten plus targets, so 2 conditions and
    /// 3 targets give 23. Where the bonus goes to the bearer alone the last digit is 1, as in 21.
    /// Other types have the single variant 1.
    /// </summary>
    public string GetChaoskillIconPath() => PelsoPathGetter.GetChaoskillIconParh(mChaoskill.ChaoskillEffectType, EffectType switch
    {
        _ when NamesColorOrClass => FirstCondition,
        CChaoskillEffectType.SpecifiedCharacterAvailableEmotionBonusMySelf => mChaoskillTriggerConditionList.Count * 10 + 1,
        CChaoskillEffectType.SpecifiedCharacterAvailableEmotionBonusSpecifiedCharacter =>
            mChaoskillTriggerConditionList.Count * 10 + mChaoskillEffectTargetList.Count,
        _ => 1,
    });

    public string GetChaoskillIconFramePath() => PelsoPathGetter.GetChaoskillFramePath(mChaoskill.ChaoskillRarity);

    /// <summary>
    /// Compares the numeric values of the enum with both ends included. A member added between
    /// these two counts as naming a colour or class and then needs a trigger condition row.
    /// </summary>
    bool NamesColorOrClass => EffectType is >= CChaoskillEffectType.MyAttributeMatchSpecifiedAttributeEmotionBonusMySelf
        and <= CChaoskillEffectType.IncludesAllMemberParticularClassEmotionBonusDesignationClass;

    /// <summary>
    /// Read only for types that name a colour or class; such a skill without a condition row is
    /// broken master data, so it throws rather than show a wrong icon.
    /// </summary>
    long FirstCondition => mChaoskillTriggerConditionList is [var first, ..]
        ? first.ChaoskillTriggerConditionValue
        : throw new InvalidOperationException($"Chaos skill {ChaoskillId} has no row in MChaoskillTriggerCondition.");

    /// <summary>
    /// A drop bonus of 150 stays 150, while other types are hundredths and become 1.5.
    /// </summary>
    string ValueText(int value) =>
        EffectType == CChaoskillEffectType.DropProbabilityBonus ? value.ToString() : EffectText.OfHundredths(value);

    /// <summary>
    /// Pairs the model with a fixed level, so that it can be used wherever an IChaoskillWithLevel
    /// is wanted.
    /// </summary>
    public sealed class ChaoskillInfoWithLevel : ChaoskillWithLevel
    {
        public ChaoskillInfoWithLevel(ChaoskillModel chaoskillModel, int chaoskillLv)
        {
            // Set at once, unlike in ChaoskillInfo, because ChaoskillId is read from the model
            // here.
            ChaoskillModel = chaoskillModel;
            ChaoskillLv = chaoskillLv;
        }

        public override long ChaoskillId => ChaoskillModel.ChaoskillId;
        public override int ChaoskillLv { get; }
    }
}

public sealed class ChaoskillModelCollection : DomainModelCollectionBase<ChaoskillModel, ChaoskillModelCollection>;

public static class ChaoskillModelCollectionUtil
{
    public static ChaoskillModelCollection ToCollection(this IEnumerable<ChaoskillModel> models) => [.. models];
}
