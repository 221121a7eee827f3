/*
 * Holds the balance numbers of a research run: its length, energy, mental modifiers, area bonuses,
 * place levels, score cap, drops and target check.
 */
namespace Pelso.Definitions;

public static class CResearchTurnMax
{
    public const int ResearchTurnMax = 12;
}

public static class CResearchPartMax
{
    public const int ResearchPartMax = 2;
}

public static class CResearchEnergy
{
    public const int StartEnergy = 100;
    /// <summary>
    /// Recovery of 5 a turn needs four turns to pay back one request at 20.
    /// </summary>
    public const int TurnStartRecovery = 5;
    public const int RequestEnergyCost = 20;
}

public static class CResearchEfficiencyUp
{
    public const int IncidenceTurn = 6;
    public const int ContinuationTurn = 3;
}

public static class CResearchMental
{
    /// <summary>
    /// Each line pairs the two modifiers of one CResearchMentalType step; they mirror around
    /// Normal, so Slump's -2 and -10 answer Good's 2 and 10.
    /// </summary>
    public const int SuccessProbabilityBonusSluggish = -5, AttributeBonusSluggish = -20;
    public const int SuccessProbabilityBonusSlump = -2, AttributeBonusSlump = -10;
    public const int SuccessProbabilityBonusNormal = 0, AttributeBonusNormal = 0;
    public const int SuccessProbabilityBonusGood = 2, AttributeBonusGood = 10;
    public const int SuccessProbabilityBonusExcellent = 5, AttributeBonusExcellent = 20;
}

public static class CResearchRequestEnergyCoefficient
{
    /// <summary>
    /// The bounds stand only in the names, and the ranges nest: an energy of 15 is under each of
    /// the five, so a lookup has to try the lowest bound first to reach 100.
    /// </summary>
    public const int EnergyUnder100 = 0, EnergyUnder79 = 10, EnergyUnder54 = 30, EnergyUnder29 = 40;
    public const int EnergyUnder19 = 100;
}

public static class CResearchAreaBonus
{
    public const int Single = 10, Double = 5;
}

public static class CResearchPlaceLv
{
    public const int LvUpNum = 3;
    public const int MaxLv = 5;
}

public static class CResearchScore
{
    public const int ResearchScoreMax = 15000;
}

public static class CResearchAreaGreatSuccessProbability
{
    public const int GreatSuccessProbability = 125;
    public const int GreatSuccessBonus = 1000;
}

public static class CResearchItemDropProbability
{
    public const int ResearchItemDropProbability = 33;
    public const int ResearchItemDropProbabilityRare = 20;
}

public static class CTargetCheckCondition
{
    public const int TargetCheckCondition = 500;
}

public static class CTargetCheckReward
{
    public const int TargetCheckReward = 30;
}
