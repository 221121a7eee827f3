/*
 * Gives the prefab base class the scene root and the path of the battle's main prefab.
 */
namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

public sealed class StandardBattleIngameModelPrefab(SceneObject sceneRoot) : PrefabModel(sceneRoot, MainPrefabPath)
{
    const string MainPrefabPath = "Application/Resource/UI/Scene/StandardBattle/Prefab/StandardBattle.prefab";
}
