/*
 * Decides whether one skill takes effect and which stones it reaches. Evaluate first asks
 * IsTriggered, which holds the skill's type against its owner, the deck, the strong colour or the
 * cast of the game; only if that succeeds does Outcome turn the type into a SkillOutcome.
 * BattlePower calls this for each skill of each stone. A new type needs a case in IsTriggered, and
 * one in Outcome too if the last digit of its number does not say who gains.
 */
using static Pelso.Definitions.CChaoskillEffectType;

namespace Pelso.Rules.Battle;

public static class SkillRule
{
    /// <param name="enemyColor">The colour that is strong in this battle; -1 where none is.</param>
    /// <param name="certainOnly">Leaves out the skills that occur with a probability.</param>
    public static SkillOutcome Evaluate(
        BattleSkill skill, IBattleStone owner, IReadOnlyList<IBattleStone> deck, int enemyColor, bool certainOnly, IBattleCast cast) =>
        IsTriggered(skill, owner, deck, enemyColor, certainOnly, cast) ? Outcome(skill) : SkillOutcome.None;

    /// <summary>
    /// What Triggers holds depends on the type: colours, class ids or character ids. A type without
    /// a case does not trigger.
    /// </summary>
    static bool IsTriggered(
        BattleSkill skill, IBattleStone owner, IReadOnlyList<IBattleStone> deck, int enemyColor, bool certainOnly, IBattleCast cast)
    {
        var triggers = skill.Triggers;
        switch (skill.Type)
        {
            case UnconditionalEmotionBonusMySelf:
            case UnconditionalEmotionBonusOverall:
            case UnconditionalEmotionBonusSpecifiedCharacter:
                return true;
            case MyAttributeMatchSpecifiedAttributeEmotionBonusMySelf:
            case MyAttributeMatchSpecifiedAttributeEmotionBonusOverall:
                return triggers.Contains((long)owner.Color);
            case ContainsSpecificAttributeEmotionBonusMySelf:
            case ContainsSpecificAttributeEmotionBonusOverall:
                return deck.Any(s => triggers.Contains((long)s.Color));
            case OnlySpecificAttributesEmotionBonusMySelf:
            case OnlySpecificAttributeEmotionBonusOverall:
                // The count is checked first because triggers[0] would throw on an empty list.
                // Only the first colour counts here.
                return triggers.Count > 0 && deck.All(s => (long)s.Color == triggers[0]);
            case EnemyHaveContainsSpecificAttributeEmotionBonusMySelf:
            case EnemyHaveContainsSpecificAttributeEmotionBonusOverall:
                // Where no colour is strong, enemyColor is -1, which matches no trigger unless the
                // list itself has -1.
                return triggers.Contains(enemyColor);
            case IncludesSomeMemberParticularClassEmotionBonusMySelf:
            case IncludesSomeMemberParticularClassEmotionBonusDesignationClass:
                return triggers.Count > 0 && deck.Any(s => s.ClassId == triggers[0]);
            case IncludesAllMemberParticularClassEmotionBonusMySelf:
            case IncludesAllMemberParticularClassEmotionBonusDesignationClass:
                // Each character group of the class must be in the deck. All is true for an empty
                // sequence, so a class for which the cast gives no groups triggers.
                return triggers.Count > 0 && cast.GroupsOfClass(triggers[0]).All(g => Holds(deck, g));
            case SpecifiedCharacterAvailableEmotionBonusMySelf:
            case SpecifiedCharacterAvailableEmotionBonusSpecifiedCharacter:
                // A character whose group the cast does not know fails the condition, while an
                // empty list of triggers meets it.
                return triggers.All(c => cast.GroupOfChara(c) is { } group && Holds(deck, group));
            case OccurWithProbabilityEmotionBonusMySelf:
            case OccurWithProbabilityEmotionBonusOverall:
                // No dice are rolled: the skill counts as occurring unless only certain gains are
                // asked for.
                return !certainOnly;
            default:
                return false;
        }
    }

    /// <summary>
    /// The types that reach a class or named characters must be listed before the fallback, which
    /// knows only owner and deck. For the class, Triggers serves as the ids, and its first entry is
    /// the class that IsTriggered has checked.
    /// </summary>
    static SkillOutcome Outcome(BattleSkill skill) => skill.Type switch
    {
        UnconditionalEmotionBonusSpecifiedCharacter or SpecifiedCharacterAvailableEmotionBonusSpecifiedCharacter
            => new SkillOutcome(SkillReach.Charas, skill.Targets),
        IncludesSomeMemberParticularClassEmotionBonusDesignationClass or IncludesAllMemberParticularClassEmotionBonusDesignationClass
            => new SkillOutcome(SkillReach.Class, skill.Triggers),
        // The units of a type's number say who gains.
        _ => (int)skill.Type % 10 == 1 ? SkillOutcome.Owner : SkillOutcome.Deck,
    };

    static bool Holds(IReadOnlyList<IBattleStone> deck, long group) => deck.Any(s => s.CharaGroupId == group);
}
