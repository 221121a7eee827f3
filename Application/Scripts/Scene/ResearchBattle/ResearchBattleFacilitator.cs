/*
 * Assembles the scene, giving the progress model and the presenter the same arguments and the
 * prefab model the scene root.
 */
namespace Pelso.Scene.ResearchBattle;

public sealed class ResearchBattleFacilitator(ResearchBattleScene.SceneArgs sceneArgs, SceneObject sceneRoot)
    : SceneFacilitatorBase(sceneRoot, new ResearchBattleModelPrefab(sceneRoot), new ResearchBattleModelProgress(sceneArgs))
{
    protected override PresenterBase[] CreatePresenters() => [new ResearchBattlePresenter(Roles, sceneArgs)];
}
