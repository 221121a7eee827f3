namespace Api.App.Classes.PartsResponse;

[MemoryPackable]
public partial class MChaoskill
{
    public long ChaoskillId { get; set; }
    public long NameStringId { get; set; }
    public long DetailStringId { get; set; }
    public int ChaoskillRarity { get; set; }
    public int ChaoskillEffectType { get; set; }
    public long SortNo { get; set; }
}

[MemoryPackable]
public partial class MChaoskillEffectValue
{
    public long ChaoskillEffectValueId { get; set; }
    public long ChaoskillId { get; set; }
    public int Lv1EffectValue { get; set; }
    public int Lv2EffectValue { get; set; }
    public int Lv3EffectValue { get; set; }
    public int Lv4EffectValue { get; set; }
    public int Lv5EffectValue { get; set; }
}

[MemoryPackable]
public partial class MChaoskillTriggerProbability
{
    public long ChaoskillTriggerProbabilityId { get; set; }
    public long ChaoskillId { get; set; }
    public int Lv1TriggerProbability { get; set; }
    public int Lv2TriggerProbability { get; set; }
    public int Lv3TriggerProbability { get; set; }
    public int Lv4TriggerProbability { get; set; }
    public int Lv5TriggerProbability { get; set; }
}

[MemoryPackable]
public partial class MChaoskillTriggerCondition
{
    public long ChaoskillTriggerConditionId { get; set; }
    public long ChaoskillId { get; set; }
    public long ChaoskillTriggerConditionValue { get; set; }
}

[MemoryPackable]
public partial class MChaoskillEffectTarget
{
    public long ChaoskillEffectTargetId { get; set; }
    public long ChaoskillId { get; set; }
    public long CharaGroupId { get; set; }
}

[MemoryPackable]
public partial class MChaostone
{
    public long ChaostoneId { get; set; }
    public long CardId { get; set; }
    public long CharaId { get; set; }
    public int EdEpType { get; set; }
}

[MemoryPackable]
public partial class MResearchChaostoneRank
{
    public long ResearchChaostoneRankId { get; set; }
    public int ChaostoneRank { get; set; }
    public int MinTotalScore { get; set; }
}

[MemoryPackable]
public partial class MChaostoneSell
{
    public long ChaostoneSellId { get; set; }
    public int ChaostoneRank { get; set; }
    public int Attribute { get; set; }
    public long ItemId { get; set; }
    public int ItemNum { get; set; }
    public int CoinNum { get; set; }
}

[MemoryPackable]
public partial class MStoryChaostone
{
    public long StoryChaostoneId { get; set; }
    public long StoryBattleId { get; set; }
    public long ChaostoneId { get; set; }
    public int Attribute { get; set; }
    public int ChaostoneRank { get; set; }
    public int Score { get; set; }
    public int Red { get; set; }
    public int Blue { get; set; }
    public int Yellow { get; set; }
    public int Green { get; set; }
    public List<Chaoskill>? Chaoskill { get; set; }
}
