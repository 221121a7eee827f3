/*
 * Maps a mission's category and type index to the action that opens its screen. Of turns the index
 * into a value of the category's own enum and finds the first table row that lists it; the row's
 * Jump runs later, when MoveScene invokes it. The To overloads wrap plain scene moves as jumps,
 * while battle and the VIP room have methods of their own that check a condition first.
 */
using Pelso.Scene.Dearness.DearnessVipRoom;
using Pelso.Scene.Home;
using Pelso.Scene.Story.StorySelect;
using Pelso.Scene.Torix.TorixCardList;
using Pelso.Scene.Torix.TorixChaostoneList;
using Beginner = Pelso.Definitions.CBeginnerMissionType;
using Daily = Pelso.Definitions.CDailyMissionType;
using EventGoal = Pelso.Definitions.CEventMissionType;
using Standard = Pelso.Definitions.CStandardMissionType;
using Weekly = Pelso.Definitions.CWeeklyMissionType;

namespace Pelso.Scene.Mission;

/// <summary>Where each type of mission is done.</summary>
static class MissionJumps
{
    public delegate Task Jump(CancellationToken token);

    /// <summary>
    /// Nothing moves while the table is built, as the entries only hold delegates. A type left out
    /// has no jump, which also makes ShowChallengeButton false, so a new mission type needs a place
    /// here to lead anywhere.
    /// </summary>
    static readonly (Jump Jump, Enum[] Types)[] Table =
    [
        (SceneEntrance.EnterResearch,
        [
            Daily.Research, Weekly.Research, Beginner.Research, Beginner.UserRank,
            Standard.UserRank, Standard.Research, Standard.ResearchFirst, Standard.ResearchMainChara, Standard.ResearchArea,
            Standard.ChaostoneRankFirst, Standard.ChaostoneRankChara, Standard.ChaostoneRankAreaFirst, Standard.EdEpOpen, Standard.EdEpOpenChara,
            EventGoal.Research, EventGoal.ResearchMainChara, EventGoal.ResearchArea,
            EventGoal.ChaostoneRankClass, EventGoal.ChaostoneRank, EventGoal.ChaostoneRankChara, EventGoal.ChaostoneRankAreaFirst,
        ]),
        (ToBattle,
        [
            Daily.StandardBattle, Weekly.StandardBattle, Beginner.BattleWin, Standard.Battle, Standard.BattleWin, Standard.BattleWinDifficultyFirst,
            EventGoal.Battle, EventGoal.BattleWin, EventGoal.BattleTotalCombatPower,
            EventGoal.BattleWinChara, EventGoal.BattleWinClass, EventGoal.BattleWinBattleLinkSkill,
        ]),
        (To(ToVipRoom),
        [
            Daily.DearnessTouch, Weekly.DearnessTouch, Beginner.DearnessTouch, Beginner.DearnessItem, EventGoal.DearnessTouch, EventGoal.DearnessItem,
            Standard.DearnessTouch, Standard.DearnessTouchChara, Standard.DearnessItem, Standard.DearnessItemChara,
            Standard.CharaDearnessLvChara, Standard.ClassDearnessLvClass, Standard.VIPRoomChange,
        ]),
        (To(TorixCardListScene.ToNextScene),
        [
            Standard.CardGetLv, Standard.CardEvolution, Standard.CardEvolutionFirst, Standard.CardEvolutionMovingFirst, Standard.CardEvolutionFourthCard,
            Standard.CardTraining, Standard.CardTrainingFirst, EventGoal.CardGetLvCard,
        ]),
        (To(TorixChaostoneListScene.ToNextScene), [Weekly.ChaostoneSell, Standard.Coin, Standard.ChaostoneSell]),
        (To(SceneGroupType.Gasha), [Standard.CardGet, Standard.CardGetChara, Standard.CardGetClass]),
        (To(SceneGroupType.Story),
            [Standard.MainStoryPart, Standard.MainStoryChapter, Standard.MainStoryParagraph, Beginner.MainStoryParagraph, EventGoal.MainStoryChapter]),
        (To(static () => StorySelectScene.ToNextScene(PresenterType.eventSelect, null)), [EventGoal.EventStory]),
        (To(SceneGroupType.Exchange), [Standard.Exchange]),
        (To(SceneGroupType.Honor), [Standard.HonorChange]),
        (To(SceneGroupType.Home), [Standard.HomeChangeChara, Standard.HomeChangeBg, Standard.HomeChangeBGM, Beginner.CardLv]),
        (To(SceneGroupType.Dearness), [Standard.DearnessDeckChange]),
        (To(SceneGroupType.PlayerProfile), [Standard.ProfileChange, Beginner.PlayerBirthday]),
        (To(SceneGroupType.Friend), [Standard.UserFollowee, Beginner.UserFollowee]),
    ];

    /// <returns>none for a mission that no screen is for</returns>
    public static Jump? Of(IMissionInfo mission)
    {
        // The same index can mean different types in different categories; the boxed value carries
        // its enum type along with the number.
        Enum? type = mission.MissionCategory switch
        {
            CMissionCategory.Daily => (Daily)mission.MissionTypeIndex,
            CMissionCategory.Weekly => (Weekly)mission.MissionTypeIndex,
            CMissionCategory.Standard => (Standard)mission.MissionTypeIndex,
            CMissionCategory.Beginner => (Beginner)mission.MissionTypeIndex,
            CMissionCategory.Event => (EventGoal)mission.MissionTypeIndex,
            _ => null,
        };
        // Boxed enum values are equal only if both type and number match, so a daily type can't
        // hit a weekly entry of the same number. With no matching row, Find returns the default
        // tuple, whose Jump is null; a null type ends the same way, as no row lists null.
        return Array.Find(Table, row => Array.IndexOf(row.Types, type) >= 0).Jump;
    }

    /// <summary>
    /// The lock is checked when the jump runs, not when it is looked up, so a locked battle mission
    /// still has its button.
    /// </summary>
    static Task ToBattle(CancellationToken token) => BattleLock.IsUnlocked ? To(SceneGroupType.StandardBattle)(token) : BattleLock.Tell(token);

    /// <summary>The way to the room is explained on the screen before it.</summary>
    static void ToVipRoom()
    {
        // Read at each jump, so once DearnessTop is finished the next jump goes straight to the
        // room.
        if (DomainModelManager.GetUserStatusModel().IsEnd(CSubTutorialType.DearnessTop)) DearnessVipRoomScene.ToNextScene();
        else SceneEntrance.Enter(SceneGroupType.Dearness);
    }

    static Jump To(SceneGroupType group) => To(() => SceneEntrance.Enter(group));

    /// <summary>
    /// The jump ignores its token and is complete as soon as move returns, so awaiting it doesn't
    /// mean that the new scene has loaded.
    /// </summary>
    static Jump To(Action move) => _ =>
    {
        move();
        return Task.CompletedTask;
    };
}
