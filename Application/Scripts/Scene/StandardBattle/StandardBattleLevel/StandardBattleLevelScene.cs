/*
 * Makes the battle list a scene of its own and puts its parts together. CreateFacilitator chooses
 * the guided or the usual model control, the facilitator passes it to its base beside the model of
 * the prefab, and CreatePresenters chooses the presenter that fits it.
 */
namespace Pelso.Scene.StandardBattle.StandardBattleLevel;

/// <summary>The list of battles, beside the leader of the deck that was used last.</summary>
public sealed class StandardBattleLevelScene : SceneBase<StandardBattleLevelScene>
{
    public override SceneType SceneType => SceneType.StandardBattleLevel;

    public override ISceneFacilitator CreateFacilitator(ISceneArgs? sceneArgs, SceneObject sceneRoot) =>
        new StandardBattleLevelFacilitator(sceneRoot,
            StandardBattleCommon.IsGuided ? new StandardBattleLevelModelControlTutorial() : new StandardBattleLevelModelControl());

    /// <summary>
    /// The move is not awaited, so the caller goes on at once.
    /// </summary>
    public static void ToNextScene() => SceneManager.MoveTo(SceneType.StandardBattleLevel, null).Forget("battles");
}

public sealed class StandardBattleLevelFacilitator(SceneObject sceneRoot, StandardBattleLevelModelControl model)
    : SceneFacilitatorBase(sceneRoot, [new StandardBattleLevelModelPrefab(sceneRoot), model])
{
    public override HeaderType HeaderType => HeaderType.TypeF;
    public override string CurrentHeaderTitle => StringCategory.UIStandardBattle.Text("Title_StandardBattleLevel");
    public override List<string> CurrentHeaderTicker { get; } = [StringCategory.UIStandardBattle.Text("Ticker_StandardBattleLevel01")];

    /// <summary>
    /// Goes by the type of the model and does not ask IsGuided again, so the control and the
    /// presenter match even if that flag has changed in between.
    /// </summary>
    protected override PresenterBase[] CreatePresenters() => model is StandardBattleLevelModelControlTutorial tutorial
        ? [new StandardBattleLevelPresenterMainTutorial(Roles, tutorial)]
        : [new StandardBattleLevelPresenterMain(Roles, model)];
}

public sealed class StandardBattleLevelModelPrefab(SceneObject sceneRoot)
    : PrefabModel(sceneRoot, "Application/Resource/UI/Scene/StandardBattleLevel/Prefab/StandardBattleLevel.prefab");
