/*
 * Names the kinds, places, difficulties and outcomes of battles.
 */
namespace Pelso.Definitions;

public enum CBattleCategory { StandardBattle = 1, StoryBattle = 2, EventBattle = 3 }

public enum CBattleDeckPosition { Chaostone1 = 1, Chaostone2 = 2, Chaostone3 = 3, Chaostone4 = 4 }

/// <summary>
/// The number is five times the size step plus the colour, with colours in CAttributeType's order
/// and 5 for all: GreenMiddle = 1 * 5 + 4 = 9.
/// </summary>
public enum CBattleLinkSkillEffectType
{
    RedSmall = 1, BlueSmall = 2, YellowSmall = 3, GreenSmall = 4, AllSmall = 5,
    RedMiddle = 6, BlueMiddle = 7, YellowMiddle = 8, GreenMiddle = 9, AllMiddle = 10,
    RedLarge = 11, BlueLarge = 12, YellowLarge = 13, GreenLarge = 14, AllLarge = 15,
}

/// <summary>
/// The numbers run on through the extras, so Extra2 = 10 still compares as harder than Lv8 = 8.
/// </summary>
public enum CStandardBattleDifficultyType
{
    Lv1 = 1, Lv2 = 2, Lv3 = 3, Lv4 = 4, Lv5 = 5, Lv6 = 6, Lv7 = 7, Lv8 = 8, Extra1 = 9, Extra2 = 10,
}

public enum CStandardBattleDropRewardRarity { N = 1, R = 2 }

public enum CStandardBattleRewardGetType { FirstWin = 1, Win = 2, Lose = 3 }

/// <summary>
/// There is no member with the value 3, so a loop that counts from 1 to 4 would meet an unnamed
/// type.
/// </summary>
public enum CStoryBattleType { None = 0, SBS = 1, BS = 2, SB = 4 }

public enum CStoryBattleResultType { Dead = 1, Alive = 2, Continue = 3, Lose = 4, Conterblow = 5 }

public enum CBattleWeatherType { Sunny = 1, Cloudy = 2, Rain = 3 }

public enum CBattleSpotType
{
    Central_Spot = 1, Education_Spot = 2, Industrial_Spot = 3, Amusement_Spot = 4, Commercial_Spot = 5,
    Business_Spot = 6,
}

public enum CBattleCombatType { Close_Range = 1, Long_Distance = 2, Special = 3 }
