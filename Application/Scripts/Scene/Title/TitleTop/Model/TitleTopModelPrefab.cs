/*
 * Ties the title scene's root to the prefab it shows.
 */
namespace Pelso.Scene.Title.TitleTop;

public sealed class TitleTopModelPrefab(SceneObject sceneRoot)
    : PrefabModel(sceneRoot, "Application/Resource/UI/Scene/Title/Prefab/Title.prefab");
