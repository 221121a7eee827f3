/*
 * Names the template from which the stone list screen is built.
 */
namespace Pelso.Scene.Torix.TorixChaostoneList;

public sealed class TorixChaostoneListModelPrefab(SceneObject sceneRoot) : PrefabModel(sceneRoot, MainPrefabPath)
{
    const string MainPrefabPath = "Application/Resource/UI/Scene/TorixChaostoneList/Prefab/TorixChaostoneList.prefab";
}
