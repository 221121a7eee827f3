using Pelso.CommonComponent.BattleDeck;
using Pelso.Rules.Battle;

namespace Pelso.Scene.StandardBattle;

/// <summary>The formulas by which the server fights, over the slots of a deck. An effective attribute of -1 is none.</summary>
public static partial class BattleCommon
{
    public const int ADVANTAGE_CORRECT = CBattleCoefficient.BattleAdvantage - 100;
    public const int NoAttribute = -1;

    static readonly KnownCast Cast = new();

    public static (List<DeckActiveSkill> Skills, BattleLinkSkillModelCollection Links) GetDeckActiveSkills(BattleDeckModel deck) =>
        GetDeckActiveSkills(BattleDeckChaostone.SlotsOf(deck));

    public static (List<DeckActiveSkill> Skills, BattleLinkSkillModelCollection Links) GetDeckActiveSkills(IReadOnlyList<BattleDeckChaostone> slots)
    {
        List<DeckActiveSkill> skills =
            [.. slots.Index().Where(static slot => !slot.Item.IsBlank)
                .Select(static slot => new DeckActiveSkill((CBattleDeckPosition)slot.Index + 1, slot.Item))];
        return (skills, DomainModelManager.GetBattleLinkSkillModelCollection(skills.ConvertAll(static stone => stone.ChaostoneModel.CharaModel.CharaId)));
    }

    public static List<ChaostoneValue> CalcChaostoneEachPower(
        IReadOnlyList<DeckActiveSkill> skills, IEnumerable<BattleLinkSkillModel> links, int effectiveAttribute, ClassEventModel? classEvent = null) =>
        EachPower(skills, links, effectiveAttribute, classEvent, advantage: true);

    public static List<ChaostoneValue> CalcChaostoneEachPowerWithOutEffectiveAttribute(
        IReadOnlyList<DeckActiveSkill> skills, IEnumerable<BattleLinkSkillModel> links, int effectiveAttribute, ClassEventModel? classEvent = null) =>
        EachPower(skills, links, effectiveAttribute, classEvent, advantage: false);

    public static int CalcChaostoneTotalPower(IReadOnlyList<DeckActiveSkill> skills, IEnumerable<BattleLinkSkillModel> links, int effectiveAttribute) =>
        CalcChaostoneEachPower(skills, links, effectiveAttribute).Sum(static value => value.Total);

    /// <summary>With every skill, also those by chance, and against no enemy.</summary>
    public static int CalcChaostoneDeckPower(BattleDeckModel deck, ClassEventModel? classEvent = null)
    {
        var (skills, links) = GetDeckActiveSkills(deck);
        return EachPower(skills, links, NoAttribute, classEvent, advantage: false).Sum(static value => value.Total);
    }

    public static int CalcChaostoneDeckPower(BattleDeckModel deck, int effectiveAttribute)
    {
        var (skills, links) = GetDeckActiveSkills(deck);
        return CalcChaostoneTotalPower(skills, links, effectiveAttribute);
    }

    /// <summary>The bare sum of the stones.</summary>
    public static int CalcChaostoneTotalPowerWithOutEffectiveValue(IReadOnlyList<BattleDeckChaostone> slots) => slots.Sum(static slot => slot.Total);

    /// <summary>What skills and link skills add whatever chance does.</summary>
    public static int CalcChaostoneConfirmedSkill(IReadOnlyList<BattleDeckChaostone> slots, int effectiveAttribute, ClassEventModel? classEvent = null) =>
        PowerOf(slots, effectiveAttribute, classEvent).CertainGain();

    /// <summary>Counts the skills by chance too.</summary>
    public static int CalcChaostoneConfirmedSkillCount(IReadOnlyList<BattleDeckChaostone> slots, int effectiveAttribute) =>
        PowerOf(slots, effectiveAttribute, null).TriggeredSkills();

    public static int CalcAdvantageValue(ChaostoneValue value) => BattlePower.AdvantageOf(value.Total);
    public static int CalcBattleSkillValue(ChaostoneValue value, int effectValue) => BattlePower.Share(value.BaseValue, effectValue);
    public static int CalcValueCorrect(int value, int correction) => value + BattlePower.Share(value, correction);

    /// <summary>The units of a type's number say who gains.</summary>
    public static TargetType GetSkillTarget(CChaoskillEffectType type) =>
        Enum.IsDefined(type) && type > 0 && type != CChaoskillEffectType.DropProbabilityBonus ? (TargetType)((int)type % 10) : TargetType.None;

    /// <summary>What one skill gives to each stone that it reaches, in the order of the deck.</summary>
    /// <param name="owner">one of <paramref name="deck"/></param>
    public static List<(ChaostoneValue Value, int Gain)> CalcChaostone(ChaostoneValue owner, ChaoskillModel.ChaoskillInfoWithLevel skill,
        IReadOnlyList<ChaostoneValue> deck, int effectiveAttribute, ClassEventModel? classEvent = null)
    {
        var rule = new SkillCalcAddValue(classEvent).Of(skill);
        var outcome = SkillRule.Evaluate(rule, owner, deck, effectiveAttribute, certainOnly: false, Cast);
        return [.. deck.Where(value => outcome.Reaches(value, owner)).Select(value => (value, CalcBattleSkillValue(value, rule.Value)))];
    }

    public static int CalcChaostoneLinkSkill(ChaostoneValue value, BattleLinkSkillModel link, SkillCalcAddValue addValue) => addValue.Of(link).GainOf(value);

    /// <summary>Whether the skill fires for certain. A blank slot has no colour, and so does not spoil a deck of one.</summary>
    public static bool ValidCheckConfirmedSkill(
        ChaoskillModel.ChaoskillInfoWithLevel skill, BattleDeckChaostone owner, IReadOnlyList<BattleDeckChaostone> slots, int effectiveAttribute) =>
        SkillRule.Evaluate(new SkillCalcAddValue().Of(skill), new ChaostoneValue(owner),
            [.. slots.Where(static slot => !slot.IsBlank).Select(static slot => new ChaostoneValue(slot))], effectiveAttribute, certainOnly: true, Cast)
        .Reach != SkillReach.None;

    static List<ChaostoneValue> EachPower(
        IReadOnlyList<DeckActiveSkill> skills, IEnumerable<BattleLinkSkillModel> links, int effectiveAttribute, ClassEventModel? classEvent, bool advantage) =>
    [
        .. skills.Zip(PowerOf(skills, links, effectiveAttribute, classEvent).Each(advantage),
            static (stone, total) => new ChaostoneValue(stone.ChaostoneModel) { Total = total }),
    ];

    static BattlePower PowerOf(IReadOnlyList<BattleDeckChaostone> slots, int effectiveAttribute, ClassEventModel? classEvent)
    {
        var (skills, links) = GetDeckActiveSkills(slots);
        return PowerOf(skills, links, effectiveAttribute, classEvent);
    }

    static BattlePower PowerOf(IReadOnlyList<DeckActiveSkill> skills, IEnumerable<BattleLinkSkillModel> links, int effectiveAttribute,
        ClassEventModel? classEvent)
    {
        var addValue = new SkillCalcAddValue(classEvent);
        return new([.. skills.Select(static stone => new ChaostoneValue(stone.ChaostoneModel))],
            [.. skills.Select(stone => stone.Chaoskills.Select(addValue.Of).ToList())], [.. links.Select(addValue.Of)], effectiveAttribute, Cast);
    }
}
