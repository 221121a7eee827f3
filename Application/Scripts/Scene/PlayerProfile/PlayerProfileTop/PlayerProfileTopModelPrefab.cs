/*
 * Ties the profile's prefab to the root of its scene.
 */
namespace Pelso.Scene.PlayerProfile.PlayerProfileTop;

public sealed class PlayerProfileTopModelPrefab(SceneObject sceneRoot) : PrefabModel(sceneRoot, "Application/Resource/UI/Scene/Profile/Prefab/Profile.prefab");
