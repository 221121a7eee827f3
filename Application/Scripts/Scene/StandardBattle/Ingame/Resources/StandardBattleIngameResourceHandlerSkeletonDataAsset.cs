/*
 * Registers the battle's rigs in the shared resource set and fetches them again by the same path.
 * Each Create method must run before the set is loaded, and its Get method after. Fighters are
 * found through their model, enemies through an index, and the moving backgrounds through fixed
 * paths.
 */
using Pelso.Engine.Rigs;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>The figures and moving backgrounds of a battle, by what they show.</summary>
public sealed class StandardBattleIngameResourceHandlerSkeletonDataAsset(ResourceSet resources)
{
    const string Staging = "Application/Resource/Spine/StagingBackground/";
    const string STANGINGBACKGROUND_PATH = Staging + "StandBy/Bg_BtlStandBy_SkeletonData.asset";
    const string BATTLESTARTBACKGROUND_PATH = Staging + "BattleStart/Bg_BtlStart_SkeletonData.asset";
    const string FINISHBACKGROUND_PATH = Staging + "Finish/Bg_AttackSpWait_SkeletonData.asset";

    /// <summary>
    /// Path of each enemy's rig by index, as the getter is told only the index.
    /// </summary>
    readonly Dictionary<int, string> _enemies = [];

    public void CreateSkeletonDataAsset(CharaModel chara) => resources.Add<Rig>(chara.GetSpineSd02Path());
    public Rig? GetSkeletonDataAsset(CharaModel chara) => resources.Get<Rig>(chara.GetSpineSd02Path());

    public void CreateSkeletonDataAssetClothes(CharaModel chara) => resources.Add<Rig>(chara.CostumeSDModel.GetSD01Path());
    public Rig? GetSkeletonDataAssetClothes(CharaModel chara) => resources.Get<Rig>(chara.CostumeSDModel.GetSD01Path());

    /// <summary>
    /// Stores the path and registers it in one step; a second call with the same index replaces the
    /// stored path.
    /// </summary>
    public void CreateSkeletonDataAssetEnemy(int index, string path) => resources.Add<Rig>(_enemies[index] = path);
    /// <summary>
    /// An index that was never registered throws KeyNotFoundException instead of giving null.
    /// </summary>
    public Rig? GetSkeletonDataAssetEnemy(int index) => resources.Get<Rig>(_enemies[index]);

    public void CreateBackgroundEffects() =>
        resources.Add<Rig>([BattleAttackBgEffect.BACKGROUND_EFFECT_PATH, STANGINGBACKGROUND_PATH, BATTLESTARTBACKGROUND_PATH, FINISHBACKGROUND_PATH]);

    /// <summary>
    /// This getter and the three below promise a rig that is not null, which holds only after
    /// CreateBackgroundEffects and the load.
    /// </summary>
    public Rig GetAttackBackgroundEffect() => resources.Get<Rig>(BattleAttackBgEffect.BACKGROUND_EFFECT_PATH)!;
    public Rig GetStandByBackgroundEffect() => resources.Get<Rig>(STANGINGBACKGROUND_PATH)!;
    public Rig GetBattleStartBackgroundEffect() => resources.Get<Rig>(BATTLESTARTBACKGROUND_PATH)!;
    public Rig GetFinishBackgroundEffect() => resources.Get<Rig>(FINISHBACKGROUND_PATH)!;
}
