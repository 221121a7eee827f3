/*
 * Gives PrefabModel the path of the scene's main prefab.
 */
namespace Pelso.Scene.Gasha.GashaTop;

public sealed class GashaTopModelPrefab(SceneObject sceneRoot) : PrefabModel(sceneRoot, MainPrefabPath)
{
    const string MainPrefabPath = GashaCommon.Prefabs + "GashaTop.prefab";
}
