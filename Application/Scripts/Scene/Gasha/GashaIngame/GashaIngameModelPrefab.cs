/*
 * Names the result prefab, from which the reveal scene is built.
 */
namespace Pelso.Scene.Gasha.GashaIngame;

public sealed class GashaIngameModelPrefab(SceneObject sceneRoot) : PrefabModel(sceneRoot, MainPrefabPath)
{
    const string MainPrefabPath = GashaCommon.Prefabs + "GashaResult.prefab";
}
