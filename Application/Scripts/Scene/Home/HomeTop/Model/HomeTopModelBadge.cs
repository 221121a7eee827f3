/*
 * Answers which buttons of the home screen need a badge. The present badge rests on _hasPresent,
 * set by Request from the server's list or directly through RefreshPresentBox, while the mission
 * badge is worked out anew from the domain models at each read.
 */
using Pelso.SystemManager.HttpRequest.PresentBox;

namespace Pelso.Scene.Home.HomeTop;

public sealed class HomeTopModelBadge : BadgeModel
{
    /// <summary>
    /// Stays false until Request or RefreshPresentBox has run.
    /// </summary>
    bool _hasPresent;

    public bool NeedPresentBadge => _hasPresent;
    public bool NeedShopBadge => false;
    public bool NeedNoticeBadge => false;

    /// <summary>Until the beginner's list is done, it alone counts.</summary>
    public bool NeedMissionBadge => HomeTopCommon.IsClearBeginnerMission
        ? CanReceive(DomainModelManager.GetAllMissionDailyModelCollection()) || CanReceive(DomainModelManager.GetAllMissionWeeklyModelCollection()) ||
            CanReceive(DomainModelManager.GetAllMissionStandardModelCollection())
        : CanReceive(DomainModelManager.GetAllMissionBeginnerModelCollection());

    public async Task Request(CancellationToken cancellationToken) =>
        RefreshPresentBox((await APIPresentBoxList.Request(cancellationToken)).PresentBoxInfoList.Count > 0);

    public void RefreshPresentBox(bool hasPresent) => _hasPresent = hasPresent;

    /// <summary>
    /// A mission counts while it is cleared and its reward is not yet taken.
    /// </summary>
    static bool CanReceive(IEnumerable<IMissionInfo> missions) => missions.Any(static mission => mission.IsCleared && !mission.IsReceived);
}
