/*
 * Names the prefab of the history scene, under the shared prefab folder.
 */
namespace Pelso.Scene.Gasha.GashaHistory;

public sealed class GashaHistoryModelPrefab(SceneObject sceneRoot) : PrefabModel(sceneRoot, MainPrefabPath)
{
    const string MainPrefabPath = GashaCommon.Prefabs + "GashaHistory.prefab";
}
