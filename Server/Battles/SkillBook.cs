/*
 * Turns skill rows of the master tables into the values that the battle formulas take. One
 * instance serves one visit and one event, and an event id that matches no effect row raises
 * nothing. Party uses it to convert skills and links and to roll for luck, and hands it to the
 * rules, which can ask it for hero groups.
 */
using Pelso.Rules.Battle;

namespace Pelso.Server.Battles;

/// <summary>Chaos skills and link skills as the formulas want them, raised by an event where one is named.</summary>
sealed class SkillBook(Visit visit, long eventId) : IBattleCast
{
    public BattleSkill Of(Chaoskill held)
    {
        var id = held.ChaoskillId;
        // First throws for a skill without a row of effect values, so each skill in use needs one.
        var row = visit.Masters<MChaoskillEffectValue>().First(row => row.ChaoskillId == id);
        var value = AtLevel(held, row.Lv1EffectValue, row.Lv2EffectValue, row.Lv3EffectValue, row.Lv4EffectValue, row.Lv5EffectValue);
        // The raise is the same at all levels: a value of 12 with a raise of 5 becomes 17.
        var raise = visit.Masters<MEventSpecialEffectChaoskill>().Find(row => row.EventId == eventId && row.ChaoskillId == id)?.SpecialEffectValue ?? 0;
        return new((CChaoskillEffectType)visit.Master<MChaoskill>(id).ChaoskillEffectType, value + raise,
            [.. visit.Masters<MChaoskillTriggerCondition>().Where(row => row.ChaoskillId == id).Select(static row => row.ChaoskillTriggerConditionValue)],
            [.. visit.Masters<MChaoskillEffectTarget>().Where(row => row.ChaoskillId == id).Select(static row => row.CharaGroupId)]);
    }

    public BattleLink Of(MBattleLinkSkill link) => new((CBattleLinkSkillEffectType)link.EffectType, link.EffectValue + (visit
        .Masters<MEventSpecialEffectBattleLinkSkill>()
            .Find(row => row.EventId == eventId && row.BattleLinkSkillId == link.BattleLinkSkillId)?.SpecialEffectValue ?? 0));

    /// <summary>Rolls for a skill that has a chance; all others are always there.</summary>
    public bool IsLucky(Chaoskill held) => visit.Masters<MChaoskillTriggerProbability>().Find(row => row.ChaoskillId == held.ChaoskillId) is not { } row
        || visit.Random.Hits(AtLevel(
            held, row.Lv1TriggerProbability, row.Lv2TriggerProbability, row.Lv3TriggerProbability, row.Lv4TriggerProbability, row.Lv5TriggerProbability));

    /// <summary>
    /// A group comes back once for each of its heroes in the class, so it may repeat.
    /// </summary>
    public IEnumerable<long> GroupsOfClass(long classId) =>
        visit.Masters<MChara>().Where(hero => hero.ClassId == classId).Select(static hero => hero.CharaGroupId);
    public long? GroupOfChara(long charaId) => visit.FindMaster<MChara>(charaId)?.CharaGroupId;

    /// <summary>
    /// Levels count from 1 and must stay within the five values; 0 or 6 throws.
    /// </summary>
    static int AtLevel(Chaoskill held, params int[] values) => values[held.ChaoskillLv - 1];
}
