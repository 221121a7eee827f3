/*
 * Names the categories, difficulties and states of events.
 */
namespace Pelso.Definitions;

public enum CEventCategory { Class = 1 }

public enum CEventBattleDifficulty { Easy = 1, Normal = 2, Hard = 3, Bonus = 4 }

/// <summary>
/// None is 0, so a fresh field starts as a battle that has not occurred.
/// </summary>
public enum CEventBattleState { None = 0, Occurred = 1, Cleared = 2 }

public enum CEventSpecialEffectCategory
{
    SpecialEffectCategoryFirst = 1, SpecialEffectCategorySecond = 2, SpecialEffectCategoryThird = 3,
    SpecialEffectCategoryFourth = 4,
}
