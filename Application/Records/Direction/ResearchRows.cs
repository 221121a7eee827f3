using MemoryPack;

namespace Pelso.ServerData;

/// <summary>One of the two performance ids is -1: the row is for the main or for the support character.</summary>
[MemoryPackable]
public sealed partial record DResearchCommandCharaPattern(
    long GroupId, long PerformanceId, bool Priority, long SupportPerformanceId, bool SupportPriority);

[MemoryPackable]
public sealed partial record DResearchCommandCharaPerformance(
    long CharaPerformanceId, long CharaId, long PerformanceId, string CueName, int Text, string Motion, string Face);

[MemoryPackable]
public sealed partial record DResearchAreaBg(long ResearchAreaId, string BgPath);

[MemoryPackable]
public sealed partial record DResearchPlaceBg(long ResearchPlaceId, string BgPath);

/// <summary>Type 1 is the main character's line for one place, type 2 a support character's for any.</summary>
[MemoryPackable]
public sealed partial record DResearchPlaceChoicePerformance(
    long PlaceChoiceId, long CharaId, int CharaType, long AreaId, long PlaceId, string CueName, string Motion, string Face, int Text);

[MemoryPackable]
public sealed partial record DResearchStartCharaPerformance(long RecerchStartId, long CharaId, string CueName, string Motion, string Face);

[MemoryPackable]
public sealed partial record DResearchStartPartPerformance(long PartStartId, long CharaId, string CueName, string Motion, string Face);

[MemoryPackable]
public sealed partial record DResearchInheritancePerformance(
    long InheritancePerformanceId, long CharaId, string CueName, string Motion, string Face);

[MemoryPackable]
public sealed partial record DResearchRestResult(long ResearchRestId, long CharaId, string CueName, string Motion, string Face);

[MemoryPackable]
public sealed partial record DResearchEmotionResult(long ResearchEmotionId, long CharaId, string Motion, string Face);

[MemoryPackable]
public sealed partial record DResearchDeckCharaPerformance(long ResearchDeckCharaPerformanceId, long CharaId, string Motion, string Face);

/// <summary>Types 1 and 2 speak for a group of effects, type 3 for one card.</summary>
[MemoryPackable]
public sealed partial record DResearchSupportEffectPerformance(
    long SupportEffectPerformanceId, long CharaId, long CardId, int SupportEffectType, string CueName, string Motion, string Face);
