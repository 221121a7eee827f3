/*
 * Gives code such as the naming of missions one view of the mission models, with the type as a
 * plain number instead of an enum.
 */
namespace Pelso.DomainModel;

public interface IMissionInfo : ICommonItemRewardInfo
{
    long ID { get; }
    string MissionNameBase { get; }
    CMissionCategory MissionCategory { get; }
    int MissionTypeIndex { get; }
    long MissionOptionId { get; }
    int MissionOptionNum { get; }
    int ClearedCount { get; }
    int ClearCount { get; }
    bool IsCleared { get; }
    bool IsReceived { get; }
    bool IsShow { get; }
    bool CanReceive { get; }
}
