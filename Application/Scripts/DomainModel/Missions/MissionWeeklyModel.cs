/*
 * Adapts a weekly mission to MissionModelBase, which holds the shared logic, and adds the image
 * path for its period.
 */
namespace Pelso.DomainModel;

/// <summary>
/// The master values go into the content once, while the player's progress can be replaced later.
/// No mission option is passed, so its id and number stay at -1.
/// </summary>
public sealed class MissionWeeklyModel(MWeeklyMission mWeeklyMission, MWeeklyMissionPeriod? mWeeklyMissionPeriod, UWeeklyMission? uWeeklyMission,
    string missionNameBase)
    : MissionModelBase<MissionWeeklyModel, CWeeklyMissionType>(
        CMissionCategory.Weekly,
        new(mWeeklyMission.WeeklyMissionId, mWeeklyMission.MissionType, mWeeklyMission.ClearCount, mWeeklyMission.CommonRewardType,
            mWeeklyMission.OptionId, mWeeklyMission.Num),
        Row(uWeeklyMission), missionNameBase)
{
    public long WeeklyMissionId => ID;

    public void SetUWeeklyMission(UWeeklyMission? row) => SetProgress(Row(row));

    /// <summary>
    /// A missing period or image name becomes an empty file name.
    /// </summary>
    public string GetMissionAppealImgPath() => PelsoPathGetter.GetBanner04Path(mWeeklyMissionPeriod?.MissionAppealImgFileName ?? "");

    static MissionProgress? Row(UWeeklyMission? row) => row == null ? null : new(row.ClearedCount, row.IsCleared, row.IsReceived);
}

public sealed class MissionWeeklyModelCollection : DomainModelCollectionBase<MissionWeeklyModel, MissionWeeklyModelCollection>;

public static class MissionWeeklyModelCollectionUtil
{
    public static MissionWeeklyModelCollection ToCollection(this IEnumerable<MissionWeeklyModel> models) => [.. models];
}
