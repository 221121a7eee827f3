/*
 * Reports what a research step granted, with one list per kind of reward so that each kind keeps
 * its own columns, while SupportEffectEventInfo stands apart and links a support card to an
 * effect.
 */
namespace Api.App.Classes.PartsResponse;

[MemoryPackable]
public partial class ResearchRewardEventInfo
{
    public List<RewardParameterEventInfo>? RewardParameterEventInfo { get; set; }
    public List<RewardChaoskillEventInfo>? RewardChaoskillEventInfo { get; set; }
}

[MemoryPackable]
public partial class ResearchRequestRewardEventInfo : ResearchRewardEventInfo
{
    /// <summary>
    /// MemoryPack writes inherited members first, so these lists follow the two from the base
    /// class. Adding a member to the base therefore moves them in the data too.
    /// </summary>
    public List<RewardBondEventInfo>? RewardBondEventInfo { get; set; }
    public List<RewardResearchPlaceLvEventInfo>? RewardResearchPlaceLvEventInfo { get; set; }
}

[MemoryPackable]
public partial class RewardParameterEventInfo
{
    public int ResearchParameterType { get; set; }
    public int Num { get; set; }
}

[MemoryPackable]
public partial class RewardChaoskillEventInfo
{
    public long ChaoskillId { get; set; }
    public int ChaoskillLv { get; set; }
}

[MemoryPackable]
public partial class RewardBondEventInfo
{
    public long AddBond { get; set; }
    public int Num { get; set; }
}

[MemoryPackable]
public partial class RewardResearchPlaceLvEventInfo
{
    public long ResearchPlaceId { get; set; }
    public int Num { get; set; }
}

[MemoryPackable]
public partial class SupportEffectEventInfo
{
    public long SupportCardId { get; set; }
    public long SupportEffectId { get; set; }
}
