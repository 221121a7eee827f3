using Pelso.Engine.Rigs;

namespace Pelso.Scene.ResearchBattle;

/// <summary>Who fights in the staged battle, and how the stage zooms.</summary>
public sealed record ResearchBattleTorixSpineData(Rig TorixSkeletonDataAsset, Rig AttackBgEffectSkeletonDataAsset, List<Rig> EneySkeletonDataAssets,
    PelsoBattleAttackStagingUitlity.AttackStaging AttackStaging, CAttributeType AttributeType);
