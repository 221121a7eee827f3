namespace Api.App.Classes.PartsResponse;

[MemoryPackable]
public partial class MResearchArea
{
    public long ResearchAreaId { get; set; }
    public long NameStringId { get; set; }
    public long DetailStringId { get; set; }
    public long ResearchPlaceId1 { get; set; }
    public long ResearchPlaceId2 { get; set; }
    public long ResearchPlaceId3 { get; set; }
    public long ResearchPlaceId4 { get; set; }
    public int Attribute1 { get; set; }
    public int Attribute2 { get; set; }
    public int OpenCondition { get; set; }
}

[MemoryPackable]
public partial class MResearchPlace
{
    public long ResearchPlaceId { get; set; }
    public long StringId { get; set; }
    public int Attribute { get; set; }
}

[MemoryPackable]
public partial class MResearchPlaceGrowth
{
    public long ResearchPlaceGrowthId { get; set; }
    public long ResearchPlaceId { get; set; }
    public int ResearchPlaceLv { get; set; }
    public int EnergyCost { get; set; }
    public int Red { get; set; }
    public int Blue { get; set; }
    public int Yellow { get; set; }
    public int Green { get; set; }
}

[MemoryPackable]
public partial class MResearchPartSkill
{
    public long ResearchPartSkillId { get; set; }
    public long NameStringId { get; set; }
    public long DetailStringId { get; set; }
    public int ResearchPartSkillEffectType { get; set; }
    public int EffectValueCategory { get; set; }
    public int EffectValue { get; set; }
    public long SortNo { get; set; }
}

[MemoryPackable]
public partial class MResearchRequestCard
{
    public long ResearchRequestCardId { get; set; }
    public long CardId { get; set; }
    public long NameStringId { get; set; }
    public long DetailStringId { get; set; }
    public bool IsFeatureRequest { get; set; }
    public int Difficulty { get; set; }
    public int ConditionRed { get; set; }
    public int ConditionBlue { get; set; }
    public int ConditionYellow { get; set; }
    public int ConditionGreen { get; set; }
    public int ChaoskillAcquireProbability { get; set; }
    public int OrderCount { get; set; }
    public long SortNo { get; set; }
}

[MemoryPackable]
public partial class MResearchRequestCardRewardChaoskill
{
    public long ResearchRequestCardRewardChaoskillId { get; set; }
    public long ResearchRequestCardId { get; set; }
    public long ChaoskillId { get; set; }
    public int ChaoskillLv { get; set; }
}

[MemoryPackable]
public partial class MResearchRequestCardRewardParameter
{
    public long ResearchRequestCardRewardParameterId { get; set; }
    public long ResearchRequestCardId { get; set; }
    public int ParameterType { get; set; }
    public int Num { get; set; }
}

[MemoryPackable]
public partial class MResearchRequestResearchArea
{
    public long ResearchRequestResearchAreaId { get; set; }
    public long ResearchAreaId { get; set; }
    public long NameStringId { get; set; }
    public long DetailStringId { get; set; }
    public bool IsFeatureRequest { get; set; }
    public int Difficulty { get; set; }
    public int ConditionRed { get; set; }
    public int ConditionBlue { get; set; }
    public int ConditionYellow { get; set; }
    public int ConditionGreen { get; set; }
    public int ChaoskillLvUpNum { get; set; }
    public int OrderCount { get; set; }
    public long SortNo { get; set; }
}

[MemoryPackable]
public partial class MResearchRequestResearchAreaRewardBond
{
    public long ResearchRequestResearchAreaRewardBondId { get; set; }
    public long ResearchRequestResearchAreaId { get; set; }
    public int AddBond { get; set; }
    public int Num { get; set; }
}

[MemoryPackable]
public partial class MResearchRequestResearchAreaRewardParameter
{
    public long ResearchRequestResearchAreaRewardParameterId { get; set; }
    public long ResearchRequestResearchAreaId { get; set; }
    public int ParameterType { get; set; }
    public int Num { get; set; }
}

[MemoryPackable]
public partial class MResearchRequestResearchAreaRewardResearchPlaceLv
{
    public long ResearchRequestResearchAreaRewardResearchPlaceLvId { get; set; }
    public long ResearchRequestResearchAreaId { get; set; }
    public long ResearchPlaceId { get; set; }
    public int Num { get; set; }
}
