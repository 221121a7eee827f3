/*
 * Carries a reward claim for one class, listing the levels to claim and returning the rewards with
 * the updated records.
 */
namespace Api.App.Classes.DearnessLvClass;

[MemoryPackable]
public partial class GetRewardRequest : IClassesRequest
{
    public long ClassId { get; set; }
    /// <summary>
    /// Each id is wrapped in an object; a plain List&lt;long&gt; would serialize differently,
    /// without the per-object header.
    /// </summary>
    public List<DearnessLvClass>? DearnessLvClassIdList { get; set; }
}

[MemoryPackable]
public partial class DearnessLvClass
{
    public long DearnessLvClassId { get; set; }
}

[MemoryPackable]
public partial class GetRewardResponse : AnClassesResponse
{
    public CommonRewardList? RewardList { get; set; }
    public UpdateInfo? UpdateInfo { get; set; }
    public List<UDearnessLvClassReward>? UDearnessLvClassReward { get; set; }
}
