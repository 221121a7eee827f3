/*
 * Sets the reward button of a single mission row, and names the gauge and digit types of this
 * list.
 */
namespace Pelso.Scene.Mission.MissionList;

public sealed class MissionListItemView : MissionCommonItemViewBase
{
    protected override void SetButtonColor(IMissionInfo missionInfo)
    {
        // Received is asked first, so a reward already taken reads as done whatever CanReceive
        // says.
        ButtonGetReward.Object.SetActive(missionInfo.IsCleared || MissionCommon.ShowChallengeButton(missionInfo));
        SetButton(StageOf(missionInfo),
            StringCategory.UIMission.Text(missionInfo.IsReceived ? "Btn_GetDone" : missionInfo.CanReceive ? "Btn_Get" : "Btn_Challenge"));
    }
}

public sealed class MissionListGaugeView : MissionCommonGaugeView;

public sealed class MissionListUISpriteNum : MissionCommonUISptiteNumViewBase
{
    /// <summary>
    /// D2 pads to two digits: 7 gives CommonUI_Num01_07.
    /// </summary>
    public override string SpriteSumFormat => "CommonUI_Num01_{0:D2}";
}
