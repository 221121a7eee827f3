using MemoryPack;

namespace Pelso.ServerData;

[MemoryPackable]
public sealed partial record DResearchBattleStart(
    long ResearchBattleStartId, long CharaId, int Live2DVariatioId, int SuitId, string CueName, string Motion, string Face);

[MemoryPackable]
public sealed partial record DResearchBattle(long ResearchBattleId, long CardId, long BgDirectionId, long EnemyDirectionId);

[MemoryPackable]
public sealed partial record DBattleBg(long BgDirectionId, long BgId, long BgVariationId);

/// <summary>A place without an enemy has -1 twice.</summary>
[MemoryPackable]
public sealed partial record DBattleEnemy(
    long EnemyDirectionId, long EnemyCharaId1, long EnemyVariationId1, long EnemyCharaId2, long EnemyVariationId2, long EnemyCharaId3,
    long EnemyVariationId3, long EnemyCharaId4, long EnemyVariationId4);

[MemoryPackable]
public sealed partial record DCardOldEffect(long CharaId, long VariationId, long CardId);
