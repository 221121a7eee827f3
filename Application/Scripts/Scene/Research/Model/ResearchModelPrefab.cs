/*
 * Binds the run screen's prefab path to the scene root given.
 */
namespace Pelso.Scene.Research;

public sealed class ResearchModelPrefab(SceneObject sceneRoot) : PrefabModel(sceneRoot, PREFAB_PATH)
{
    public const string PREFAB_PATH = "Application/Resource/UI/Scene/Research/Prefab/Research.prefab";
}
