/*
 * Gives PrefabModel the scene root and the path of the screen's prefab.
 */
namespace Pelso.Scene.ResearchDeck;

public sealed class ResearchDeckModelPrefab(SceneObject sceneRoot)
    : PrefabModel(sceneRoot, "Application/Resource/UI/Scene/ResearchDeck/Prefab/ResearchDeck.prefab");
