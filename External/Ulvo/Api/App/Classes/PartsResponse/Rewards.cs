/*
 * Describes granted items and battle outcomes, where a reward is identified by CommonRewardType
 * together with OptionId, so the option id has no meaning when read without the type.
 */
namespace Api.App.Classes.PartsResponse;

[MemoryPackable]
public partial class ItemEventInfo
{
    public int CommonRewardType { get; set; }
    public long OptionId { get; set; }
    public int Num { get; set; }
}

[MemoryPackable]
public partial class ItemEventInfoRarity
{
    public int CommonRewardType { get; set; }
    public long OptionId { get; set; }
    public int Num { get; set; }
    /// <summary>
    /// The one column beyond ItemEventInfo. The classes share no base, so code that handles both
    /// has to copy or branch.
    /// </summary>
    public int Rarity { get; set; }
}

[MemoryPackable]
public partial class DropReward
{
    public int CommonRewardType { get; set; }
    public long OptionId { get; set; }
    public int Num { get; set; }
    public int Rarity { get; set; }
}

[MemoryPackable]
public partial class CommonRewardList
{
    public bool IsOver { get; set; }
    public List<ItemEventInfo>? ItemEventInfo { get; set; }
}

[MemoryPackable]
public partial class BattleReport
{
    public int No { get; set; }
    public int CombatPower { get; set; }
    public int BattleDamage { get; set; }
    public int BattleDamageCoefficient { get; set; }
    public List<long>? ChaoskillIdList { get; set; }
}

[MemoryPackable]
public partial class BattleResult
{
    public bool IsWin { get; set; }
    public int BattleDamage { get; set; }
    /// <summary>
    /// Three separate lists, each with its own IsOver flag. Merging them would lose which one the
    /// flag belonged to, and each can be null independently of IsWin.
    /// </summary>
    public CommonRewardList? RewardList { get; set; }
    public CommonRewardList? DropRewardList { get; set; }
    public CommonRewardList? CampaignDropRewardList { get; set; }
}
