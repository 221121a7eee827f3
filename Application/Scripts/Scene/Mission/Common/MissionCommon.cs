using Pelso.Scene.Dearness.DearnessVipRoom;
using Pelso.Scene.Dialog;
using Pelso.Scene.Dialog.Reward;
using Pelso.Scene.Home;
using Pelso.Scene.Story.StorySelect;
using Pelso.Scene.Torix.TorixCardList;
using Pelso.Scene.Torix.TorixChaostoneList;
using Pelso.SystemManager.HttpRequest.Mission;
using Beginner = Pelso.Definitions.CBeginnerMissionType;
using EventGoal = Pelso.Definitions.CEventMissionType;
using Standard = Pelso.Definitions.CStandardMissionType;

namespace Pelso.Scene.Mission;

/// <summary>What the two mission screens share: above all, where a mission is done.</summary>
public static class MissionCommon
{
    public enum MissionTabType { Daily, Weekly, Main, Event, Banner }

    delegate Task Jump(CancellationToken token);

    public static Task MoveScene(IMissionInfo missionInfo, CancellationToken token) => JumpOf(missionInfo)?.Invoke(token) ?? Task.CompletedTask;

    /// <summary>A mission that no screen is for has no button.</summary>
    public static bool ShowChallengeButton(IMissionInfo missionInfo) => JumpOf(missionInfo) != null;

    public static string GetMoveSceneButtonText(IMissionInfo missionInfo)
    {
        int? text = missionInfo.MissionCategory != CMissionCategory.Beginner ? null : (Beginner)missionInfo.MissionTypeIndex switch
        {
            Beginner.Research or Beginner.UserRank => 21,
            Beginner.BattleWin => 22,
            Beginner.DearnessTouch or Beginner.DearnessItem => 23,
            Beginner.MainStoryParagraph => 24,
            Beginner.CardLv => 51,
            Beginner.UserFollowee => 55,
            Beginner.PlayerBirthday => 56,
            _ => null,
        };
        return text == null ? "" : StringCategory.Others.Text($"Others{text}");
    }

    /// <summary>Claims missions of one kind, and shows what they have brought.</summary>
    public static async Task ReceiveReward(IReadOnlyList<IMissionInfo> missions, CancellationToken token) =>
        await RewardReceiptCompleteDialog.Open((await APIMissionReward.Request(missions[0].MissionCategory, missions, token)).RewardList, token);

    public static Task OpenMissionClearDialog(List<ICommonItemRewardInfo> rewards, CancellationToken token) => TextDialogM.Open(
        NormalDialog.Title(11), string.Format(NormalDialog.Body(15), IconItemView.GetRewradName(rewards[0])), DialogButtonType.Single,
        [BotButton.Gray(NormalDialog.Button(4))], token);

    static Jump? JumpOf(IMissionInfo mission) => mission.MissionCategory switch
    {
        CMissionCategory.Daily or CMissionCategory.Weekly => OfRoutine((CWeeklyMissionType)mission.MissionTypeIndex),
        CMissionCategory.Standard => OfStandard((Standard)mission.MissionTypeIndex),
        CMissionCategory.Beginner => OfBeginner((Beginner)mission.MissionTypeIndex),
        CMissionCategory.Event => OfEvent((EventGoal)mission.MissionTypeIndex),
        _ => null,
    };

    /// <summary>The daily types are the first of the weekly ones.</summary>
    static Jump? OfRoutine(CWeeklyMissionType type) => type switch
    {
        CWeeklyMissionType.Research => ToResearchScene,
        CWeeklyMissionType.StandardBattle => ToBattle,
        CWeeklyMissionType.DearnessTouch => To(ToVipRoom),
        CWeeklyMissionType.ChaostoneSell => To(TorixChaostoneListScene.ToNextScene),
        _ => null,
    };

    static Jump? OfStandard(Standard type) => type switch
    {
        >= Standard.UserRank and <= Standard.EdEpOpenChara => ToResearchScene,
        >= Standard.Battle and <= Standard.BattleWinDifficultyFirst => ToBattle,
        >= Standard.DearnessTouch and <= Standard.ClassDearnessLvClass or Standard.VIPRoomChange => To(ToVipRoom),
        >= Standard.CardGetLv and <= Standard.CardTrainingFirst => To(TorixCardListScene.ToNextScene),
        >= Standard.CardGet and <= Standard.CardGetClass => To(SceneGroupType.Gasha),
        >= Standard.MainStoryPart and <= Standard.MainStoryParagraph => To(SceneGroupType.Story),
        Standard.Exchange => To(SceneGroupType.Exchange),
        Standard.Coin or Standard.ChaostoneSell => To(TorixChaostoneListScene.ToNextScene),
        Standard.HonorChange => To(SceneGroupType.Honor),
        >= Standard.HomeChangeChara and <= Standard.HomeChangeBGM => To(SceneGroupType.Home),
        Standard.DearnessDeckChange => To(SceneGroupType.Dearness),
        Standard.ProfileChange => To(SceneGroupType.PlayerProfile),
        Standard.UserFollowee => To(SceneGroupType.Friend),
        _ => null,
    };

    static Jump? OfBeginner(Beginner type) => type switch
    {
        Beginner.Research or Beginner.UserRank => ToResearchScene,
        Beginner.BattleWin => ToBattle,
        Beginner.DearnessTouch or Beginner.DearnessItem => To(ToVipRoom),
        Beginner.CardLv => To(SceneGroupType.Home),
        Beginner.UserFollowee => To(SceneGroupType.Friend),
        Beginner.MainStoryParagraph => To(SceneGroupType.Story),
        Beginner.PlayerBirthday => To(SceneGroupType.PlayerProfile),
        _ => null,
    };

    static Jump? OfEvent(EventGoal type) => type switch
    {
        >= EventGoal.Research and <= EventGoal.ChaostoneRankAreaFirst => ToResearchScene,
        >= EventGoal.Battle and <= EventGoal.BattleWinBattleLinkSkill => ToBattle,
        EventGoal.DearnessTouch or EventGoal.DearnessItem => To(ToVipRoom),
        EventGoal.CardGetLvCard => To(TorixCardListScene.ToNextScene),
        EventGoal.EventStory => To(static () => StorySelectScene.ToNextScene(PresenterType.eventSelect, null)),
        EventGoal.MainStoryChapter => To(SceneGroupType.Story),
        _ => null,
    };

    static Task ToResearchScene(CancellationToken token) =>
        DomainModelManager.IsCreatedResearchModel ? DialogManager.OpenResearchReturnDialog(token) : To(SceneGroupType.Research)(token);

    static Task ToBattle(CancellationToken token) => BattleLock.IsUnlocked ? To(SceneGroupType.StandardBattle)(token) : BattleLock.Tell(token);

    /// <summary>The way to the room is explained on the screen before it.</summary>
    static void ToVipRoom()
    {
        if (DomainModelManager.GetUserStatusModel().IsEnd(CSubTutorialType.DearnessTop)) DearnessVipRoomScene.ToNextScene();
        else SceneEntrance.Enter(SceneGroupType.Dearness);
    }

    static Jump To(SceneGroupType group) => To(() => SceneEntrance.Enter(group));

    static Jump To(Action move) => _ =>
    {
        move();
        return Task.CompletedTask;
    };
}
