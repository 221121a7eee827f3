using Pelso.SystemManager.HttpRequest.Mission;

namespace Pelso.Scene.Mission.BeginnerMission;

public sealed class BeginnerMissionModelMissionData : ModelBase
{
    readonly List<MissionBeginnerModel> _missionBeginnerModels = [.. DomainModelManager.GetAllMissionBeginnerModelCollection()];

    public bool IsReceivedAllRewards => _missionBeginnerModels.TrueForAll(static mission => mission.IsReceived);

    public List<MissionBeginnerModel> GetDisplayMissionModelCollection() =>
        _missionBeginnerModels.FindAll(static mission => mission.MissionType != CBeginnerMissionType.All);

    public List<MissionBeginnerModel> GetCanBulkReceiptMissionCollection() => GetDisplayMissionModelCollection().FindAll(static mission => mission.CanReceive);

    public async Task TryRecieveAllClearReward(CancellationToken token)
    {
        if (_missionBeginnerModels.Find(static mission => mission.MissionType == CBeginnerMissionType.All) is not { CanReceive: true } all
            || !GetDisplayMissionModelCollection().TrueForAll(static mission => mission.IsReceived)) return;
        await MissionCommon.OpenMissionClearDialog((await APIMissionBeginnerReward.Request([all.BeginnerMissionId], token)).RewardList, token);
    }
}
