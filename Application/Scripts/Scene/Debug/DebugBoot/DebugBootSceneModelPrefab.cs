/*
 * Gives the base class the paths of the scene's two prefabs, and creates a scroll button from the
 * second under the parent it is given.
 */
namespace Pelso.Scene.Debug;

public sealed class DebugBootSceneModelPrefab(SceneObject sceneRoot) : PrefabModel(sceneRoot, MainPrefabPath, ScrollButtonPrefabPath)
{
    const string MainPrefabPath = "Application/Resource/UI/Scene/DebugBoot/Prefab/DebugBoot.prefab";
    const string ScrollButtonPrefabPath = "Application/Resource/UI/Scene/DebugBoot/Prefab/DebugBootScrollButton.prefab";

    public DebugBootSceneViewScrollButton CreateScrollButton(Transform parent) =>
        Resources.Create<DebugBootSceneViewScrollButton>(ScrollButtonPrefabPath, parent);
}
