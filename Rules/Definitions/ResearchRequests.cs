/*
 * Names the kinds, difficulties, results and rewards of research requests and target checks.
 */
namespace Pelso.Definitions;

public enum ResearchRequestType { Card = 1, Area = 2 }

public enum CResearchRequestCategory { ResearchRequestCard = 1, ResearchRequestArea = 2 }

public enum CResearchRequestDifficulty { Easy = 1, Normal = 2, Hard = 3, VeryHard = 4 }

/// <summary>
/// A cast to CResearchTargetCheckResultType would turn Success = 1 into Failure = 1.
/// </summary>
public enum CResearchRequestResultType { Success = 1, Failure = 2 }

// Failure comes first here, unlike in CResearchRequestResultType.
public enum CResearchTargetCheckResultType { Failure = 1, Success = 2 }

/// <summary>
/// SupportEpOccurrenceBonus is 3 here but 7 in CResearchParameterType.
/// </summary>
public enum ResearchRequestRewardType
{
    OnlyAttribureValue = 1, Chaoskill = 2, SupportEpOccurrenceBonus = 3, PlaceLvUp = 4, ChaoskillLvUp = 5, BondUp = 6,
}

public enum ResearchRequestRewardSection { Small = 1, Medium = 2, Large = 3 }
