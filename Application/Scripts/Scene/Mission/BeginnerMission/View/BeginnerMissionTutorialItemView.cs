namespace Pelso.Scene.Mission.BeginnerMission;

/// <summary>The guide's copy of the first row, whose button leads on also when the mission is done.</summary>
public sealed class BeginnerMissionTutorialItemView : MissionCommonItemViewBase
{
    public OskorButton Button => ButtonGetReward;

    protected override void SetButtonColor(IMissionInfo missionInfo) => SetButton(Stage.Open, MissionCommon.GetMoveSceneButtonText(missionInfo));
}
