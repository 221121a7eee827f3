/*
 * Translates a research mood into two bonuses, one for the chance of success and one for the gain
 * in attributes. PlaceTraining.SuccessProbability adds the first to its percentage.
 */
using System.Runtime.CompilerServices;
using Pelso.Definitions;

namespace Pelso.Rules;

public static class Mood
{
    /// <summary>
    /// The name defaults to the text of the caller's argument, so the error for an unlisted mood
    /// can quote it. A method that passes a mood on should hand over its own name too, as
    /// SuccessProbability does, or the error quotes the inner parameter.
    /// </summary>
    public static int SuccessBonus(CResearchMentalType mood, [CallerArgumentExpression(nameof(mood))] string name = "") => mood switch
    {
        CResearchMentalType.Sluggish => CResearchMental.SuccessProbabilityBonusSluggish,
        CResearchMentalType.Slump => CResearchMental.SuccessProbabilityBonusSlump,
        CResearchMentalType.Normal => CResearchMental.SuccessProbabilityBonusNormal,
        CResearchMentalType.Good => CResearchMental.SuccessProbabilityBonusGood,
        CResearchMentalType.Excellent => CResearchMental.SuccessProbabilityBonusExcellent,
        _ => throw Unlisted.Value(mood, name),
    };

    /// <summary>
    /// A mood without a case throws and is not taken for normal.
    /// </summary>
    public static int GainBonus(CResearchMentalType mood, [CallerArgumentExpression(nameof(mood))] string name = "") => mood switch
    {
        CResearchMentalType.Sluggish => CResearchMental.AttributeBonusSluggish,
        CResearchMentalType.Slump => CResearchMental.AttributeBonusSlump,
        CResearchMentalType.Normal => CResearchMental.AttributeBonusNormal,
        CResearchMentalType.Good => CResearchMental.AttributeBonusGood,
        CResearchMentalType.Excellent => CResearchMental.AttributeBonusExcellent,
        _ => throw Unlisted.Value(mood, name),
    };
}
