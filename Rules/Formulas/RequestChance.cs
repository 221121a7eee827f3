/*
 * Works out the percent chance that a request succeeds, from how well its colours are met, less a
 * coefficient for low energy, plus a mood bonus.
 */
using System.Runtime.CompilerServices;
using Pelso.Definitions;

namespace Pelso.Rules;

public static class RequestChance
{
    const int LowestFulfilment = 51;
    const int LowestEnergy = 20;

    /// <summary>Percent, from 0 to 100. A colour that is not asked for has the demand 0.</summary>
    public static int SuccessProbability(
        (int Demand, int Value) main, (int Demand, int Value) sub, int energy, CResearchMentalType mood,
        [CallerArgumentExpression(nameof(mood))] string name = "")
    {
        // Both colours are averaged only when both are asked for: 75 and 40 give 57, as the half
        // is cut. Otherwise main alone counts.
        var fulfilment = main.Demand >= 1 && sub.Demand >= 1 ? (Fulfilment(main) + Fulfilment(sub)) / 2 : Fulfilment(main);
        if (fulfilment < LowestFulfilment || energy < LowestEnergy)
        {
            return 0;
        }
        var tiredness = energy switch
        {
            < 30 => CResearchRequestEnergyCoefficient.EnergyUnder29,
            < 55 => CResearchRequestEnergyCoefficient.EnergyUnder54,
            < 80 => CResearchRequestEnergyCoefficient.EnergyUnder79,
            _ => CResearchRequestEnergyCoefficient.EnergyUnder100,
        };
        return Math.Clamp(fulfilment - tiredness + Mood.SuccessBonus(mood, name), 0, 100);
    }

    /// <summary>
    /// The product is taken in long so that a large value cannot overflow, and a demand of 0 is
    /// answered before the division.
    /// </summary>
    static int Fulfilment((int Demand, int Value) color) =>
        color.Demand == 0 ? 0 : (int)Math.Min(100, 100L * color.Value / color.Demand);
}
