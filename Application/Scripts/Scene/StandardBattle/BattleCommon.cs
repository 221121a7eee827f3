/*
 * Works out the power of a deck's stones and its parts, such as gains and advantage.
 * GetDeckActiveSkills first turns the slots into one entry per filled slot and finds the link
 * skills of their heroes. PowerOf converts those entries, with class event bonuses, into a
 * BattlePower, which does the arithmetic. EachPower then reads a total per stone back out, while
 * the confirmed-skill methods ask the BattlePower directly. The public methods differ mainly in
 * whether the advantage counts, which attribute is effective and whether an event adds to the
 * effects.
 */
using Pelso.CommonComponent.BattleDeck;
using Pelso.Rules.Battle;

namespace Pelso.Scene.StandardBattle;

/// <summary>The formulas by which the server fights, over the slots of a deck. An effective attribute of -1 is none.</summary>
public static partial class BattleCommon
{
    /// <summary>
    /// Only the part of the coefficient above 100, so a coefficient of 130 would give 30 here.
    /// </summary>
    public const int ADVANTAGE_CORRECT = CBattleCoefficient.BattleAdvantage - 100;
    public const int NoAttribute = -1;

    static readonly KnownCast Cast = new();

    public static (List<DeckActiveSkill> Skills, BattleLinkSkillModelCollection Links) GetDeckActiveSkills(BattleDeckModel deck) =>
        GetDeckActiveSkills(BattleDeckChaostone.SlotsOf(deck));

    public static (List<DeckActiveSkill> Skills, BattleLinkSkillModelCollection Links) GetDeckActiveSkills(IReadOnlyList<BattleDeckChaostone> slots)
    {
        // The index is taken before the blanks are dropped, so a stone keeps the position of its
        // slot: stone, blank, stone gives positions 1 and 3, not 1 and 2.
        List<DeckActiveSkill> skills =
            [.. slots.Index().Where(static slot => !slot.Item.IsBlank)
                .Select(static slot => new DeckActiveSkill((CBattleDeckPosition)slot.Index + 1, slot.Item))];
        return (skills, DomainModelManager.GetBattleLinkSkillModelCollection(skills.ConvertAll(static stone => stone.ChaostoneModel.CharaModel.CharaId)));
    }

    /// <summary>
    /// Include puts the advantage into each Total; the method below leaves the flag out, so the
    /// difference between the two results is the advantage.
    /// </summary>
    public static List<ChaostoneValue> CalcChaostoneEachPower(
        IReadOnlyList<DeckActiveSkill> skills, IEnumerable<BattleLinkSkillModel> links, int effectiveAttribute, ClassEventModel? classEvent = null) =>
        EachPower(skills, links, effectiveAttribute, classEvent, CalcAttribute.Exist | CalcAttribute.Include);

    public static List<ChaostoneValue> CalcChaostoneEachPowerWithOutEffectiveAttribute(
        IReadOnlyList<DeckActiveSkill> skills, IEnumerable<BattleLinkSkillModel> links, int effectiveAttribute, ClassEventModel? classEvent = null) =>
        EachPower(skills, links, effectiveAttribute, classEvent, CalcAttribute.Exist);

    public static int CalcChaostoneTotalPower(IReadOnlyList<DeckActiveSkill> skills, IEnumerable<BattleLinkSkillModel> links, int effectiveAttribute) =>
        CalcChaostoneEachPower(skills, links, effectiveAttribute).Sum(static value => value.Total);

    /// <summary>With every skill, also those by chance, and against no enemy.</summary>
    public static int CalcChaostoneDeckPower(BattleDeckModel deck, ClassEventModel? classEvent = null)
    {
        var (skills, links) = GetDeckActiveSkills(deck);
        // No Include is passed, so no advantage is asked for either.
        return EachPower(skills, links, NoAttribute, classEvent, CalcAttribute.Disappear).Sum(static value => value.Total);
    }

    /// <summary>
    /// Unlike the overload with a class event, this one counts the advantage of the given attribute
    /// and adds no event bonus.
    /// </summary>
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

    /// <summary>
    /// Taken from Total, so the result depends on the gains added so far; CalcBattleSkillValue
    /// takes its share of BaseValue, so skill gains do not build on one another.
    /// </summary>
    public static int CalcAdvantageValue(ChaostoneValue value) => BattlePower.AdvantageOf(value.Total);
    public static int CalcBattleSkillValue(ChaostoneValue value, int effectValue) => BattlePower.Share(value.BaseValue, effectValue);
    public static int CalcValueCorrect(int value, int correction) => value + BattlePower.Share(value, correction);

    /// <summary>
    /// Of the flags only Include is read here. Totals are paired with stones by order, so the
    /// result runs parallel to the skills given. Only Total is replaced: BaseValue stays the bare
    /// power of the slot, and Total minus BaseValue is what was gained.
    /// </summary>
    static List<ChaostoneValue> EachPower(
        IReadOnlyList<DeckActiveSkill> skills, IEnumerable<BattleLinkSkillModel> links, int effectiveAttribute, ClassEventModel? classEvent,
        CalcAttribute flags) =>
    [
        .. skills.Zip(PowerOf(skills, links, effectiveAttribute, classEvent).Each(flags.HasFlag(CalcAttribute.Include)),
            static (stone, total) => new ChaostoneValue(stone.ChaostoneModel) { Total = total }),
    ];

    static BattlePower PowerOf(IReadOnlyList<BattleDeckChaostone> slots, int effectiveAttribute, ClassEventModel? classEvent)
    {
        var (skills, links) = GetDeckActiveSkills(slots);
        return PowerOf(skills, links, effectiveAttribute, classEvent);
    }

    /// <summary>
    /// The stones are wrapped in new ChaostoneValues on each call, so values held by a caller do
    /// not change. The list of stones and the list of their skills must keep the same order, as a
    /// stone and its skills are matched by index. Without a class event the effects go in at their
    /// plain values.
    /// </summary>
    static BattlePower PowerOf(IReadOnlyList<DeckActiveSkill> skills, IEnumerable<BattleLinkSkillModel> links, int effectiveAttribute,
        ClassEventModel? classEvent)
    {
        var addValue = new SkillCalcAddValue(classEvent);
        return new([.. skills.Select(static stone => new ChaostoneValue(stone.ChaostoneModel))],
            [.. skills.Select(stone => stone.Chaoskills.Select(addValue.Of).ToList())], [.. links.Select(addValue.Of)], effectiveAttribute, Cast);
    }
}
