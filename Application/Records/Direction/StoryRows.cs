using MemoryPack;

namespace Pelso.ServerData;

[MemoryPackable]
public sealed partial record DStorySelectBg(long Id, string BgPath);

[MemoryPackable]
public sealed partial record DStorySelectCategoryPanel(long Id, string BgPath);

[MemoryPackable]
public sealed partial record DMainStoryBg(long Id, long PartId, long ChapterId, string BgPath);

[MemoryPackable, AssetName("DStoryEventSelectBg")]
public sealed partial record DStorySelectEventBg(long EventId, string EventBgPath);
