/*
 * Names what an item does, when it expires, what a reward consists of and by which route it was
 * obtained. The numbers are grouped by tens or hundreds, with gaps between the groups. Reward type
 * and route are separate scales: DearnessStory is 31 as a reward and 902 as a route.
 */
namespace Pelso.Definitions;

public enum CItemEffectType
{
    ItemRecoveryRPLarge = 1, ItemRecoveryRPSmall = 2, ItemRecoveryBPLarge = 3, ItemRecoveryBPSmall = 4,
    ItemEventStoryUnlock = 11, BossTicket = 12,
    /// <summary>
    /// The rarest comes first, against CCardRarity's rising order: the number is 24 minus the
    /// rarity, so SSR gives 24 - 3 = 21.
    /// </summary>
    ItemEvolutionSSR = 21, ItemEvolutionSR = 22, ItemEvolutionR = 23,
    ItemStrengCardLarge = 31, ItemStrengCardMiddle = 32, ItemStrengCardSmall = 33,
    /// <summary>
    /// Battle and ChaostoneSell items step by three in the order R, B, Y, G, but Valuable items run
    /// R, G, B, Y: 46 is G although it follows the B items 44 and 45. Pick the colour by name, not
    /// by arithmetic.
    /// </summary>
    ItemTrainingBattleR = 41, ItemTrainingChaostoneSellR = 42, ItemTrainingValuableR = 43,
    ItemTrainingBattleB = 44, ItemTrainingChaostoneSellB = 45, ItemTrainingValuableG = 46,
    ItemTrainingBattleY = 47, ItemTrainingChaostoneSellY = 48, ItemTrainingValuableB = 49,
    ItemTrainingBattleG = 50, ItemTrainingChaostoneSellG = 51, ItemTrainingValuableY = 52,
}

public enum CItemExpirationType { Unlimited = 1, LimitedByDate = 2, LimitedByInsDate = 3 }

public enum CCommonRewardType
{
    DiamondFree = 1, Coin = 2, DiamondPaid = 3,
    Item = 11, DearnessItem = 12, GashaTicket = 13, Sticker = 14, GashaPt = 15, GashaTicketPaid = 16,
    Honor = 21, Voice = 23, BG = 24, CostumeLive2D = 25, CostumeSD = 26, CostumeSuit = 27, Album = 28, BGM = 29,
    DearnessStory = 31, ClassStory = 32, LimeMessage = 33, EventStory = 34,
    Card = 41,
}

/// <summary>
/// The hundreds name the source, so number / 100 groups the routes: 203 / 100 = 2 covers the three
/// gasha routes.
/// </summary>
public enum CAllItemGetRouteType
{
    ResearchDrop = 1, ResearchRentalSelf = 2, ResearchRentalFriend = 3,
    BattleDrop = 101, BattleFirstWin = 102,
    GashaBonus = 201, Gasha = 202, GashaPt = 203,
    ChaostoneSell = 301,
    LoginBonusNormal = 401, LoginBonusLimited = 402, LoginBonusTotal = 403, LoginBonusBirthday = 404,
    Exchange = 501,
    MissionDaily = 601, MissionWeekly = 602, MissionStandard = 603, MissionEvent = 604, MissionBeginner = 605,
    PresentBox = 701,
    DiamondShop = 801,
    StoryMain = 901, DearnessStory = 902, ClassStory = 903, EventStory = 904,
    EventPt = 1001,
    DearnessLv = 1101, ClassLv = 1102,
}

public enum CPresentBoxLogType { Delete = 1, Get = 2, CardEvolution = 3, CardConvert = 4 }

/// <summary>
/// Has the same four numbers as CPresentBoxLogType, though two names differ: Get is Received here,
/// and CardConvert is CardConversion.
/// </summary>
public enum CPresentBoxContentLogType { Delete = 1, Received = 2, CardEvolution = 3, CardConversion = 4 }
