/*
 * Names the template from which the sale screen is built.
 */
namespace Pelso.Scene.Torix.TorixChaostoneSell;

public sealed class TorixChaostoneSellModelPrefab(SceneObject sceneRoot) : PrefabModel(sceneRoot, MainPrefabPath)
{
    const string MainPrefabPath = "Application/Resource/UI/Scene/TorixChaostoneSell/Prefab/TorixChaostoneSell.prefab";
}
