/*
 * Gives two figures for a support card: the bond it starts with, and the percentage it adds at a
 * place of its colour. AtStart reads the StartDash table by rarity and evolution. GainBonus first
 * turns the bond into a level from 0 to 3, then picks a coefficient by rarity and level. Both
 * throw through Unlisted for a rarity other than R, SR or SSR, and name the caller's own
 * expression in the exception.
 */
using System.Runtime.CompilerServices;
using Pelso.Definitions;

namespace Pelso.Rules;

public static class SupportBond
{
    /// <summary>
    /// The position in each array is the number of evolutions, so the order of the entries matters:
    /// index 0 is none, index 4 the last.
    /// </summary>
    static readonly Dictionary<CCardRarity, int[]> StartDash = new()
    {
        [CCardRarity.R] =
        [
            CResearchBondStartDash.RNonEvolution, CResearchBondStartDash.R1Evolution, CResearchBondStartDash.R2Evolution,
            CResearchBondStartDash.R3Evolution, CResearchBondStartDash.R4Evolution,
        ],
        [CCardRarity.SR] =
        [
            CResearchBondStartDash.SRNonEvolution, CResearchBondStartDash.SR1Evolution, CResearchBondStartDash.SR2Evolution,
            CResearchBondStartDash.SR3Evolution, CResearchBondStartDash.SR4Evolution,
        ],
        [CCardRarity.SSR] =
        [
            CResearchBondStartDash.SSRNonEvolution, CResearchBondStartDash.SSR1Evolution, CResearchBondStartDash.SSR2Evolution,
            CResearchBondStartDash.SSR3Evolution, CResearchBondStartDash.SSR4Evolution,
        ],
    };

    public static int AtStart(CCardRarity rarity, int evolution, [CallerArgumentExpression(nameof(rarity))] string name = "")
    {
        if (!StartDash.TryGetValue(rarity, out var bonds))
        {
            throw Unlisted.Value(rarity, name);
        }
        // With five entries, 0 to 4 are accepted; -1 or 5 throws and is not pulled to the nearest
        // entry.
        return evolution >= 0 && evolution < bonds.Length ? bonds[evolution]
            : throw new NotImplementedException($"No starting bond for {evolution} limit breaks.");
    }

    public static bool IsBonded(int bond) => bond >= CResearchBondLv.ResearchBondLv1;

    /// <summary>Percent that a card standing at a place of its colour adds to what is gained there.</summary>
    public static int GainBonus(CCardRarity rarity, int bond, [CallerArgumentExpression(nameof(rarity))] string name = "")
    {
        // The first match wins, so the highest threshold has to stand first.
        var level = bond switch
        {
            >= CResearchBondLv.ResearchBondLv3 => 3,
            >= CResearchBondLv.ResearchBondLv2 => 2,
            >= CResearchBondLv.ResearchBondLv1 => 1,
            _ => 0,
        };
        // Level 3 is what remains for the open arm of each rarity, once 0 to 2 are taken.
        return (rarity, level) switch
        {
            (CCardRarity.R, 0) => CResearchAreaBondCoefficient.RBondLv0,
            (CCardRarity.R, 1) => CResearchAreaBondCoefficient.RBondLv1,
            (CCardRarity.R, 2) => CResearchAreaBondCoefficient.RBondLv2,
            (CCardRarity.R, _) => CResearchAreaBondCoefficient.RBondLv3,
            (CCardRarity.SR, 0) => CResearchAreaBondCoefficient.SRBondLv0,
            (CCardRarity.SR, 1) => CResearchAreaBondCoefficient.SRBondLv1,
            (CCardRarity.SR, 2) => CResearchAreaBondCoefficient.SRBondLv2,
            (CCardRarity.SR, _) => CResearchAreaBondCoefficient.SRBondLv3,
            (CCardRarity.SSR, 0) => CResearchAreaBondCoefficient.SSRBondLv0,
            (CCardRarity.SSR, 1) => CResearchAreaBondCoefficient.SSRBondLv1,
            (CCardRarity.SSR, 2) => CResearchAreaBondCoefficient.SSRBondLv2,
            (CCardRarity.SSR, _) => CResearchAreaBondCoefficient.SSRBondLv3,
            _ => throw Unlisted.Value(rarity, name),
        };
    }
}
