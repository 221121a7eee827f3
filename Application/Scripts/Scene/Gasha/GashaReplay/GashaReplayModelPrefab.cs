/*
 * Names the prefab from which the replay screen is built.
 */
namespace Pelso.Scene.Gasha.GashaReplay;

public sealed class GashaReplayModelPrefab(SceneObject sceneRoot) : PrefabModel(sceneRoot, MainPrefabPath)
{
    const string MainPrefabPath = GashaCommon.Prefabs + "GashaReplay.prefab";
}
