/*
 * Numbers the scenes and the groups they belong to, so that a scene's group follows from integer
 * division by ten: EventBattleIngame = 163 gives 16, which is Event. Each group has room for ten
 * scenes, and an eleventh would fall into the next group.
 */
namespace Pelso.Definitions;

// Ten times the SceneGroupType plus the place in the group; the debug scenes stand outside all groups.
public enum SceneType
{
    MainBoot = 0, DownloadBoot = 1,
    /// <summary>
    /// 1000 / 10 gives 100, which SceneGroupType does not name, so test for these scenes before
    /// dividing.
    /// </summary>
    DebugBoot = 1000, DebugMenu = 1001, StoryViewer = 1002,
    TitleTop = 10, TitleDownload = 11, TitleLoginBonus = 12,
    HomeTop = 20,
    StorySelect = 30, StoryAdv = 31, StoryBattle = 32, StoryBattleIngame = 33,
    StandardBattleLevel = 40, StandardBattleDeck = 41, StandardBattleIngame = 42,
    ResearchDeck = 50, ResearchIngame = 51, ResearchBattle = 52, ResearchResult = 53,
    TorixTop = 60, TorixCardList = 61, TorixChaostoneList = 62, TorixBattleDeck = 63, TorixResearchDeck = 64,
    TorixChaostoneSell = 65,
    DearnessTop = 70, DearnessVipRoop = 71,
    GashaTop = 80, GashaIngame = 81, GashaHistory = 82, GashaReplay = 83,
    ExchangeList = 90,
    ItemList = 100,
    AlbumList = 110, AlbumMovie = 111,
    MissionList = 120, BeginnerMission = 121,
    HonorList = 130,
    FriendList = 140,
    PlayerProfileTop = 150, FriendProfileTop = 151,
    ClassEvent = 160, EventBattleLevel = 161, EventBattleDeck = 162, EventBattleIngame = 163,
}

/// <summary>
/// A group's number fixes the numbers of its scenes, so renumbering one means renumbering the
/// other.
/// </summary>
public enum SceneGroupType
{
    Boot = 0, Title = 1, Home = 2, Story = 3, StandardBattle = 4, Research = 5, Torix = 6, Dearness = 7, Gasha = 8,
    Exchange = 9, Item = 10, Album = 11, Mission = 12, Honor = 13, Friend = 14, PlayerProfile = 15, Event = 16,
}
