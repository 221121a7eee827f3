/*
 * Holds the numbers by which support cards strengthen a research run, keyed by card rarity and
 * then by bond level, evolution, card level or attribute match. The key is spelled out in each
 * constant's name, so a lookup has to map its inputs to a name; there is no table to index.
 */
namespace Pelso.Definitions;

public static class CResearchBondLv
{
    /// <summary>
    /// Lower bounds of the bond levels: a bond of 85 has passed 70 but not 100, so it counts as
    /// level 2.
    /// </summary>
    public const int ResearchBondLv0 = 0, ResearchBondLv1 = 40, ResearchBondLv2 = 70, ResearchBondLv3 = 100;
}

public static class CResearchBondStartDash
{
    /// <summary>
    /// Each evolution adds 5 and each rarity starts 20 higher, so an unevolved SR equals a fully
    /// evolved R. SSR at its third evolution gives 40 + 3 * 5 = 55.
    /// </summary>
    public const int RNonEvolution = 0, R1Evolution = 5, R2Evolution = 10, R3Evolution = 15, R4Evolution = 20;
    public const int SRNonEvolution = 20, SR1Evolution = 25, SR2Evolution = 30, SR3Evolution = 35, SR4Evolution = 40;
    public const int SSRNonEvolution = 40, SSR1Evolution = 45, SSR2Evolution = 50, SSR3Evolution = 55,
        SSR4Evolution = 60;
}

public static class CResearchAreaBondCoefficient
{
    public const int RBondLv0 = 0, RBondLv1 = 5, RBondLv2 = 8, RBondLv3 = 10;
    public const int SRBondLv0 = 0, SRBondLv1 = 5, SRBondLv2 = 8, SRBondLv3 = 10;
    public const int SSRBondLv0 = 0, SSRBondLv1 = 5, SSRBondLv2 = 8, SSRBondLv3 = 10;
}

public static class CResearchAccompanyBonus
{
    public const int ResearchAccompanyBonusSSR = 2, ResearchAccompanyBonusSR = 1, ResearchAccompanyBonusR = 0;
}

public static class CResearchAccompanyBonusAttributeMatch
{
    public const int ResearchAccompanyBonusAttributeMatch = 1;
    public const int ResearchAccompanyBonusAttributeMismatch = 0;
}

public static class CResearchAccompanyBonusCardLv
{
    /// <summary>
    /// Steps are ten levels apart, and a level between them has no constant: 65 has to be brought
    /// down to 60 first. The last step differs by rarity: 60 for R, 80 for SR, 100 for SSR.
    /// </summary>
    public const int ResearchAccompanyBonusRCardLv1 = 0, ResearchAccompanyBonusRCardLv10 = 0,
        ResearchAccompanyBonusRCardLv20 = 0, ResearchAccompanyBonusRCardLv30 = 0, ResearchAccompanyBonusRCardLv40 = 0,
        ResearchAccompanyBonusRCardLv50 = 0, ResearchAccompanyBonusRCardLv60 = 1;
    public const int ResearchAccompanyBonusSRCardLv1 = 0, ResearchAccompanyBonusSRCardLv10 = 0,
        ResearchAccompanyBonusSRCardLv20 = 0, ResearchAccompanyBonusSRCardLv30 = 0,
        ResearchAccompanyBonusSRCardLv40 = 0, ResearchAccompanyBonusSRCardLv50 = 0,
        ResearchAccompanyBonusSRCardLv60 = 1, ResearchAccompanyBonusSRCardLv70 = 1,
        ResearchAccompanyBonusSRCardLv80 = 2;
    public const int ResearchAccompanyBonusSSRCardLv1 = 0, ResearchAccompanyBonusSSRCardLv10 = 0,
        ResearchAccompanyBonusSSRCardLv20 = 0, ResearchAccompanyBonusSSRCardLv30 = 0,
        ResearchAccompanyBonusSSRCardLv40 = 0, ResearchAccompanyBonusSSRCardLv50 = 0,
        ResearchAccompanyBonusSSRCardLv60 = 1, ResearchAccompanyBonusSSRCardLv70 = 1,
        ResearchAccompanyBonusSSRCardLv80 = 2, ResearchAccompanyBonusSSRCardLv90 = 2,
        ResearchAccompanyBonusSSRCardLv100 = 2;
}

public static class CResearchSupportCharaPlaceWeight
{
    /// <summary>
    /// Match and mismatch sum to 50 for each rarity, as in 27 + 23 for SR; change both together to
    /// keep that sum.
    /// </summary>
    public const int AttributeMatchOccurrenceRateSSR = 30, AttributeMismatchOccurrenceRateSSR = 20;
    public const int AttributeMatchOccurrenceRateSR = 27, AttributeMismatchOccurrenceRateSR = 23;
    public const int AttributeMatchOccurrenceRateR = 25, AttributeMismatchOccurrenceRateR = 25;
}
