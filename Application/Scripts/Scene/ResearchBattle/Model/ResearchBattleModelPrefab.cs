/*
 * Hands the scene's root and the fixed path of the battle's prefab to PrefabModel.
 */
namespace Pelso.Scene.ResearchBattle;

public sealed class ResearchBattleModelPrefab(SceneObject sceneRoot) : PrefabModel(sceneRoot, PREFAB_PATH)
{
    const string PREFAB_PATH = "Application/Resource/UI/Scene/ResearchBattle/Prefab/ResearchBattle.prefab";
}
