/*
 * Adapts a beginner mission's master row and the player's row to MissionModelBase, which holds the
 * shared logic.
 */
namespace Pelso.DomainModel;

/// <summary>
/// The table's OptionId and Num go in as the reward and MissionOptionId as what the mission asks
/// for; only the position of the arguments tells them apart.
/// </summary>
public sealed class MissionBeginnerModel(MBeginnerMission mBeginnerMission, UBeginnerMission? uBeginnerMission, string missionNameBase)
    : MissionModelBase<MissionBeginnerModel, CBeginnerMissionType>(
        CMissionCategory.Beginner,
        new(mBeginnerMission.BeginnerMissionId, mBeginnerMission.MissionType, mBeginnerMission.ClearCount, mBeginnerMission.CommonRewardType,
            mBeginnerMission.OptionId, mBeginnerMission.Num, mBeginnerMission.MissionOptionId),
        Row(uBeginnerMission), missionNameBase)
{
    public long BeginnerMissionId => ID;

    public void SetUBeginnerMission(UBeginnerMission? row) => SetProgress(Row(row));

    /// <summary>
    /// Null stays null, which the base reads as no progress. It is static because the base
    /// constructor call needs it.
    /// </summary>
    static MissionProgress? Row(UBeginnerMission? row) => row == null ? null : new(row.ClearedCount, row.IsCleared, row.IsReceived);
}

public sealed class MissionBeginnerModelCollection : DomainModelCollectionBase<MissionBeginnerModel, MissionBeginnerModelCollection>;

public static class MissionBeginnerModelCollectionUtil
{
    public static MissionBeginnerModelCollection ToCollection(this IEnumerable<MissionBeginnerModel> models) => [.. models];
}
