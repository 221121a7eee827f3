/*
 * Names the prefab from which the heroes' menu is built.
 */
namespace Pelso.Scene.Torix.TorixTop;

public sealed class TorixTopModelPrefab(SceneObject sceneRoot) : PrefabModel(sceneRoot, MainPrefabPath)
{
    const string MainPrefabPath = "Application/Resource/UI/Scene/TorixTop/Prefab/TorixTop.prefab";
}
