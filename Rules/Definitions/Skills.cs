/*
 * Names the effects of support cards, research part skills and chaoskills, and the size classes of
 * their values. The effect enums are independent scales, so 1 means something else in each of
 * them.
 */
namespace Pelso.Definitions;

public enum CSupportEffectType
{
    /// <summary>
    /// Effects lie ten apart and 101 is not named, so a loop in steps of ten has to allow for the
    /// gap.
    /// </summary>
    InitialAttributeBonus = 1, AttributeBonus = 11, ResearchGreatSuccessAttributeBonus = 21,
    ResearchBondAttributeBonus = 31, ResearchSuccessProbabilityBonus = 41, ResearchGreatSuccessProbabilityBonus = 51,
    HolidayGreatSuccessProbabilityBonus = 61, HolidayEnergyBonus = 71, HolidayMentalProbabilityBonus = 81,
    RequestTargetPtBonus = 91, DropProbabilityBonus = 111,
}

/// <summary>
/// 1 to 4 follow CAttributeType's colours and 5 covers them all; 6 is no colour but lowers a cost,
/// so exclude it before treating the number as an attribute.
/// </summary>
public enum CResearchPartSkillEffectType
{
    EmotionBonusRed = 1, EmotionBonusBlue = 2, EmotionBonusYellow = 3, EmotionBonusGreen = 4, EmotionBonusAll = 5,
    EnergyCostDown = 6,
}

public enum CResearchPartSkillEffectValueCategory { Small = 1, Medium = 2, Large = 3 }

public enum CInheritanceBonusValueCategory { Small = 1, Medium = 2, Large = 3 }

// The tens name the condition, the units who gains: 1 the owner, 2 the whole deck, 3 a class, 4 a character.
public enum CChaoskillEffectType
{
    /// <summary>
    /// With no condition the tens digit is 0, so these three are just the gainer's digit.
    /// </summary>
    UnconditionalEmotionBonusMySelf = 1, UnconditionalEmotionBonusOverall = 2,
    UnconditionalEmotionBonusSpecifiedCharacter = 4,
    MyAttributeMatchSpecifiedAttributeEmotionBonusMySelf = 11,
    MyAttributeMatchSpecifiedAttributeEmotionBonusOverall = 12,
    ContainsSpecificAttributeEmotionBonusMySelf = 21, ContainsSpecificAttributeEmotionBonusOverall = 22,
    OnlySpecificAttributesEmotionBonusMySelf = 31, OnlySpecificAttributeEmotionBonusOverall = 32,
    EnemyHaveContainsSpecificAttributeEmotionBonusMySelf = 41,
    EnemyHaveContainsSpecificAttributeEmotionBonusOverall = 42,
    IncludesSomeMemberParticularClassEmotionBonusMySelf = 51,
    /// <summary>
    /// Read as 53 / 10 = 5 for the condition and 53 % 10 = 3 for a class that gains. A new effect
    /// has to keep to both digits if code splits the number this way.
    /// </summary>
    IncludesSomeMemberParticularClassEmotionBonusDesignationClass = 53,
    IncludesAllMemberParticularClassEmotionBonusMySelf = 61,
    IncludesAllMemberParticularClassEmotionBonusDesignationClass = 63,
    SpecifiedCharacterAvailableEmotionBonusMySelf = 71,
    SpecifiedCharacterAvailableEmotionBonusSpecifiedCharacter = 74,
    OccurWithProbabilityEmotionBonusMySelf = 81, OccurWithProbabilityEmotionBonusOverall = 82,
    /// <summary>
    /// The one effect here that raises a drop chance and not an emotion bonus.
    /// </summary>
    DropProbabilityBonus = 91,
}
