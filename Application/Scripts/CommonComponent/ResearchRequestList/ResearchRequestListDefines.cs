/*
 * Holds the enums shared by list, rows and model; sort and filter values count from 1 because
 * value n is exchanged as bit n - 1.
 */
namespace Pelso.CommonComponent.ResearchRequestList;

public static class ResearchRequestListDefines
{
    public enum ButtonActionType { None, Select, Reserve, Accept, Sort, Order }
    public enum SortType { Difficulty = 1, SuccessRate }
    public enum FilterCategory { Reward, Client, Order }
    public enum FilterReward { Parameter = 1, SkillGet, SkillLevelUp, BondValue, SpotLevel }
    public enum FilterClient { Chara = 1, Area }
    public enum FilterOrder { Red = 1, Blue, Yellow, Green }
}
