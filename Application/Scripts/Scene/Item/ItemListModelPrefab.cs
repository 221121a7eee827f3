/*
 * Names the prefab on which the item list scene is built.
 */
namespace Pelso.Scene.Item.ItemList;

public sealed class ItemListModelPrefab(SceneObject sceneRoot)
    : PrefabModel(sceneRoot, "Application/Resource/UI/Scene/InventoryList/Prefab/InventoryList.prefab");
