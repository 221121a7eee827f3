/*
 * Describes one period of event missions with its dates, images and missions. The name comes in
 * ready-made, and the caller attaches the missions; until then the collection is empty. No clock
 * is read here, so callers pass the time to IsOpen.
 */
namespace Pelso.DomainModel;

public sealed class MissionEventPeriodModel(MEventMissionPeriod mEventMissionPeriod, string periodName) : DomainModelBase<MissionEventPeriodModel>
{
    public override long ID => EventMissionPeriodId;
    public long EventMissionPeriodId => mEventMissionPeriod.EventMissionPeriodId;
    public string PeriodName => periodName;
    public DateTimeOffset StartDate => mEventMissionPeriod.StartDate;

    /// <summary>The end of the missions; their rewards can be taken until <see cref="EndDate"/>.</summary>
    public DateTimeOffset ChallengeEndDate => mEventMissionPeriod.ChallengeEndDate;

    public DateTimeOffset EndDate => mEventMissionPeriod.EndDate;
    public long SortNo => mEventMissionPeriod.SortNo;

    public MissionEventModelCollection MissionEventModelCollection { get; set; } = [];

    /// <summary>
    /// Tests against EndDate, not ChallengeEndDate: with challenges until day 10 and an end on day
    /// 17, the period is still open on day 12, when only rewards can be taken.
    /// </summary>
    public bool IsOpen(DateTimeOffset now) => now.IsWithin(StartDate, EndDate);

    public string GetMissionAppealImgPath() => PelsoPathGetter.GetBanner04Path(mEventMissionPeriod.MissionAppealImgFileName ?? "");
    public string GetBannerEventMissionPath() => PelsoPathGetter.GetBannerEventMissionPath(mEventMissionPeriod.EventMissionBannerVariationId);
}

public sealed class MissionEventPeriodModelCollection : DomainModelCollectionBase<MissionEventPeriodModel, MissionEventPeriodModelCollection>;

public static class MissionEventPeriodModelCollectionUtil
{
    public static MissionEventPeriodModelCollection ToCollection(this IEnumerable<MissionEventPeriodModel> models) => [.. models];
}
