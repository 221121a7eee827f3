namespace Pelso.DomainModel;

/// <summary>A step in a chain of missions that share one running count.</summary>
public abstract class ChainMissionModelBase<TModel, TMissionType>(
    CMissionCategory category, MissionContent content, MissionProgress? progress, string missionNameBase)
    : MissionModelBase<TModel, TMissionType>(category, content, progress, missionNameBase)
    where TModel : ChainMissionModelBase<TModel, TMissionType>
    where TMissionType : struct, Enum
{
    public override int ClearedCount => GetClearedCount();
    public bool HasPrevMission => Prev != null;
    public bool HasNextMission => Next != null;

    /// <summary>A step not yet reached shows the count of the nearest earlier one, unless either is done in one go.</summary>
    public int GetClearedCount() => Progress?.ClearedCount ?? (ClearCount == 1 ? 0 : Prev?.GetClearedCount() ?? 0);

    internal TModel? Prev { get; set; }
    internal TModel? Next { get; set; }
}
