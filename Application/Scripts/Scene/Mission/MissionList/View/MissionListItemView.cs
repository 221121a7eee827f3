namespace Pelso.Scene.Mission.MissionList;

public sealed class MissionListItemView : MissionCommonItemViewBase
{
    protected override string GetButtonText(IMissionInfo mission) =>
        StringCategory.UIMission.Text(mission.IsReceived ? "Btn_GetDone" : mission.CanReceive ? "Btn_Get" : "Btn_Challenge");
}

public sealed class MissionListUISpriteNum() : SeparatedSpriteNumView("CommonUI_Num01");
