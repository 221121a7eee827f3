/*
 * Ties the result scene's model to the prefab that holds its views.
 */
namespace Pelso.Scene.ResearchResult;

public sealed class ResearchResultModelPrefab(SceneObject sceneRoot) : PrefabModel(sceneRoot, PREFAB_PATH)
{
    const string PREFAB_PATH = "Application/Resource/UI/Scene/ResearchResult/Prefab/ResearchResult.prefab";
}
