/*
 * Defines the kinds of lists, the sort keys and the values of each filter category. The rules use
 * them in three ways: by number, by name against the game's enumerations, or as plain yes and no
 * choices. Which way applies decides what may be changed, so look at the rule that reads an enum
 * before editing it.
 */
namespace Pelso.Scene.Dialog.SortFilter;

// The numbers are saved. Where one of the game's own enumerations has the same members, they agree in their names only.

public enum PanelType { CardList, RentalCard, Chaostone, Follow, RentalChaostone, Present, Honor }

public enum DialogType { Filter, Sort }

public enum SortOrder { Ascending, Descending }

/// <summary>
/// Red to Green must stay next to each other and in this order, as the rules test them as a range
/// and ColorOf counts from Red: Yellow is two after Red, so it gives CAttributeType.Red + 2. New
/// members belong at the end.
/// </summary>
public enum SortType
{
    None = -1, Rarity, Character, Obtain, SpecialEffect, Attribute, Level, Evolution, Training, SupportEffect, DearnessLevel, LoginDate, UserRank,
    Emotion, Red, Blue, Yellow, Green, ChaostoneRank, InheritanceBonus, ResearchSkill, PresentLimit, PresentItem, ChaostoneCharacter,
}

/// <summary>
/// Matched through the member's name, so renaming one makes it match nothing, without any error.
/// </summary>
public enum SortFilterCardType { Red, Blue, Yellow, Green }

/// <summary>
/// The number is the index of the group in SortFilterChaoskillTypeCommon: Chaoskill01 is 0 and
/// Chaoskill17 is 16.
/// </summary>
public enum SortFilterChaoskillType
{
    Chaoskill01, Chaoskill02, Chaoskill03, Chaoskill04, Chaoskill05, Chaoskill06, Chaoskill07, Chaoskill08, Chaoskill09,
    Chaoskill10, Chaoskill11, Chaoskill12, Chaoskill13, Chaoskill14, Chaoskill15, Chaoskill16, Chaoskill17,
}

/// <summary>
/// Unlike cards, stones can also be filtered for having no colour.
/// </summary>
public enum SortFilterChaostoneType { Red, Blue, Yellow, Green, Non }

public enum SortFilterFavoriteType { On, Off }

public enum SortFilterInheritanceBonusType { Red, Blue, Yellow, Green }

public enum SortFilterPresentItemType { Diamond, Card, Coin, Item, Other }

public enum SortFilterPresentLimitType
{
    /// <summary>Keeps the presents that have a deadline.</summary>
    UmLimit,
    /// <summary>Keeps those that have none.</summary>
    Limit,
}

public enum SortFilterResearchPartSkillType { EmotionBonusAll, EmotionBonusRed, EmotionBonusBlue, EmotionBonusYellow, EmotionBonusGreen, EnergyCostDown }

public enum SortFilterSpecialEffectType { On, Off }

public enum SortFilterSupportEffectType
{
    AttributeBonus, ResearchGreatSuccessAttributeBonus, ResearchBondAttributeBonus, ResearchSuccessProbabilityBonus, ResearchGreatSuccessProbabilityBonus,
    InitialAttributeBonus, HolidayGreatSuccessProbabilityBonus, HolidayEnergyBonus, HolidayMentalProbabilityBonus, DropProbabilityBonus, RequestTargetPtBonus,
}

public enum SortFilterPossessionType { Get, NotGet }

/// <summary>
/// Starts at 1 because the number itself is handed to the honor's class check.
/// </summary>
public enum SortFilterCardClassType { Class1 = 1, Class2, Class3, Class4, Class5 }
