/*
 * Holds the mission list's data: the missions of each tab, the open event periods, their pictures
 * and the tab now chosen. The presenter calls SelectMissionCategory first, and the displayed list,
 * the bulk list and CurrentPeriod then answer for that tab. The badges and IsCanRecievedMission
 * read the collections directly and don't depend on the choice. Claims go through MissionCommon
 * with the category that fits the missions.
 */
using static Pelso.Scene.Mission.MissionCommon;
using static Pelso.SystemManager.DomainModelManager;

namespace Pelso.Scene.Mission.MissionList;

/// <summary>The periods and the main missions are those of the moment of entering; their states follow the server's answers.</summary>
public sealed class MissionListModelMissionData : ResourceModel
{
    readonly MissionDailyModelCollection _missionDailyModels = GetAllMissionDailyModelCollection();
    readonly MissionWeeklyModelCollection _missionWeeklyModels = GetAllMissionWeeklyModelCollection();
    readonly MissionStandardModelCollection _missionStandardModels = GetAllMissionStandardModelCollection().FilterBy(true);
    readonly MissionEventModelCollection _missionEventAllModels = GetAllMissionEventModelCollection();

    public MissionListModelMissionData()
    {
        // The initialisers have already run, so the mission and period collections are ready here.
        // The banner is requested only while a beginner reward is still unreceived; otherwise
        // BeginnerSprite stays null.
        if (!IsBeginnerMissionClear) Resources.Add<Sprite>(PelsoPathGetter.GetBanner01Path("Banner01_0003_0001"), sprite => BeginnerSprite = sprite);
        foreach (var period in MissionEventPeriodModelList)
        {
            // The loop variable is new for each period, so each callback stores its picture under
            // its own period's id.
            Resources.Add<Sprite>(period.GetBannerEventMissionPath(), sprite => EventBannerSpriteDic[period.EventMissionPeriodId] = sprite);
            Resources.Add<Sprite>(period.GetMissionAppealImgPath(), sprite => EventAppealSpriteDic[period.EventMissionPeriodId] = sprite);
        }
    }

    public MissionTabType CurrentTabType { get; private set; }

    /// <summary>0 on a tab that is no period's.</summary>
    public long CurrentPeriodId { get; private set; }

    public MissionBeginnerModelCollection MissionBeginnerModels { get; } = GetAllMissionBeginnerModelCollection();

    public List<MissionEventPeriodModel> MissionEventPeriodModelList { get; } =
        [.. GetAllMissionEventPeriodModelCollection().Where(static period => period.IsOpen(HttpRequestManager.LastRequestDate))];

    public Sprite? BeginnerSprite { get; private set; }
    public Dictionary<long, Sprite> EventBannerSpriteDic { get; } = [];
    public Dictionary<long, Sprite> EventAppealSpriteDic { get; } = [];

    /// <summary>
    /// Looked up afresh on each read; an id that no listed period has gives null.
    /// </summary>
    public MissionEventPeriodModel? CurrentPeriod => MissionEventPeriodModelList.Find(period => period.EventMissionPeriodId == CurrentPeriodId);

    public bool ShowBadgeDaily => _missionDailyModels.AnyCanReceive();
    public bool ShowBadgeWeekly => _missionWeeklyModels.AnyCanReceive();
    public bool ShowBadgeMain => _missionStandardModels.AnyCanReceive();
    public bool ShowBadgeEvent => _missionEventAllModels.AnyCanReceive();
    public bool ShowBadgeBeginner => MissionBeginnerModels.AnyCanReceive();

    /// <summary>
    /// One flag for each period, in the order of MissionEventPeriodModelList, which the banner tabs
    /// share. Only shown missions count towards it.
    /// </summary>
    public List<bool> ShowBadgeBannerList =>
        MissionEventPeriodModelList.ConvertAll(static period => period.MissionEventModelCollection.Where(static mission => mission.IsShow).AnyCanReceive());

    /// <summary>
    /// TrueForAll is true on an empty collection, so a player without beginner missions counts as
    /// finished.
    /// </summary>
    public bool IsBeginnerMissionClear => MissionBeginnerModels.TrueForAll(static mission => mission.IsReceived);
    public bool IsCanRecievedMission => ShowBadgeBeginner || ShowBadgeDaily || ShowBadgeWeekly || ShowBadgeMain || ShowBadgeEvent;

    /// <summary>The tabs, from the top.</summary>
    public List<MissionTabType> ActiveMissionCategory => IsBeginnerMissionClear && MissionEventPeriodModelList.Count == 0
        ? [MissionTabType.Daily, MissionTabType.Weekly, MissionTabType.Main]
        : [MissionTabType.Daily, MissionTabType.Weekly, MissionTabType.Main, MissionTabType.Event,
            .. MissionEventPeriodModelList.Select(static _ => MissionTabType.Banner)];

    public void SelectMissionCategory(MissionTabType tabType, long periodId) => (CurrentTabType, CurrentPeriodId) = (tabType, periodId);

    /// <summary>What can be taken, then what is under way, then what has been taken.</summary>
    public List<IMissionInfo> GetDisplayMissionInfoList() =>
    [
        .. GetCurrentSelectedMissionInfoList().Where(static mission => mission.IsShow)
            .OrderBy(static mission => (!mission.CanReceive, mission.IsCleared, mission.ID)),
    ];

    /// <summary>
    /// CanReceive alone decides here; IsShow, which filters the displayed list, isn't asked.
    /// </summary>
    public List<IMissionInfo> GetCanBulkReceiptMissionInfoList() => [.. GetCurrentSelectedMissionInfoList().Where(static mission => mission.CanReceive)];

    public static Task ReceiveReward(IMissionInfo mission, CancellationToken token) => MissionCommon.ReceiveReward(mission.MissionCategory, [mission], token);

    /// <summary>
    /// Convert throws on Banner, so that tab is turned into Event first. The missions are still
    /// those of the chosen period alone, since the bulk list follows the tab.
    /// </summary>
    public Task BulkReceiveReward(CancellationToken token) => MissionCommon.ReceiveReward(
        CurrentTabType == MissionTabType.Banner ? CMissionCategory.Event : MissionCommon.Convert(CurrentTabType), GetCanBulkReceiptMissionInfoList(), token);

    /// <summary>
    /// Event takes the whole event collection, while Banner falls to the last arm and takes only
    /// the chosen period's missions.
    /// </summary>
    IEnumerable<IMissionInfo> GetCurrentSelectedMissionInfoList() => CurrentTabType switch
    {
        MissionTabType.Daily => _missionDailyModels,
        MissionTabType.Weekly => _missionWeeklyModels,
        MissionTabType.Main => _missionStandardModels,
        MissionTabType.Event => _missionEventAllModels,
        _ => GetMissionEventModelCollection(),
    };

    /// <summary>
    /// With no current period this is an empty collection, so the lists built on it are empty too.
    /// </summary>
    MissionEventModelCollection GetMissionEventModelCollection() => CurrentPeriod?.MissionEventModelCollection ?? [];
}
