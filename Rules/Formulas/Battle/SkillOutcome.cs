/*
 * Tells which stones gain from a skill: SkillRule builds the outcome, and BattlePower asks Reaches
 * for each stone of the deck.
 */
namespace Pelso.Rules.Battle;

public enum SkillReach { None, Owner, Deck, Class, Charas }

/// <param name="Ids">The class in first place, or the character groups.</param>
public readonly record struct SkillOutcome(SkillReach Reach, IReadOnlyList<long> Ids)
{
    public static readonly SkillOutcome None = new(SkillReach.None, []);
    public static readonly SkillOutcome Owner = new(SkillReach.Owner, []);
    public static readonly SkillOutcome Deck = new(SkillReach.Deck, []);

    /// <summary>
    /// The owner is found by reference, so another stone with equal values does not gain. Class
    /// needs at least one id, which SkillRule ensures by triggering such skills only when they have
    /// triggers.
    /// </summary>
    public bool Reaches(IBattleStone stone, IBattleStone owner) => Reach switch
    {
        SkillReach.Owner => ReferenceEquals(stone, owner),
        SkillReach.Deck => true,
        SkillReach.Class => stone.ClassId == Ids[0],
        SkillReach.Charas => Ids.Contains(stone.CharaGroupId),
        _ => false,
    };
}
