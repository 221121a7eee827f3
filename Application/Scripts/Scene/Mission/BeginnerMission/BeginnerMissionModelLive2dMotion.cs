/*
 * Picks the guide's lines at random from the beginners' mission table, one property for each
 * situation. A property draws again at each read, so two reads can give different rows; keep the
 * result if it is needed twice.
 */
using Pelso.ServerData;

namespace Pelso.Scene.Mission.BeginnerMission;

/// <summary>What the guide says; none where a situation has no line.</summary>
public sealed class BeginnerMissionModelLive2dMotion : ModelBase
{
    List<DBeginnersMission> MissionList { get; } = ServerDataManager.GetDBeginnersMissionList();

    public DBeginnersMission? RandomMissionCanReceivedToTransition => RandomMission(1);
    public DBeginnersMission? RandomMissionNoReceivedToTransition => RandomMission(2);
    public DBeginnersMission? RandomMissionReceivedReward => RandomMission(3);
    public DBeginnersMission? RandomMissionReceivedAllAchievedReward => RandomMission(4);

    /// <summary>
    /// The number must match the Conditions column of the table, where the values 1 to 4 are used.
    /// </summary>
    DBeginnersMission? RandomMission(int conditions) => MissionList.FindAll(row => row.Conditions == conditions).Random();
}
