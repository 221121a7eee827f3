/*
 * Answers which beginner missions to show and which rewards can be received, all from one
 * collection taken when the model is made. The mission of type All stands apart: it is neither
 * displayed nor received in bulk, and TryRecieveAllClearReward claims it.
 */
using Pelso.SystemManager.HttpRequest.Mission;

namespace Pelso.Scene.Mission.BeginnerMission;

public sealed class BeginnerMissionModelMissionData : ModelBase
{
    readonly MissionBeginnerModelCollection _missionBeginnerModels = DomainModelManager.GetAllMissionBeginnerModelCollection();

    /// <summary>
    /// Counts the mission of type All too, so it stays false until that reward has been received.
    /// </summary>
    public bool IsReceivedAllRewards => _missionBeginnerModels.TrueForAll(static mission => mission.IsReceived);

    public MissionBeginnerModelCollection GetDisplayMissionModelCollection() =>
        _missionBeginnerModels.FindAll(static mission => mission.MissionType != CBeginnerMissionType.All);

    public MissionBeginnerModelCollection GetCanBulkReceiptMissionCollection() =>
        GetDisplayMissionModelCollection().FindAll(static mission => mission.CanReceive);

    public async Task TryRecieveAllClearReward(CancellationToken token)
    {
        // Returns without a request unless the All mission exists, can be received, and each
        // displayed mission has been received, so callers needn't check first.
        if (GetMissionBeginnerModelTypeAll() is not { CanReceive: true } all
            || !GetDisplayMissionModelCollection().TrueForAll(static mission => mission.IsReceived)) return;
        await MissionCommon.OpenMissionClearDialog((await APIMissionBeginnerReward.Request([all.BeginnerMissionId], token)).RewardList, token);
    }

    MissionBeginnerModel? GetMissionBeginnerModelTypeAll() => _missionBeginnerModels.Find(static mission => mission.MissionType == CBeginnerMissionType.All);
}
