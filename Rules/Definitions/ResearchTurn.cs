/*
 * Names the states, commands and results through which a research turn passes.
 */
namespace Pelso.Definitions;

public enum CResearchState
{
    TurnStart = 1, Command = 2, Ep = 3, TargetCheck = 4, Quarvel = 5, Battle = 6, Result = 7,
}

public enum CResearchPart { Part0 = 0, Part1 = 1, Part2 = 2 }

public enum ResearchCommandType { Research = 1, Request = 2, Holiday = 3 }

/// <summary>
/// The four colours are CAttributeType's numbers plus 2: Yellow = 3 + 2 = 5.
/// </summary>
public enum CResearchParameterType
{
    Energy = 1, Mental = 2, Red = 3, Blue = 4, Yellow = 5, Green = 6, SupportEpOccurrenceBonus = 7,
}

public enum CResearchMentalType { Sluggish = 1, Slump = 2, Normal = 3, Good = 4, Excellent = 5 }

/// <summary>
/// These are codes, not amounts to add: Normal = 3 plus DepressioneOneStep = 2 would give 5, which
/// is Excellent.
/// </summary>
public enum CResearchMentalChangeType
{
    Unknown = -1, None = 0, RecoveryOneStep = 1, DepressioneOneStep = 2, RecoveryTwoStep = 3, DepressioneTwoStep = 4,
}

/// <summary>
/// The bond results are their plain counterparts plus 2, and anything from 2 up is a success.
/// </summary>
public enum CResearchAreaResultType
{
    Failure = 1, Success = 2, GreatSuccess = 3, BondSuccess = 4, BondGreatSuccess = 5,
}

public enum CHolidayResultOfEnergy { Success = 1, Great_Success = 2 }

public enum CResearchItemDropRarity { N = 1, R = 2 }

public enum ChaoskillState { Unknow = -1, New = 1, LvUp = 2, LvMax = 3 }
