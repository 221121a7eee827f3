/*
 * Puts the developers' scene together from its three models and the presenter that works with
 * them.
 */
namespace Pelso.Scene.Debug;

public sealed class DebugBootSceneFacilitator(SceneObject sceneRoot) : SceneFacilitatorBase(sceneRoot,
    new DebugBootSceneModelPrefab(sceneRoot), new DebugBootSceneModelScene(), new DebugBootSceneModelUserData())
{
    protected override PresenterBase[] CreatePresenters() => [new DebugBootScenePresenterMain(Roles)];
}
