/*
 * Models the standard missions, where PrevStandardMissionId names the step before. The caller sets
 * the neighbours on each model; IsShow and the running count walk back along these links, so the
 * chain has to be linked before they are read. A mission leaves the view once its reward is taken,
 * even the last of its chain.
 */
namespace Pelso.DomainModel;

public sealed class MissionStandardModel(MStandardMission mStandardMission, UStandardMission? uStandardMission, string missionNameBase)
    : ChainMissionModelBase<MissionStandardModel, CStandardMissionType>(
        CMissionCategory.Standard,
        new(mStandardMission.StandardMissionId, mStandardMission.MissionType, mStandardMission.ClearCount, mStandardMission.CommonRewardType,
            mStandardMission.OptionId, mStandardMission.Num, mStandardMission.MissionOptionId, mStandardMission.MissionOptionNum),
        Row(uStandardMission), missionNameBase)
{
    public long StandardMissionId => ID;
    public long PrevStandardMissionId => mStandardMission.PrevStandardMissionId;

    /// <summary>Of each chain the steps from the first one not received, at most three beyond the last one cleared.</summary>
    public override bool IsShow => !IsReceived && PrevMissionStandardModel?.PrevMissionStandardModel?.PrevMissionStandardModel is null or { IsCleared: true };

    /// <summary>
    /// IsShow looks three steps back along this link. In a chain A to E with nothing cleared, A, B
    /// and C show; clearing A adds D, and clearing B adds E.
    /// </summary>
    public MissionStandardModel? PrevMissionStandardModel { get => Prev; set => Prev = value; }
    public MissionStandardModel? NextMissionStandardModel { get => Next; set => Next = value; }

    public void SetUStandardMission(UStandardMission? row) => SetProgress(Row(row));

    static MissionProgress? Row(UStandardMission? row) => row == null ? null : new(row.ClearedCount, row.IsCleared, row.IsReceived);
}

public sealed class MissionStandardModelCollection : DomainModelCollectionBase<MissionStandardModel, MissionStandardModelCollection>
{
    /// <summary>
    /// Passing false gives the hidden missions, not all of them.
    /// </summary>
    public MissionStandardModelCollection FilterBy(bool isShow) => FindAll(m => m.IsShow == isShow);
}

public static class MissionStandardModelCollectionUtil
{
    public static MissionStandardModelCollection ToCollection(this IEnumerable<MissionStandardModel> models) => [.. models];
}
