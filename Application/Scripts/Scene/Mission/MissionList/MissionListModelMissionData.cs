using static Pelso.Scene.Mission.MissionCommon;

namespace Pelso.Scene.Mission.MissionList;

/// <summary>One tab of the strip, with the missions that its badge and its button for all stand for.</summary>
public sealed record MissionTab(MissionTabType Type, IReadOnlyList<IMissionInfo> Missions, MissionEventPeriodModel? Period = null)
{
    public List<IMissionInfo> Receivable => [.. Missions.Where(static mission => mission.CanReceive)];

    /// <summary>What can be taken, then what is under way, then what has been taken.</summary>
    public List<IMissionInfo> Displayed =>
        [.. Missions.Where(static mission => mission.IsShow).OrderBy(static mission => (!mission.CanReceive, mission.IsCleared, mission.ID))];
}

/// <summary>The tabs as they were on entering; the missions in them follow the server's answers.</summary>
public sealed class MissionListModelMissionData : ResourceModel
{
    static readonly string BeginnerBanner = PelsoPathGetter.GetBanner01Path("Banner01_0001_0005");

    public MissionListModelMissionData()
    {
        Periods = DomainModelManager.GetAllMissionEventPeriodModelCollection().FindAll(static period => period.IsOpen(HttpRequestManager.LastRequestDate));
        Tabs =
        [
            new(MissionTabType.Daily, [.. DomainModelManager.GetAllMissionDailyModelCollection()]),
            new(MissionTabType.Weekly, [.. DomainModelManager.GetAllMissionWeeklyModelCollection()]),
            new(MissionTabType.Main, [.. DomainModelManager.GetAllMissionStandardModelCollection().FilterBy(true)]),
        ];
        if (!IsBeginnerMissionClear || Periods.Count > 0) Tabs.Add(new(MissionTabType.Event, [.. DomainModelManager.GetAllMissionEventModelCollection()]));
        Tabs.AddRange(Periods.Select(static period => new MissionTab(MissionTabType.Banner, [.. period.MissionEventModelCollection], period)));
        Resources.Add<Sprite>([BeginnerBanner,
            .. Periods.SelectMany(static period => new[] { period.GetBannerEventMissionPath(), period.GetMissionAppealImgPath() })]);
    }

    public List<MissionTab> Tabs { get; }
    public MissionEventPeriodModelCollection Periods { get; }
    public IReadOnlyList<IMissionInfo> MissionBeginnerModels { get; } = [.. DomainModelManager.GetAllMissionBeginnerModelCollection()];

    public bool IsBeginnerMissionClear => MissionBeginnerModels.All(static mission => mission.IsReceived);
    public bool IsCanRecievedMission => Tabs.SelectMany(static tab => tab.Missions).Concat(MissionBeginnerModels).Any(static mission => mission.CanReceive);

    /// <summary>Without a period, that of the beginner missions.</summary>
    public Sprite? GetBanner(MissionEventPeriodModel? period) => Resources.Get<Sprite>(period?.GetBannerEventMissionPath() ?? BeginnerBanner);

    public Sprite? GetAppeal(MissionEventPeriodModel? period) => period == null ? null : Resources.Get<Sprite>(period.GetMissionAppealImgPath());
}
