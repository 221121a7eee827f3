/*
 * Turns a chosen chaos skill group into the pairs of effect and condition that a skill may show to
 * pass the filter. Groups is built once, and GetSortFilterConditions uses the enum's number as an
 * index into it, so the order of the rows is the meaning of each SortFilterChaoskillType. A number
 * outside the table gives an empty list, which adds nothing to what KeepChaoskills looks for.
 */
using static Pelso.Definitions.CChaoskillEffectType;

namespace Pelso.Scene.Dialog.SortFilter;

/// <summary>The seventeen groups by which both kinds of dialog filter chaos skills.</summary>
public static class SortFilterChaoskillTypeCommon
{
    /// <summary>
    /// Compared by equality like any other condition, so it is no wildcard: a skill passes only if
    /// its own trigger condition value comes out as -1.
    /// </summary>
    public const int AnyCondition = -1;

    const int Colors = 4, Classes = 5;

    /// <summary>
    /// The rows spread to indexes 0, 1-4, 5-8, 9-13, 14, 15 and 16. Chaoskill07 has the number 6,
    /// so it takes the second of the enemy groups, with condition 2. A row put in between would
    /// shift the meaning of all later members, also in saved filters.
    /// </summary>
    static readonly (CChaoskillEffectType Effect, int Condition)[][] Groups =
    [
        Group(AnyCondition, UnconditionalEmotionBonusMySelf, UnconditionalEmotionBonusOverall, UnconditionalEmotionBonusSpecifiedCharacter),
        .. OneEach(Colors, MyAttributeMatchSpecifiedAttributeEmotionBonusMySelf, MyAttributeMatchSpecifiedAttributeEmotionBonusOverall,
            ContainsSpecificAttributeEmotionBonusMySelf, ContainsSpecificAttributeEmotionBonusOverall,
            OnlySpecificAttributesEmotionBonusMySelf, OnlySpecificAttributeEmotionBonusOverall),
        .. OneEach(Colors, EnemyHaveContainsSpecificAttributeEmotionBonusMySelf, EnemyHaveContainsSpecificAttributeEmotionBonusOverall),
        .. OneEach(Classes, IncludesSomeMemberParticularClassEmotionBonusMySelf, IncludesSomeMemberParticularClassEmotionBonusDesignationClass,
            IncludesAllMemberParticularClassEmotionBonusMySelf, IncludesAllMemberParticularClassEmotionBonusDesignationClass),
        Group(AnyCondition, SpecifiedCharacterAvailableEmotionBonusMySelf, SpecifiedCharacterAvailableEmotionBonusSpecifiedCharacter),
        Group(AnyCondition, OccurWithProbabilityEmotionBonusMySelf, OccurWithProbabilityEmotionBonusOverall),
        Group(AnyCondition, DropProbabilityBonus),
    ];

    /// <summary>Effects, each with the colour or class that it must name.</summary>
    public static IReadOnlyList<(CChaoskillEffectType Effect, int Condition)> GetSortFilterConditions(SortFilterChaoskillType group) =>
        Groups.ElementAtOrDefault((int)group) ?? [];

    static (CChaoskillEffectType, int)[] Group(int condition, params CChaoskillEffectType[] effects) => [.. effects.Select(effect => (effect, condition))];

    /// <summary>
    /// Makes one group for each condition from 1 to count, all with the same effects; conditions
    /// start at 1 although the table's indexes start at 0.
    /// </summary>
    static IEnumerable<(CChaoskillEffectType, int)[]> OneEach(int count, params CChaoskillEffectType[] effects) =>
        Enumerable.Range(1, count).Select(condition => Group(condition, effects));
}
