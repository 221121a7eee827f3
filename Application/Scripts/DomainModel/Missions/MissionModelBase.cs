/*
 * Gives missions from different tables one shape. A derived class packs its master row into a
 * MissionContent and the player's row into a MissionProgress, and the properties read from these
 * two. Progress is null as long as the player has no row, which counts as 0, not cleared and not
 * received. SetProgress replaces it as a whole, so count and flags change together.
 */
using Pelso.Rules;

namespace Pelso.DomainModel;

/// <summary>What every mission table says.</summary>
/// <param name="OptionId">What the mission asks for; -1 where the table has no such column.</param>
public sealed record MissionContent(
    long MissionId, int MissionType, int ClearCount, int CommonRewardType, long RewardOptionId, int RewardNum, long OptionId = -1,
    int OptionNum = -1);

/// <summary>The player's row for a mission, from whichever of the five tables it comes.</summary>
public sealed record MissionProgress(int ClearedCount, bool IsCleared, bool IsReceived);

public abstract class MissionModelBase<TModel, TMissionType>(
    CMissionCategory category, MissionContent content, MissionProgress? progress, string missionNameBase)
    : DomainModelBase<TModel>, IMissionInfo
    where TModel : MissionModelBase<TModel, TMissionType>
    where TMissionType : struct, Enum
{
    public override long ID => content.MissionId;
    public string MissionNameBase => missionNameBase;
    public CMissionCategory MissionCategory => category;
    public TMissionType MissionType => MissionTypeIndex.As<TMissionType>();
    public int MissionTypeIndex => content.MissionType;
    public long MissionOptionId => content.OptionId;
    public int MissionOptionNum => content.OptionNum;
    public virtual int ClearedCount => progress?.ClearedCount ?? 0;
    public int ClearCount => content.ClearCount;
    public bool IsCleared => progress?.IsCleared ?? false;
    public bool IsReceived => progress?.IsReceived ?? false;
    public virtual bool IsShow => true;
    public bool CanReceive => IsCleared && !IsReceived;
    public CCommonRewardType RewardType => content.CommonRewardType.As<CCommonRewardType>();
    public int Num => content.RewardNum;
    /// <summary>
    /// Belongs to the reward; what the mission itself asks for is in MissionOptionId.
    /// </summary>
    public long OptionId => content.RewardOptionId;

    protected MissionProgress? Progress => progress;

    public INotificationInfo GetNotificationInfo()
    {
        // C# has no direct cast from int to a type parameter, hence the way over object. The
        // unboxing works for enums based on int.
        var type = (TMissionType)(object)MissionTypeIndex;
        // The id is 1000 times the category plus the type, so category 2 with type 15 gives 2015;
        // the members of CNotificationContentId have to keep to this scheme.
        return Enum.IsDefined(type)
            ? new NotificationInfo((CNotificationContentId)(1000 * (int)category + MissionTypeIndex), this)
            : throw Unlisted.Value(type, nameof(MissionType));
    }

    protected void SetProgress(MissionProgress? row) => progress = row;
}
