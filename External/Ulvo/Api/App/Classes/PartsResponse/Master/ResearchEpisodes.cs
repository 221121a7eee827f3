/*
 * Carries the episode tables that BasicMaster and LowMaster ship, as MemoryPack rows without
 * logic. Four families (research, support, character and research area) share one shape: an
 * episode row, reward rows holding the episode's id, then chaoskill and parameter rows holding the
 * reward's id. Research episodes add a condition row on top of that. The links are bare long ids,
 * so a reader joins the lists itself, and no class here checks that a referenced row exists.
 */
namespace Api.App.Classes.PartsResponse;

[MemoryPackable]
public partial class MResearchEp
{
    /// <summary>
    /// MemoryPack writes members in declaration order and without names, so reordering or retyping
    /// one shifts whatever follows. As declared, a row takes 54 bytes: 1 for the member count, 32
    /// for four longs, then 4, 8, 1 and 8.
    /// </summary>
    public long ResearchEpId { get; set; }
    public long CardId { get; set; }
    public long CharaId { get; set; }
    public long AdvVariationId { get; set; }
    public int Num { get; set; }
    public long StringId { get; set; }
    public bool IsEdEp { get; set; }
    public long SortNo { get; set; }
}

[MemoryPackable]
public partial class MResearchEpReward
{
    public long ResearchEpRewardId { get; set; }
    /// <summary>
    /// Joins to MResearchEp.ResearchEpId. The row has its own id as well, so one episode can own
    /// several rewards, told apart by ChoiceNo.
    /// </summary>
    public long ResearchEpId { get; set; }
    public int ChoiceNo { get; set; }
    public int Weight { get; set; }
}

[MemoryPackable]
public partial class MResearchEpRewardChaoskill
{
    public long ResearchEpRewardChaoskillId { get; set; }
    public long ResearchEpRewardId { get; set; }
    /// <summary>
    /// The row ends without a level, unlike the character and research area versions, which carry
    /// ChaoskillLv.
    /// </summary>
    public long ChaoskillId { get; set; }
}

[MemoryPackable]
public partial class MResearchEpRewardParameter
{
    public long ResearchEpRewardParameterId { get; set; }
    public long ResearchEpRewardId { get; set; }
    /// <summary>
    /// A raw int instead of an enum, so an unfamiliar value loads without error and has to be
    /// handled by the code that reads it.
    /// </summary>
    public int ParameterType { get; set; }
    public int Num { get; set; }
}

[MemoryPackable]
public partial class MResearchEdEpCondition
{
    public long ResearchEdEpConditionId { get; set; }
    public long ResearchEpId { get; set; }
    public int Red { get; set; }
    public int Blue { get; set; }
    public int Yellow { get; set; }
    public int Green { get; set; }
    /// <summary>
    /// Four fixed slots instead of a list. They close the class, so a further slot can be appended
    /// without moving the existing members.
    /// </summary>
    public long CharaId1 { get; set; }
    public long CharaId2 { get; set; }
    public long CharaId3 { get; set; }
    public long CharaId4 { get; set; }
}

[MemoryPackable]
public partial class MSupportEp
{
    public long SupportEpId { get; set; }
    public long CardId { get; set; }
    public long CharaId { get; set; }
    public long AdvVariationId { get; set; }
    public int Num { get; set; }
    public long StringId { get; set; }
    /// <summary>
    /// Same columns as MResearchEp without IsEdEp, which makes the row one byte shorter (53), so
    /// the two layouts cannot be read as each other.
    /// </summary>
    public long SortNo { get; set; }
}

[MemoryPackable]
public partial class MSupportEpReward
{
    public long SupportEpRewardId { get; set; }
    public long SupportEpId { get; set; }
    public int ChoiceNo { get; set; }
    public int Weight { get; set; }
}

[MemoryPackable]
public partial class MSupportEpRewardChaoskill
{
    public long SupportEpRewardChaoskillId { get; set; }
    public long SupportEpRewardId { get; set; }
    public long ChaoskillId { get; set; }
}

[MemoryPackable]
public partial class MSupportEpRewardParameter
{
    public long SupportEpRewardParameterId { get; set; }
    public long SupportEpRewardId { get; set; }
    public int ParameterType { get; set; }
    public int Num { get; set; }
}

[MemoryPackable]
public partial class MCharaEp
{
    public long CharaEpId { get; set; }
    /// <summary>
    /// Keyed by a character group, so a CharaId taken from a research or support episode does not
    /// match this column directly.
    /// </summary>
    public long CharaGroupId { get; set; }
    public int Num { get; set; }
    public long StringId { get; set; }
    public long SortNo { get; set; }
}

[MemoryPackable]
public partial class MCharaEpReward
{
    public long CharaEpRewardId { get; set; }
    public long CharaEpId { get; set; }
    public int ChoiceNo { get; set; }
    public int Weight { get; set; }
}

[MemoryPackable]
public partial class MCharaEpRewardChaoskill
{
    public long CharaEpRewardChaoskillId { get; set; }
    public long CharaEpRewardId { get; set; }
    public long ChaoskillId { get; set; }
    public int ChaoskillLv { get; set; }
}

[MemoryPackable]
public partial class MCharaEpRewardParameter
{
    public long CharaEpRewardParameterId { get; set; }
    public long CharaEpRewardId { get; set; }
    public int ParameterType { get; set; }
    public int Num { get; set; }
}

[MemoryPackable]
public partial class MResearchAreaEp
{
    public long ResearchAreaEpId { get; set; }
    public long ResearchAreaId { get; set; }
    public int Num { get; set; }
    public long StringId { get; set; }
    public long SortNo { get; set; }
}

[MemoryPackable]
public partial class MResearchAreaEpReward
{
    public long ResearchAreaEpRewardId { get; set; }
    public long ResearchAreaEpId { get; set; }
    public int ChoiceNo { get; set; }
    public int Weight { get; set; }
}

[MemoryPackable]
public partial class MResearchAreaEpRewardChaoskill
{
    public long ResearchAreaEpRewardChaoskillId { get; set; }
    public long ResearchAreaEpRewardId { get; set; }
    public long ChaoskillId { get; set; }
    public int ChaoskillLv { get; set; }
}

[MemoryPackable]
public partial class MResearchAreaEpRewardParameter
{
    public long ResearchAreaEpRewardParameterId { get; set; }
    public long ResearchAreaEpRewardId { get; set; }
    public int ParameterType { get; set; }
    public int Num { get; set; }
}
