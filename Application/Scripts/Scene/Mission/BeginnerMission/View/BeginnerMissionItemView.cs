/*
 * Gives the beginner rows and digits their own button texts and picture names.
 */
namespace Pelso.Scene.Mission.BeginnerMission;

public sealed class BeginnerMissionItemView : MissionCommonItemViewBase
{
    /// <summary>
    /// The stage also decides whether the button can be pressed: a received mission has its button
    /// locked.
    /// </summary>
    protected override void SetButtonColor(IMissionInfo missionInfo) => SetButton(StageOf(missionInfo), missionInfo.IsCleared
        ? StringCategory.UICommonDialog.Text(missionInfo.IsReceived ? "Btn_GetDone" : "Btn_Get")
        : MissionCommon.GetMoveSceneButtonText(missionInfo));
}

public sealed class BeginnerMissionGaugeView : MissionCommonGaugeView;

public sealed class BeginnerMissionUISpriteNum : MissionCommonUISptiteNumViewBase
{
    /// <summary>
    /// D2 pads to two places, so 7 gives Mission_Beginner_Num_07.
    /// </summary>
    public override string SpriteSumFormat => "Mission_Beginner_Num_{0:D2}";
}
