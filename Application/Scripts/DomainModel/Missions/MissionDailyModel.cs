/*
 * Adapts a daily mission to MissionModelBase and adds the path of the image for its period.
 */
namespace Pelso.DomainModel;

/// <summary>
/// No mission option is passed to the content, so MissionOptionId and MissionOptionNum both stay at
/// -1.
/// </summary>
public sealed class MissionDailyModel(MDailyMission mDailyMission, MDailyMissionPeriod? mDailyMissionPeriod, UDailyMission? uDailyMission,
    string missionNameBase)
    : MissionModelBase<MissionDailyModel, CDailyMissionType>(
        CMissionCategory.Daily,
        new(mDailyMission.DailyMissionId, mDailyMission.MissionType, mDailyMission.ClearCount, mDailyMission.CommonRewardType,
            mDailyMission.OptionId, mDailyMission.Num),
        Row(uDailyMission), missionNameBase)
{
    public long DailyMissionId => ID;

    public void SetUDailyMission(UDailyMission? row) => SetProgress(Row(row));

    /// <summary>
    /// Without a period, or with one that names no image, an empty file name goes to the path
    /// getter.
    /// </summary>
    public string GetMissionAppealImgPath() => PelsoPathGetter.GetBanner04Path(mDailyMissionPeriod?.MissionAppealImgFileName ?? "");

    static MissionProgress? Row(UDailyMission? row) => row == null ? null : new(row.ClearedCount, row.IsCleared, row.IsReceived);
}

public sealed class MissionDailyModelCollection : DomainModelCollectionBase<MissionDailyModel, MissionDailyModelCollection>;

public static class MissionDailyModelCollectionUtil
{
    public static MissionDailyModelCollection ToCollection(this IEnumerable<MissionDailyModel> models) => [.. models];
}
