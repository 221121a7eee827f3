/*
 * Names the prefab from which the research deck scene is built.
 */
namespace Pelso.Scene.Torix.TorixResearchDeck;

public sealed class TorixResearchDeckModelPrefab(SceneObject sceneRoot)
    : PrefabModel(sceneRoot, "Application/Resource/UI/Scene/TorixResearchDeck/Prefab/TorixResearchDeck.prefab");
