namespace Api.App.Classes.Tutorial;

[MemoryPackable]
public partial class MainRequest : IClassesRequest
{
    public int MainTutorialProgress { get; set; }
}

[MemoryPackable]
public partial class MainResponse : AnClassesResponse
{
    public List<UUser>? UUser { get; set; }
}

[MemoryPackable]
public partial class SubRequest : IClassesRequest
{
    public long SubTutorialFlags { get; set; }
}

[MemoryPackable]
public partial class SubResponse : AnClassesResponse
{
    public List<UUser>? UUser { get; set; }
}

[MemoryPackable]
public partial class FixGashaRequest : IClassesRequest
{
    public int MainTutorialProgress { get; set; }
}

[MemoryPackable]
public partial class FixGashaResponse : AnClassesResponse
{
    public UpdateInfo? UpdateInfo { get; set; }
    public List<UUser>? UUser { get; set; }
}

[MemoryPackable]
public partial class ResearchResultRequest : IClassesRequest
{
    public int MainTutorialProgress { get; set; }
    public long MainCardId { get; set; }
    public long SupportCardId1 { get; set; }
    public long SupportCardId2 { get; set; }
    public long SupportCardId3 { get; set; }
    public long SupportCardId4 { get; set; }
}

[MemoryPackable]
public partial class ResearchResultResponse : AnClassesResponse
{
    public List<UUser>? UUser { get; set; }
    public List<UStatus>? UStatus { get; set; }
    public List<UChaostone>? UChaostone { get; set; }
    public List<UResearchDeck>? UResearchDeck { get; set; }
    public List<UDearnessLvChara>? UDearnessLvChara { get; set; }
    public List<UDearnessLvClass>? UDearnessLvClass { get; set; }
    public List<UStoryMainParagraph>? UStoryMainParagraph { get; set; }
    public List<UStoryBattle>? UStoryBattle { get; set; }
}
