/*
 * Joins a reward row of a class's affinity level with the level row and the player's own row, and
 * reads through to them on each access. The player's row may be null, and
 * SetUDearnessLvClassReward replaces it on the living model, so IsOpen and IsReceived follow
 * without a rebuild. The collection narrows the rewards by class, or by level and class together.
 */
namespace Pelso.DomainModel;

/// <summary>One reward of an affinity level of a class; all rewards of that level are opened and received together.</summary>
public sealed class DearnessRewardClassModel(
    MDearnessLvClassRewardContent mDearnessLvClassRewardContent, MDearnessLvClass mDearnessLvClass,
    UDearnessLvClassReward? uDearnessLvClassReward) : DomainModelBase<DearnessRewardClassModel>, ICommonItemRewardInfo
{
    public override long ID => mDearnessLvClassRewardContent.DearnessLvClassRewardContentId;
    public long DearnessLvClassId => mDearnessLvClassRewardContent.DearnessLvClassId;
    public long ClassId => mDearnessLvClassRewardContent.ClassId;
    public int DearnessLv => mDearnessLvClass.DearnessLv;
    public int DearnessPt => mDearnessLvClass.DearnessPt;
    public CCommonRewardType RewardType => mDearnessLvClassRewardContent.CommonRewardType.As<CCommonRewardType>();
    public long OptionId => mDearnessLvClassRewardContent.OptionId;
    public int Num => mDearnessLvClassRewardContent.Num;
    /// <summary>
    /// The row's existence opens the reward, and its flag marks it received: a row whose flag is
    /// false means open but still unclaimed.
    /// </summary>
    public bool IsOpen => uDearnessLvClassReward != null;
    public bool IsReceived => uDearnessLvClassReward?.IsReceived ?? false;

    public void SetUDearnessLvClassReward(UDearnessLvClassReward? row) => uDearnessLvClassReward = row;
}

public sealed class DearnessRewardClassModelCollection
    : DomainModelCollectionBase<DearnessRewardClassModel, DearnessRewardClassModelCollection>
{
    public DearnessRewardClassModelCollection FilterBy(long classId) => FindAll(m => m.ClassId == classId);

    /// <summary>
    /// The level id comes first and the class id second; both are long, so swapped arguments
    /// compile but match the wrong rows or none.
    /// </summary>
    public DearnessRewardClassModelCollection FilterBy(long dearnessLvClassId, long classId) =>
        FindAll(m => m.DearnessLvClassId == dearnessLvClassId && m.ClassId == classId);
}

public static class DearnessRewardClassModelCollectionUtil
{
    public static DearnessRewardClassModelCollection ToCollection(this IEnumerable<DearnessRewardClassModel> models) => [.. models];
}
