/*
 * Names the prefab from which the friend profile scene is built.
 */
namespace Pelso.Scene;

public sealed class FriendProfileTopModelPrefab(SceneObject sceneRoot)
    : PrefabModel(sceneRoot, "Application/Resource/UI/Scene/FriendProfile/Prefab/FriendProfile.prefab");
