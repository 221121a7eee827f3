/*
 * Ties the scene's root object to the prefab of the home screen.
 */
namespace Pelso.Scene.Home.HomeTop;

public sealed class HomeTopModelPrefab(SceneObject sceneRoot) : PrefabModel(sceneRoot, "Application/Resource/UI/Scene/Home/Prefab/Home.prefab");
