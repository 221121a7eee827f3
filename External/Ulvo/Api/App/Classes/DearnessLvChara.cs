/*
 * Carries a reward claim for one character group, listing the levels to claim and returning the
 * rewards with the updated records.
 */
namespace Api.App.Classes.DearnessLvChara;

[MemoryPackable]
public partial class GetRewardRequest : IClassesRequest
{
    public long CharaGroupId { get; set; }
    /// <summary>
    /// Each id is wrapped in an object, so claiming ids 5 and 6 takes two DearnessLvChara elements.
    /// </summary>
    public List<DearnessLvChara>? DearnessLvCharaIdList { get; set; }
}

[MemoryPackable]
public partial class DearnessLvChara
{
    public long DearnessLvCharaId { get; set; }
}

[MemoryPackable]
public partial class GetRewardResponse : AnClassesResponse
{
    public CommonRewardList? RewardList { get; set; }
    public UpdateInfo? UpdateInfo { get; set; }
    public List<UDearnessLvCharaReward>? UDearnessLvCharaReward { get; set; }
}
