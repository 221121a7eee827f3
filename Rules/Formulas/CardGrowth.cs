/*
 * Computes how a card grows: its level cap, and the parameters it gains by level and by training.
 * For the gain by level, TotalGain gives the sum for all colours, CardWeight and CharaWeight rate
 * one colour, and ColorGain splits the sum by the two weights added together. Rarities without a
 * case throw.
 */
using System.Runtime.CompilerServices;
using Pelso.Definitions;

namespace Pelso.Rules;

public static class CardGrowth
{
    /// <summary>
    /// The weights of all four colours added up, for a card and a character that each have two
    /// different colours: two match and two do not.
    /// </summary>
    const int WeightOfAllColors =
        (CCardParameterCorrectionWeight.MatchCardAttribute + CCardParameterCorrectionWeight.NoMatchCardAttribute) * 2
        + CCardParameterCorrectionWeight.MatchCharaAttribute1 + CCardParameterCorrectionWeight.MatchCharaAttribute2
        + CCardParameterCorrectionWeight.NoMatchCharaAttribute * 2;

    /// <summary>
    /// The caller's own expression for the rarity arrives in name, so that the error can quote it;
    /// callers need not pass it.
    /// </summary>
    public static int LevelCap(CCardRarity rarity, int evolution, [CallerArgumentExpression(nameof(rarity))] string name = "") =>
        evolution * CCardEvolution.CardEvolutionLvUp + rarity switch
        {
            CCardRarity.R => CCardLvDefaultMax.R,
            CCardRarity.SR => CCardLvDefaultMax.SR,
            CCardRarity.SSR => CCardLvDefaultMax.SSR,
            _ => throw Unlisted.Value(rarity, name),
        };

    /// <summary>
    /// Grows in a straight line from 0 at level 1 to the whole at the cap of a fully evolved card.
    /// With a whole of 1000 and a cap of 101, level 51 gives 1000 * 50 / 100 = 500.
    /// </summary>
    public static int TotalGain(CCardRarity rarity, int cardLv, [CallerArgumentExpression(nameof(rarity))] string name = "")
    {
        var whole = rarity switch
        {
            CCardRarity.R => CCardTotalUpParameter.R,
            CCardRarity.SR => CCardTotalUpParameter.SR,
            CCardRarity.SSR => CCardTotalUpParameter.SSR,
            _ => throw Unlisted.Value(rarity, name),
        };
        // Multiplies before dividing, as the integer quotient of the levels alone would be 0 below
        // the cap.
        return whole * (cardLv - 1) / (LevelCap(rarity, CCardEvolution.CardEvolutionMax) - 1);
    }

    public static int CardWeight(CAttributeType color, CAttributeType cardColor1, CAttributeType cardColor2) =>
        color == cardColor1 || color == cardColor2
            ? CCardParameterCorrectionWeight.MatchCardAttribute
            : CCardParameterCorrectionWeight.NoMatchCardAttribute;

    /// <summary>
    /// The first colour is tested first, so it decides if both are the same.
    /// </summary>
    public static int CharaWeight(CAttributeType color, CAttributeType charaColor1, CAttributeType charaColor2) =>
        color == charaColor1 ? CCardParameterCorrectionWeight.MatchCharaAttribute1
        : color == charaColor2 ? CCardParameterCorrectionWeight.MatchCharaAttribute2
        : CCardParameterCorrectionWeight.NoMatchCharaAttribute;

    /// <param name="weight">The sum of the card's and the character's weight of the colour.</param>
    public static int ColorGain(int totalGain, int weight)
    {
        // The remainder is shared evenly among the four colours, and what is left of that is
        // dropped. If all weights came to 60, a total of 130 would give 2 with a rest of 10, and a
        // weight of 20 would gain 20 * 2 + 10 / 4 = 42.
        var (whole, rest) = Math.DivRem(totalGain, WeightOfAllColors);
        return weight * whole + rest / 4;
    }

    /// <summary>The level of the skills that the card's episodes teach.</summary>
    public static int EpisodeSkillLv(int evolution) => evolution + 1;

    public static int TrainingGain(int trainings) => trainings * CCardTraining.CardTrainingParameterUp;
}
