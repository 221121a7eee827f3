/*
 * Builds the reveal scene with its prefab and picture models.
 */
namespace Pelso.Scene.Gasha.GashaIngame;

public sealed class GashaIngameFacilitator(GashaIngameScene.SceneArgs args, SceneObject sceneRoot)
    : SceneFacilitatorBase(sceneRoot, new GashaIngameModelPrefab(sceneRoot), new GashaIngameCardSpriteModel())
{
    /// <summary>
    /// Read once at creation, so progress made during the reveal does not change which view is
    /// used.
    /// </summary>
    readonly bool _isTutorial = DomainModelManager.GetUserStatusModel().MainTutorialProgress == CMainTutorialProgress.GashaIngame;

    protected override PresenterBase[] CreatePresenters() => [new GashaIngamePresenterMain(Roles, args, _isTutorial)];
}
