/*
 * Joins one reward's content with its level row and the player's row for that level. The player's
 * row carries the whole state: absent means not open, present means open, and its flag tells
 * whether the reward was received. The collection narrows rewards to a group, or to one level of a
 * group.
 */
namespace Pelso.DomainModel;

/// <summary>One reward of an affinity level of a character group; all rewards of that level are opened and received together.</summary>
public sealed class DearnessRewardCharaModel(
    MDearnessLvCharaRewardContent mDearnessLvCharaRewardContent, MDearnessLvChara mDearnessLvChara,
    UDearnessLvCharaReward? uDearnessLvCharaReward) : DomainModelBase<DearnessRewardCharaModel>, ICommonItemRewardInfo
{
    public override long ID => mDearnessLvCharaRewardContent.DearnessLvCharaRewardContentId;
    public long DearnessLvCharaId => mDearnessLvCharaRewardContent.DearnessLvCharaId;
    public long CharaGroupId => mDearnessLvCharaRewardContent.CharaGroupId;
    public int DearnessLv => mDearnessLvChara.DearnessLv;
    public int DearnessPt => mDearnessLvChara.DearnessPt;
    public CCommonRewardType RewardType => mDearnessLvCharaRewardContent.CommonRewardType.As<CCommonRewardType>();
    public long OptionId => mDearnessLvCharaRewardContent.OptionId;
    public int Num => mDearnessLvCharaRewardContent.Num;
    public bool IsOpen => uDearnessLvCharaReward != null;
    /// <summary>
    /// False both for a level that is not open and for one that is open but not yet received; check
    /// IsOpen to tell them apart.
    /// </summary>
    public bool IsReceived => uDearnessLvCharaReward?.IsReceived ?? false;

    /// <summary>
    /// Rewards of one level share their state, so each model of that level has to be given the row.
    /// </summary>
    public void SetUDearnessLvCharaReward(UDearnessLvCharaReward? row) => uDearnessLvCharaReward = row;
}

public sealed class DearnessRewardCharaModelCollection
    : DomainModelCollectionBase<DearnessRewardCharaModel, DearnessRewardCharaModelCollection>
{
    public DearnessRewardCharaModelCollection FilterBy(long charaGroupId) => FindAll(m => m.CharaGroupId == charaGroupId);

    /// <summary>
    /// The level's row id comes first here, while the overload with one argument takes the group
    /// id; both are long, so swapped arguments still compile.
    /// </summary>
    public DearnessRewardCharaModelCollection FilterBy(long dearnessLvCharaId, long charaGroupId) =>
        FindAll(m => m.DearnessLvCharaId == dearnessLvCharaId && m.CharaGroupId == charaGroupId);
}

public static class DearnessRewardCharaModelCollectionUtil
{
    public static DearnessRewardCharaModelCollection ToCollection(this IEnumerable<DearnessRewardCharaModel> models) => [.. models];
}
