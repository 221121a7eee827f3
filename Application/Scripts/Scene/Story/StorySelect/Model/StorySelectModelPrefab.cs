/*
 * Ties the story selection's prefab path to its scene root.
 */
namespace Pelso.Scene.Story.StorySelect;

public sealed class StorySelectModelPrefab(SceneObject sceneRoot)
    : PrefabModel(sceneRoot, "Application/Resource/UI/Scene/StorySelect/Prefab/StorySelect.prefab");
