/*
 * Holds the arithmetic of training at a place during research: the place's level, the chance of
 * success, the bonuses from accompanying cards and from the area, and the final gain. The methods
 * keep no state and do not call each other; a caller feeds the bonuses into Gain, where the
 * accompany bonuses belong to the base and the area bonus is a percentage on top. Percentages are
 * whole numbers, and divisions drop the fraction.
 */
using System.Runtime.CompilerServices;
using Api.App.Classes.PartsResponse;
using Pelso.Definitions;

namespace Pelso.Rules;

public static class PlaceTraining
{
    /// <summary>
    /// Marks an area without a second colour, which AreaBonus reads as a single-colour area.
    /// </summary>
    const int NoColor = -1;

    // One entry for each tenth level from 1 on.
    static readonly int[] LevelStepsR =
    [
        CResearchAccompanyBonusCardLv.ResearchAccompanyBonusRCardLv1, CResearchAccompanyBonusCardLv.ResearchAccompanyBonusRCardLv10,
        CResearchAccompanyBonusCardLv.ResearchAccompanyBonusRCardLv20, CResearchAccompanyBonusCardLv.ResearchAccompanyBonusRCardLv30,
        CResearchAccompanyBonusCardLv.ResearchAccompanyBonusRCardLv40, CResearchAccompanyBonusCardLv.ResearchAccompanyBonusRCardLv50,
        CResearchAccompanyBonusCardLv.ResearchAccompanyBonusRCardLv60,
    ];

    /// <summary>
    /// Its position in the list is the card level divided by 10, so entries must stay in order
    /// without a gap. This list ends at level 80, the one for R at 60.
    /// </summary>
    static readonly int[] LevelStepsSR =
    [
        CResearchAccompanyBonusCardLv.ResearchAccompanyBonusSRCardLv1, CResearchAccompanyBonusCardLv.ResearchAccompanyBonusSRCardLv10,
        CResearchAccompanyBonusCardLv.ResearchAccompanyBonusSRCardLv20, CResearchAccompanyBonusCardLv.ResearchAccompanyBonusSRCardLv30,
        CResearchAccompanyBonusCardLv.ResearchAccompanyBonusSRCardLv40, CResearchAccompanyBonusCardLv.ResearchAccompanyBonusSRCardLv50,
        CResearchAccompanyBonusCardLv.ResearchAccompanyBonusSRCardLv60, CResearchAccompanyBonusCardLv.ResearchAccompanyBonusSRCardLv70,
        CResearchAccompanyBonusCardLv.ResearchAccompanyBonusSRCardLv80,
    ];

    static readonly int[] LevelStepsSSR =
    [
        CResearchAccompanyBonusCardLv.ResearchAccompanyBonusSSRCardLv1, CResearchAccompanyBonusCardLv.ResearchAccompanyBonusSSRCardLv10,
        CResearchAccompanyBonusCardLv.ResearchAccompanyBonusSSRCardLv20, CResearchAccompanyBonusCardLv.ResearchAccompanyBonusSSRCardLv30,
        CResearchAccompanyBonusCardLv.ResearchAccompanyBonusSSRCardLv40, CResearchAccompanyBonusCardLv.ResearchAccompanyBonusSSRCardLv50,
        CResearchAccompanyBonusCardLv.ResearchAccompanyBonusSSRCardLv60, CResearchAccompanyBonusCardLv.ResearchAccompanyBonusSSRCardLv70,
        CResearchAccompanyBonusCardLv.ResearchAccompanyBonusSSRCardLv80, CResearchAccompanyBonusCardLv.ResearchAccompanyBonusSSRCardLv90,
        CResearchAccompanyBonusCardLv.ResearchAccompanyBonusSSRCardLv100,
    ];

    /// <summary>
    /// Starts at 1 and rises after every LvUpNum trainings up to MaxLv. If LvUpNum were 4,
    /// trainings 0 to 3 would give level 1 and 4 would give level 2.
    /// </summary>
    public static int Level(int trainings) => Math.Min(trainings / CResearchPlaceLv.LvUpNum + 1, CResearchPlaceLv.MaxLv);

    /// <summary>Percent, from 1 to 100.</summary>
    public static int SuccessProbability(
        int energyCost, int energy, CResearchMentalType mood, int effects, [CallerArgumentExpression(nameof(mood))] string name = "")
    {
        // Despite the name this is added, and it is negative only when energy is short. At a cost
        // of 20, energy 50 gives 1950 * 5 / -1000 = -9, while energy 100 gives 1950 * -45 / -1000
        // = 87. It turns at 35 energy above the cost.
        var tiredness = (2450 - 25 * energyCost) * (energyCost - energy + 35) / -1000;
        // The limits apply only to the finished sum, so a surplus from mood or effects can offset
        // tiredness. With no bonuses, cost 20 and energy 0 give 100 - 107 = -7, which becomes 1.
        return Math.Clamp(100 + Mood.SuccessBonus(mood, name) + effects + tiredness, 1, 100);
    }

    /// <summary>
    /// Adds three parts: one for the rarity, one for whether the card matches the place, and one
    /// for the card's level.
    /// </summary>
    public static int AccompanyBonus(
        CCardRarity rarity, int cardLv, bool matchesPlace, [CallerArgumentExpression(nameof(rarity))] string name = "")
    {
        var (bonus, steps) = rarity switch
        {
            CCardRarity.R => (CResearchAccompanyBonus.ResearchAccompanyBonusR, LevelStepsR),
            CCardRarity.SR => (CResearchAccompanyBonus.ResearchAccompanyBonusSR, LevelStepsSR),
            CCardRarity.SSR => (CResearchAccompanyBonus.ResearchAccompanyBonusSSR, LevelStepsSSR),
            _ => throw Unlisted.Value(rarity, name),
        };
        // A mismatch has a value of its own and does not simply skip this part.
        var match = matchesPlace
            ? CResearchAccompanyBonusAttributeMatch.ResearchAccompanyBonusAttributeMatch
            : CResearchAccompanyBonusAttributeMatch.ResearchAccompanyBonusAttributeMismatch;
        // Levels 1 to 9 use the first step, 10 to 19 the second, and 35 the fourth. The clamp
        // keeps levels beyond the list on its last step.
        return bonus + match + steps[Math.Clamp(cardLv / 10, 0, steps.Length - 1)];
    }

    /// <summary>Percent that an area adds to its own colours: more where it has only one.</summary>
    public static int AreaBonus(CAttributeType color, MResearchArea area) =>
        (int)color != area.Attribute1 && (int)color != area.Attribute2 ? 0
        : area.Attribute2 == NoColor ? CResearchAreaBonus.Single
        : CResearchAreaBonus.Double;

    /// <param name="baseGain">The place's own gain and the accompany bonuses; the other values are percent on top.</param>
    public static int Gain(int baseGain, int skills, int area, int mood, int bonds) =>
        (int)((long)baseGain * (100 + skills) * (100 + area) * (100 + mood) * (100 + bonds) / 100_000_000);
}
