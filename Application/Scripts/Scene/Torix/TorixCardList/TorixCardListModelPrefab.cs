/*
 * Names the template from which the card list screen is built.
 */
namespace Pelso.Scene.Torix.TorixCardList;

public sealed class TorixCardListModelPrefab(SceneObject sceneRoot) : PrefabModel(sceneRoot, MainPrefabPath)
{
    const string MainPrefabPath = "Application/Resource/UI/Scene/TorixCardList/Prefab/TorixCardList.prefab";
}
