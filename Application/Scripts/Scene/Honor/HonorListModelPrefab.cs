/*
 * Names the prefab from which the honor list screen is built.
 */
namespace Pelso.Scene.Honor.HonorList;

public sealed class HonorListModelPrefab(SceneObject sceneRoot) : PrefabModel(sceneRoot, "Application/Resource/UI/Scene/Honor/Prefab/Honor.prefab");
