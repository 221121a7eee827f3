/*
 * Checks how BattlePower turns base values, skills, links and colour advantage into the value of
 * each stone. Power gives the tested skills to the first stone alone, so gains for "my self"
 * appear at index 0. Stone and Cast stand in for game data with small fixed answers. Skill and
 * link strengths are in ten-thousandths, and results are rounded down.
 */
using Pelso.Definitions;
using Pelso.Rules.Battle;
using static Pelso.Definitions.CAttributeType;
using static Pelso.Definitions.CChaoskillEffectType;

namespace Pelso.Rules.Tests;

public class BattlePowerTests
{
    const int NoColor = -1;

    // Three stones: characters of the groups 1, 2 and 3; the first two are of class 1, the third of class 2.
    static readonly Stone[] Deck = [new(Red, 1, 1, 333), new(Blue, 2, 1, 1000), new(Red, 3, 2, 500)];

    /// <summary>
    /// Columns are effect type, triggers, targets, enemy colour and gain per stone. The skill is
    /// worth 15 percent, so the bases 333, 1000 and 500 can gain 49 (from 49.95), 150 and 75. In
    /// the contains row with Green and Blue, Blue alone is enough; the only-Red row fails because
    /// the deck also holds Blue.
    /// </summary>
    public static TheoryData<CChaoskillEffectType, long[], long[], int, int[]> Skills => new()
    {
        { UnconditionalEmotionBonusMySelf, [], [], NoColor, [49, 0, 0] },
        { UnconditionalEmotionBonusOverall, [], [], NoColor, [49, 150, 75] },
        { UnconditionalEmotionBonusSpecifiedCharacter, [], [2, 3], NoColor, [0, 150, 75] },
        { MyAttributeMatchSpecifiedAttributeEmotionBonusMySelf, [(long)Red], [], NoColor, [49, 0, 0] },
        { MyAttributeMatchSpecifiedAttributeEmotionBonusOverall, [(long)Red], [], NoColor, [49, 150, 75] },
        { MyAttributeMatchSpecifiedAttributeEmotionBonusOverall, [(long)Blue], [], NoColor, [0, 0, 0] },
        { ContainsSpecificAttributeEmotionBonusMySelf, [(long)Green, (long)Blue], [], NoColor, [49, 0, 0] },
        { ContainsSpecificAttributeEmotionBonusOverall, [(long)Green], [], NoColor, [0, 0, 0] },
        { OnlySpecificAttributeEmotionBonusOverall, [(long)Red], [], NoColor, [0, 0, 0] },
        { EnemyHaveContainsSpecificAttributeEmotionBonusMySelf, [(long)Green], [], (int)Green, [49, 0, 0] },
        { EnemyHaveContainsSpecificAttributeEmotionBonusOverall, [(long)Green], [], NoColor, [0, 0, 0] },
        { IncludesSomeMemberParticularClassEmotionBonusMySelf, [2], [], NoColor, [49, 0, 0] },
        { IncludesSomeMemberParticularClassEmotionBonusDesignationClass, [2], [], NoColor, [0, 0, 75] },
        { IncludesSomeMemberParticularClassEmotionBonusDesignationClass, [4], [], NoColor, [0, 0, 0] },
        { IncludesAllMemberParticularClassEmotionBonusDesignationClass, [1], [], NoColor, [49, 150, 0] },
        { IncludesAllMemberParticularClassEmotionBonusMySelf, [2], [], NoColor, [0, 0, 0] },
        { IncludesAllMemberParticularClassEmotionBonusMySelf, [5], [], NoColor, [49, 0, 0] },
        { SpecifiedCharacterAvailableEmotionBonusMySelf, [12, 13], [], NoColor, [49, 0, 0] },
        { SpecifiedCharacterAvailableEmotionBonusSpecifiedCharacter, [12], [2], NoColor, [0, 150, 0] },
        { SpecifiedCharacterAvailableEmotionBonusMySelf, [14], [], NoColor, [0, 0, 0] },
        { SpecifiedCharacterAvailableEmotionBonusMySelf, [99], [], NoColor, [0, 0, 0] },
        { OccurWithProbabilityEmotionBonusMySelf, [], [], NoColor, [49, 0, 0] },
        { DropProbabilityBonus, [], [], NoColor, [0, 0, 0] },
    };

