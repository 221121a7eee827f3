/*
 * Names the base's main prefab, which PrefabModel receives together with the scene root.
 */
namespace Pelso.Scene.Dearness.DearnessTop;

public sealed class DearnessTopModelPrefab(SceneObject sceneRoot) : PrefabModel(sceneRoot, MainPrefabPath)
{
    const string MainPrefabPath = DearnessCommon.Prefabs + "DearnessTop.prefab";
}
