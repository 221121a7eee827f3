/*
 * Names the mission categories and, for each category, the tasks that are counted. A task number
 * has meaning only together with its category, since the enums reuse numbers for different tasks.
 * All = 999 stands in each task enum, far above the ordinary tasks.
 */
namespace Pelso.Definitions;

public enum CMissionCategory { Daily = 1, Weekly = 2, Standard = 3, Beginner = 4, Event = 5 }

public enum CDailyMissionType { Research = 1, StandardBattle = 2, DearnessTouch = 3, All = 999 }

/// <summary>
/// The first three tasks have the same numbers as in CDailyMissionType; ChaostoneSell is added.
/// </summary>
public enum CWeeklyMissionType { Research = 1, StandardBattle = 2, DearnessTouch = 3, ChaostoneSell = 4, All = 999 }

public enum CBeginnerMissionType
{
    /// <summary>
    /// 2 is BattleWin here but StandardBattle in the daily and weekly lists.
    /// </summary>
    Research = 1, BattleWin = 2, DearnessTouch = 3, DearnessItem = 4, CardLv = 5, UserFollowee = 6,
    MainStoryParagraph = 7, UserRank = 8, PlayerBirthday = 9, All = 999,
}

public enum CStandardMissionType
{
    UserRank = 1, Research = 11, ResearchFirst = 12, ResearchMainChara = 13, ResearchArea = 14,
    ChaostoneRankFirst = 21, ChaostoneRankChara = 22, ChaostoneRankAreaFirst = 23, EdEpOpen = 31, EdEpOpenChara = 32,
    Battle = 41, BattleWin = 42, BattleWinDifficultyFirst = 43, DearnessTouch = 51, DearnessTouchChara = 52,
    DearnessItem = 61, DearnessItemChara = 62, CharaDearnessLvChara = 71, ClassDearnessLvClass = 81,
    CardGetLv = 91, CardEvolution = 101, CardEvolutionFirst = 102, CardEvolutionMovingFirst = 103,
    CardEvolutionFourthCard = 104, CardTraining = 111, CardTrainingFirst = 112, CardGet = 121, CardGetChara = 122,
    CardGetClass = 123, MainStoryPart = 131, MainStoryChapter = 132, MainStoryParagraph = 133, Exchange = 141,
    Coin = 151, ChaostoneSell = 161, TransferCode = 171, HonorChange = 191, HomeChangeChara = 201, HomeChangeBg = 202,
    HomeChangeBGM = 203, DearnessDeckChange = 211, VIPRoomChange = 221, ProfileChange = 231,
    UserFollowee = 241, BootX = 251, All = 999,
}

/// <summary>
/// Many numbers agree with CStandardMissionType, such as Research = 11 and BattleWin = 42, but not
/// all: 43 is BattleTotalCombatPower here and BattleWinDifficultyFirst there, and 131 is EventStory
/// here and MainStoryPart there. Read a number with the enum of its own category.
/// </summary>
public enum CEventMissionType
{
    Research = 11, ResearchMainChara = 13, ResearchArea = 14, ChaostoneRankClass = 15, ChaostoneRank = 21,
    ChaostoneRankChara = 22, ChaostoneRankAreaFirst = 23, Battle = 41, BattleWin = 42, BattleTotalCombatPower = 43,
    BattleWinChara = 44, BattleWinClass = 45, BattleWinBattleLinkSkill = 46, DearnessTouch = 51,
    DearnessItem = 61, CardGetLvCard = 91, EventStory = 131, MainStoryChapter = 132, MissionClear = 998, All = 999,
}
