/*
 * Models the missions of an event, which form chains. PrevEventMissionId tells which mission comes
 * before, but the links are not made here: the caller has to set the previous and next model
 * before reading IsShow or ClearedCount. The collection narrows missions to one period and tells
 * whether rewards are waiting or all taken.
 */
namespace Pelso.DomainModel;

public sealed class MissionEventModel(MEventMission mEventMission, UEventMission? uEventMission, string missionNameBase)
    : ChainMissionModelBase<MissionEventModel, CEventMissionType>(
        CMissionCategory.Event,
        new(mEventMission.EventMissionId, mEventMission.MissionType, mEventMission.ClearCount, mEventMission.CommonRewardType,
            mEventMission.OptionId, mEventMission.Num, mEventMission.MissionOptionId, mEventMission.MissionOptionNum),
        Row(uEventMission), missionNameBase)
{
    public long EventMissionId => ID;
    public long EventMissionPeriodId => mEventMission.EventMissionPeriodId;
    public long PrevEventMissionId => mEventMission.PrevEventMissionId;

    /// <summary>One step of a chain at a time; the last one stays when its reward is taken.</summary>
    public override bool IsShow => !(IsReceived && HasNextMission) && PrevMissionEventModel is null or { IsReceived: true };

    /// <summary>
    /// IsShow depends on this link. In a chain A, B, C where only A's reward is taken, A is hidden,
    /// B shows and C waits for B.
    /// </summary>
    public MissionEventModel? PrevMissionEventModel { get => Prev; set => Prev = value; }
    public MissionEventModel? NextMissionEventModel { get => Next; set => Next = value; }

    public void SetUEventMission(UEventMission? row) => SetProgress(Row(row));

    static MissionProgress? Row(UEventMission? row) => row == null ? null : new(row.ClearedCount, row.IsCleared, row.IsReceived);
}

public sealed class MissionEventModelCollection : DomainModelCollectionBase<MissionEventModel, MissionEventModelCollection>
{
    public MissionEventModelCollection FilterByEventMissionPeriodId(long eventMissionPeriodId) =>
        FindAll(m => m.EventMissionPeriodId == eventMissionPeriodId);

    public bool ExistsCanReceiveMission() => Exists(m => m.CanReceive);
    /// <summary>
    /// A mission without a player's row counts as not received, so one untouched mission keeps this
    /// false.
    /// </summary>
    public bool IsAllReceived() => TrueForAll(m => m.IsReceived);
}

public static class MissionEventModelCollectionUtil
{
    public static MissionEventModelCollection ToCollection(this IEnumerable<MissionEventModel> models) => [.. models];
}
