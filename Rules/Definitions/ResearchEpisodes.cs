/*
 * Names the kinds of episodes, their choices and hints, and the entries of the research log.
 */
namespace Pelso.Definitions;

public enum CEpCategory { ResearchEp = 1, CharaEp = 2, SupportEp = 3, AreaEp = 4, HolidayEp = 5, EdEp = 6 }

/// <summary>
/// EdEp1 is 1 here but 2 in CPlayerProfileIllustType, where Card comes first.
/// </summary>
public enum CResearchEdEpType { NonEdEp = 0, EdEp1 = 1, EdEp2 = 2 }

/// <summary>
/// None is -1, so a field left at 0 is not None.
/// </summary>
public enum EpChoiceType { None = -1, Choice_1 = 1, Choice_2 = 2 }

public enum ResearchHintSection { Beginner = 1, Intermediate = 2, Advanced = 3 }

public enum CResearchLogCategory
{
    InheritanceChaoskill = 1, PartStart = 2, ResearchPartSkill = 3, SupportEffect = 4, ResearchArea = 5,
    ResearchHoliday = 6, ResearchRequest = 7, TargetChek = 8, Ep = 9, EpRewardParameter = 10,
}
