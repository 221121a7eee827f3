/*
 * Gives its base the path of the menu's prefab.
 */
namespace Pelso.Scene.StorageMenu;

public sealed class StorageMenuModelPrefab(SceneObject root) : PrefabModel(root, "Application/Resource/UI/Scene/StorageMenu/Prefab/StorageMenu.prefab");
