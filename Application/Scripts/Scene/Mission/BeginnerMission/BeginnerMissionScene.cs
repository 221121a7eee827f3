namespace Pelso.Scene.Mission.BeginnerMission;

public sealed class BeginnerMissionScene : SceneBase<BeginnerMissionScene>
{
    public sealed class SceneArgs : SceneArgsBase;

    public override SceneType SceneType => SceneType.BeginnerMission;

    public override ISceneFacilitator CreateFacilitator(ISceneArgs? sceneArgs, SceneObject sceneRoot) => new BeginnerMissionFacilitator(sceneRoot);

    public static void ToNextScene() => SceneManager.MoveTo(SceneType.BeginnerMission, new SceneArgs()).Forget("beginner missions");
}

public sealed class BeginnerMissionModelPrefab(SceneObject sceneRoot)
    : PrefabModel(sceneRoot, MissionFacilitatorBase.PrefabFolderPath + "BeginnerMission.prefab");

public sealed class BeginnerMissionFacilitator(SceneObject sceneRoot) : MissionFacilitatorBase(
    sceneRoot, "Title_BeginnerMission", ["Ticker_BeginnerMission"], new BeginnerMissionModelPrefab(sceneRoot), new BeginnerMissionModelMissionData())
{
    protected override PresenterBase[] CreatePresenters() =>
        IsGuided ? [new BeginnerMissionPresenterMain(Roles), new BeginnerMissionPresenterTutorial(Roles)] : [new BeginnerMissionPresenterMain(Roles)];
}