    [Theory]
    [MemberData(nameof(Skills))]
    public void A_skill_reaches_whom_it_names_when_its_condition_holds(
        CChaoskillEffectType type, long[] triggers, long[] targets, int enemyColor, int[] gains)
    {
        var power = Power(Deck, [new BattleSkill(type, 1500, triggers, targets)], [], enemyColor);

        Assert.Equal(Deck.Select((s, i) => s.BaseValue + gains[i]), power.Each(advantage: false));
        // A skill counts as triggered when its condition holds, which in these rows is the same as
        // some stone gaining.
        Assert.Equal(gains.Any(g => g > 0) ? 1 : 0, power.TriggeredSkills());
        // A skill that occurs by chance is included in Each but left out of the certain gain.
        Assert.Equal(type == OccurWithProbabilityEmotionBonusMySelf ? 0 : gains.Sum(), power.CertainGain());
    }

    /// <summary>
    /// With two red stones the condition holds, and 10 percent lifts the first from 1000 to 1100.
    /// The second gains nothing, as the effect is for its owner.
    /// </summary>
    [Fact]
    public void A_deck_of_one_colour_fulfils_only_that_colour()
    {
        var skill = new BattleSkill(OnlySpecificAttributesEmotionBonusMySelf, 1000, [(long)Red], []);
        Assert.Equal([1100, 1000], Power([new(Red, 1, 1, 1000), new(Red, 2, 1, 1000)], [skill], [], NoColor).Each(false));
    }

    [Fact]
    public void Link_skills_raise_every_stone_by_its_colour_and_the_strong_colour_gains_half_of_all()
    {
        // RedMiddle adds 20 percent of the red value 100, which is 20, and AllSmall adds 0.1
        // percent of the base 1000, which is 1. Both stones reach 1021 whatever their own colour.
        Stone[] deck = [new(Red, 1, 1, 1000), new(Blue, 2, 1, 1000)];
        BattleLink[] links = [new(CBattleLinkSkillEffectType.RedMiddle, 2000), new(CBattleLinkSkillEffectType.AllSmall, 10)];

        // The red value of these stones is a tenth of their base.
        Assert.Equal([1021, 1021], Power(deck, [], links, (int)Red).Each(advantage: false));
        // Just the red stone gains from the advantage: 1021 * 1.5 = 1531.5, rounded down.
        Assert.Equal([1531, 1021], Power(deck, [], links, (int)Red).Each(advantage: true));
    }

    /// <summary>
    /// A level is worth one percent. 999 at level 3 gives 1028.97 and drops to 1028, while 900 at
    /// level 10 must reach exactly 990.
    /// </summary>
    [Theory]
    [InlineData(1000, 25, 1250)]
    [InlineData(999, 3, 1028)]
    [InlineData(900, 10, 990)]
    public void Affinity_raises_a_stone(int value, int level, int raised) => Assert.Equal(raised, BattlePower.Raised(value, level));

    /// <summary>
    /// The skill lists run parallel to the deck, so stones after the first get an empty list.
    /// </summary>
    static BattlePower Power(Stone[] deck, BattleSkill[] ofFirst, BattleLink[] links, int enemyColor) =>
        new(deck, deck.Select((_, i) => i == 0 ? ofFirst : (IReadOnlyList<BattleSkill>)[]).ToList(), links, enemyColor, new Cast());

    sealed record Stone(CAttributeType Color, long CharaGroupId, long ClassId, int BaseValue) : IBattleStone
    {
        public int ColorValue(CAttributeType color) => color == Red ? BaseValue / 10 : 0;
    }

    // Characters 11 to 14 are of the groups 1 to 4; class 2 has a character that is not in the deck, class 5 has none.
    sealed class Cast : IBattleCast
    {
        /// <summary>
        /// The double 1 shows that two characters of one group need just one stone. Class 2 fails
        /// the all-members condition for lack of group 4, while the empty class 5 fulfils it.
        /// </summary>
        public IEnumerable<long> GroupsOfClass(long classId) => classId switch { 1 => [1, 1, 2], 2 => [3, 4], _ => [] };

        /// <summary>
        /// Character 14 maps to group 4, which no stone has, and 99 maps to null. Neither fulfils a
        /// condition.
        /// </summary>
        public long? GroupOfChara(long charaId) => charaId is > 10 and < 15 ? charaId - 10 : null;
    }
}
