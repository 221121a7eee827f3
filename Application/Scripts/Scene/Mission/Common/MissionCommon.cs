/*
 * Gathers helpers for the mission screens: jumping to where a mission is done, the text for that
 * button, claiming rewards, and sound. Jumps and button visibility both ask MissionJumps, so they
 * agree on which missions lead somewhere. A claim is requested first, and its dialog then opens on
 * the reward list in the answer.
 */
using System.ComponentModel;
using Pelso.Scene.Dialog;
using Pelso.Scene.Dialog.Reward;
using Pelso.SystemManager.HttpRequest.Mission;
using Beginner = Pelso.Definitions.CBeginnerMissionType;

namespace Pelso.Scene.Mission;

/// <summary>What the two mission screens share.</summary>
public static class MissionCommon
{
    public enum MissionTabType { Daily, Weekly, Main, Event, Banner }

    /// <summary>
    /// Without a jump this completes at once and the player stays on the screen.
    /// </summary>
    public static Task MoveScene(IMissionInfo missionInfo, CancellationToken token) => MissionJumps.Of(missionInfo)?.Invoke(token) ?? Task.CompletedTask;

    /// <summary>A mission that no screen is for has no button.</summary>
    public static bool ShowChallengeButton(IMissionInfo missionInfo) => MissionJumps.Of(missionInfo) != null;

    public static string GetMoveSceneButtonText(IMissionInfo missionInfo)
    {
        // The index is read as a beginner type only in the beginner category, since each category
        // has its own enum. CardLv gives 51 and so the key Others51; another category or an
        // unlisted type gives null and an empty text.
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

    /// <summary>
    /// Banner has no category here and throws, so a caller on a banner tab must choose Event
    /// itself, as BulkReceiveReward does.
    /// </summary>
    public static CMissionCategory Convert(MissionTabType missionTabType) => missionTabType switch
    {
        MissionTabType.Daily => CMissionCategory.Daily,
        MissionTabType.Weekly => CMissionCategory.Weekly,
        MissionTabType.Main => CMissionCategory.Standard,
        MissionTabType.Event => CMissionCategory.Event,
        _ => throw new InvalidEnumArgumentException(nameof(missionTabType), (int)missionTabType, typeof(MissionTabType)),
    };

    public static void PlayBGM() => SoundManager.Play(SoundManager.PlayType.BGM, "BGM/Sound02_0001", "Sound02_0001_0021");
    public static void StopVoice() => SoundManager.Stop(SoundManager.PlayType.Voice);

    /// <summary>Claims missions of one kind, and shows what they have brought.</summary>
    public static async Task ReceiveReward(CMissionCategory category, IEnumerable<IMissionInfo> missions, CancellationToken token) =>
        await RewardReceiptCompleteDialog.Open((await APIMissionReward.Request(category, missions, token)).RewardList, token);

    /// <summary>
    /// Names only the first reward, so the list mustn't be empty.
    /// </summary>
    public static Task OpenMissionClearDialog(List<ICommonItemRewardInfo> rewardInfoList, CancellationToken token) => TextDialogM.Open(
        NormalDialog.Title(11), string.Format(NormalDialog.Body(15), IconItemView.GetRewradName(rewardInfoList[0])), DialogButtonType.Single,
        [BotButton.Gray(NormalDialog.Button(4))], token);

    public static bool AnyCanReceive(this IEnumerable<IMissionInfo> missions) => missions.Any(static mission => mission.CanReceive);
}
