namespace Api.App.Classes.VIPRoom;

[MemoryPackable]
public partial class CharaChangeRequest : IClassesRequest
{
    public long CharaId { get; set; }
}

[MemoryPackable]
public partial class CharaChangeResponse : AnClassesResponse
{
    public List<UDearnessChara>? UDearnessChara { get; set; }
    public UpdateInfo? UpdateInfo { get; set; }
}

[MemoryPackable]
public partial class CostumeLive2DChangeRequest : IClassesRequest
{
    public long CharaId { get; set; }
    public long CostumeLive2DId { get; set; }
}

[MemoryPackable]
public partial class CostumeLive2DChangeResponse : AnClassesResponse
{
    public List<UDearnessChara>? UDearnessChara { get; set; }
    public UpdateInfo? UpdateInfo { get; set; }
}

[MemoryPackable]
public partial class PresentRequest : IClassesRequest
{
    public long CharaGroupId { get; set; }
    public long DearnessItemId { get; set; }
    public int Num { get; set; }
}

[MemoryPackable]
public partial class PresentResponse : AnClassesResponse
{
    public List<UDearnessLvChara>? UDearnessLvChara { get; set; }
    public List<UDearnessLvClass>? UDearnessLvClass { get; set; }
    public List<UDearnessLvCharaReward>? UDearnessLvCharaReward { get; set; }
    public List<UDearnessLvClassReward>? UDearnessLvClassReward { get; set; }
    public List<UDearnessItem>? UDearnessItem { get; set; }
    public UpdateInfo? UpdateInfo { get; set; }
}

[MemoryPackable]
public partial class TouchRequest : IClassesRequest
{
    public long CharaGroupId { get; set; }
}

[MemoryPackable]
public partial class TouchResponse : AnClassesResponse
{
    public List<UDearnessLvChara>? UDearnessLvChara { get; set; }
    public List<UDearnessLvClass>? UDearnessLvClass { get; set; }
    public List<UDearnessLvCharaReward>? UDearnessLvCharaReward { get; set; }
    public List<UDearnessLvClassReward>? UDearnessLvClassReward { get; set; }
    public UpdateInfo? UpdateInfo { get; set; }
}
