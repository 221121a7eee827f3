/*
 * Names the prefab that the friend scene is built on.
 */
namespace Pelso.Scene.Friend.FriendList;

public sealed class FriendListModelPrefab(SceneObject sceneRoot) : PrefabModel(sceneRoot, "Application/Resource/UI/Scene/Friend/Prefab/Friend.prefab");
