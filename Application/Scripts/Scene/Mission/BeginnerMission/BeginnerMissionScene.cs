/*
 * Ties the beginner mission screen together: the scene passes its root to a facilitator, which
 * hands the shared mission base its title, ticker, prefab and models and chooses the presenters.
 * ToNextScene starts the move without making the caller wait.
 */
namespace Pelso.Scene.Mission.BeginnerMission;

public sealed class BeginnerMissionScene : SceneBase<BeginnerMissionScene>
{
    public const SceneType BeginnerMissionSceneType = SceneType.BeginnerMission;

    public sealed class SceneArgs : SceneArgsBase;

    public override SceneType SceneType => BeginnerMissionSceneType;

    public override ISceneFacilitator CreateFacilitator(ISceneArgs? sceneArgs, SceneObject sceneRoot) => new BeginnerMissionFacilitator(sceneRoot);

    public static void ToNextScene() => SceneManager.MoveTo(BeginnerMissionSceneType, new SceneArgs()).Forget("beginner missions");
}

public sealed class BeginnerMissionModelPrefab(SceneObject sceneRoot)
    : PrefabModel(sceneRoot, MissionFacilitatorBase.PrefabFolderPath + "BeginnerMission.prefab");

public sealed class BeginnerMissionFacilitator(SceneObject sceneRoot) : MissionFacilitatorBase(
    sceneRoot, "Title_BeginnerMission", ["Ticker_BeginnerMission"], new BeginnerMissionModelPrefab(sceneRoot), new BeginnerMissionModelMissionData(),
    new BeginnerMissionModelSprite(), new BeginnerMissionModelLive2dMotion())
{
    /// <summary>
    /// IsGuided is read when the presenters are created, so the tour joins only if the main
    /// tutorial is done and this one isn't at that moment.
    /// </summary>
    protected override PresenterBase[] CreatePresenters() =>
        IsGuided ? [new BeginnerMissionPresenterMain(Roles), new BeginnerMissionPresenterTutorial(Roles)] : [new BeginnerMissionPresenterMain(Roles)];
}
