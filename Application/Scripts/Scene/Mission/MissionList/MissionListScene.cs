/*
 * Opens the mission list at a given tab and puts together its models and presenters. ToNextScene
 * wraps the tab in SceneArgs, CreateFacilitator hands these to the facilitator, and the
 * facilitator passes the tab on to the main presenter. While the player is guided, a tutorial
 * presenter joins in and acts through the main one.
 */
using Pelso.Scene.Mission.BeginnerMission;

namespace Pelso.Scene.Mission.MissionList;

public sealed class MissionListScene : SceneBase<MissionListScene>
{
    /// <summary>
    /// Counted from 0, so the fourth tab; the same tab has 4 as its Index in
    /// MissionListLeftViewPanel.
    /// </summary>
    public const int EventTab = 3;

    public sealed class SceneArgs : SceneArgsBase
    {
        /// <summary>The place of the tab to open, from 0.</summary>
        public int MissionCategory { get; init; }
    }

    public override SceneType SceneType => SceneType.MissionList;

    /// <summary>
    /// Missing arguments, or those of another scene, become fresh ones, which open tab 0.
    /// </summary>
    public override ISceneFacilitator CreateFacilitator(ISceneArgs? sceneArgs, SceneObject sceneRoot) =>
        new MissionListFacilitator(sceneArgs as SceneArgs ?? new(), sceneRoot);

    public static void ToNextScene() => ToNextScene(0);
    public static void ToNextScene(int tab) => SceneManager.MoveTo(SceneType.MissionList, new SceneArgs { MissionCategory = tab }).Forget("missions");
}

public sealed class MissionListModelPrefab(SceneObject sceneRoot) : PrefabModel(sceneRoot, MissionFacilitatorBase.PrefabFolderPath + "Mission.prefab");

public sealed class MissionListFacilitator(MissionListScene.SceneArgs sceneArgs, SceneObject sceneRoot) : MissionFacilitatorBase(
    sceneRoot, "Title_Mission", ["Ticker_Mission01", "Ticker_Mission02"],
    new MissionListModelPrefab(sceneRoot), new MissionListModelMissionData(), new MissionListModelLive2dMotion())
{
    protected override PresenterBase[] CreatePresenters()
    {
        var presenter = new MissionListPresenterMain(Roles, sceneArgs.MissionCategory);
        // The guide points at the row of the beginner missions.
        if (!IsGuided || Roles.Model<MissionListModelMissionData>().IsBeginnerMissionClear) return [presenter];
        // The delegate holds the same presenter that is returned beside it, so the guide's tap
        // changes the list on screen.
        return
        [
            presenter,
            new MissionListPresenterTutorial(Roles)
            {
                SelectTab = () => presenter.SetDefaultTab(MissionListScene.EventTab), SelectBanner = BeginnerMissionScene.ToNextScene,
            },
        ];
    }
}
