using Pelso.CommonComponent.BattleDeck;
using Pelso.Rules.Battle;

namespace Pelso.Scene.StandardBattle;

/// <summary>One skill at a time: whether it fires, and who gains how much.</summary>
public static partial class BattleCommon
{
    /// <summary>The units of a type's number say who gains.</summary>
    public static TargetType GetSkillTarget(CChaoskillEffectType type) =>
        Enum.IsDefined(type) && type > 0 && type != CChaoskillEffectType.DropProbabilityBonus ? (TargetType)((int)type % 10) : TargetType.None;

    /// <summary>Calls one of the three if the skill fires.</summary>
    public static void ValidChaostoneBattleSkill(ArgsStrunct args, Action self, Action all, Action<OtherType, IReadOnlyList<long>> other)
    {
        var (reach, ids) = Evaluate(args);
        if (reach == SkillReach.Owner) self();
        else if (reach == SkillReach.Deck) all();
        else if (reach != SkillReach.None) other(reach == SkillReach.Class ? OtherType.Class : OtherType.Chara, ids);
    }

    /// <summary>Whether the skill fires for certain. A blank slot has no colour, and so does not spoil a deck of one.</summary>
    public static bool ValidCheckConfirmedSkill(
        ChaoskillModel.ChaoskillInfoWithLevel skill, BattleDeckChaostone owner, IReadOnlyList<BattleDeckChaostone> slots, int effectiveAttribute)
    {
        List<ChaostoneValue> deck = [.. slots.Where(static slot => !slot.IsBlank).Select(static slot => new ChaostoneValue(slot))];
        var fires = false;
        ValidChaostoneBattleSkill(new(new(owner), skill, deck, effectiveAttribute, CalcAttribute.Confirmed), Fire, Fire, (_, _) => Fire());
        return fires;

        void Fire() => fires = true;
    }

    /// <summary>What one skill gives to each stone that it reaches, in the order of the deck.</summary>
    public static List<(ChaostoneValue Value, int Gain)> CalcChaostoneBattleSkill(ArgsStrunct args, SkillCalcAddValue addValue)
    {
        var (outcome, effect) = (Evaluate(args), addValue.Calc(args.Chaoskill));
        return [.. args.DeckChaostones.Where(value => outcome.Reaches(value, args.SelfChaosonte))
            .Select(value => (value, CalcBattleSkillValue(value, effect)))];
    }

    /// <param name="owner">one of <paramref name="deck"/></param>
    public static List<(ChaostoneValue Value, int Gain)> CalcChaostone(ChaostoneValue owner, ChaoskillModel.ChaoskillInfoWithLevel skill,
        IReadOnlyList<ChaostoneValue> deck, int effectiveAttribute, ClassEventModel? classEvent = null) =>
        CalcChaostoneBattleSkill(new(owner, skill, deck, effectiveAttribute, CalcAttribute.None), new(classEvent));

    public static void CalcSetChaostoneBattleSkill(ArgsStrunct args, SkillCalcAddValue addValue) =>
        CalcChaostoneBattleSkill(args, addValue).ForEach(static reached => reached.Value.Add(reached.Gain));

    public static int CalcChaostoneLinkSkill(ChaostoneValue value, BattleLinkSkillModel link, SkillCalcAddValue addValue) => addValue.Of(link).GainOf(value);

    public static void CalcSetChaostoneLinkSkill(List<ChaostoneValue> values, IReadOnlyList<BattleLinkSkillModel> links, SkillCalcAddValue addValue) =>
        values.ForEach(value => value.Add(links.Sum(link => CalcChaostoneLinkSkill(value, link, addValue))));

    static SkillOutcome Evaluate(ArgsStrunct args) => SkillRule.Evaluate(new SkillCalcAddValue().Of(args.Chaoskill), args.SelfChaosonte, args.DeckChaostones,
        args.EffectiveAttribute, args.CalcAttribute.HasFlag(CalcAttribute.Confirmed), Cast);
}
