/*
 * Opens the scene in which the player picks a difficulty and then a level. ToNextScene wraps the
 * event and the difficulty to open on in SceneArgs, and CreateFacilitator reads them back. The
 * facilitator gives them to the model and adds the prefab, the header and the presenter.
 */
using Pelso.Scene.Event.EventTop;

namespace Pelso.Scene.Event.ClassEvent;

/// <summary>First the difficulty, then the level of its boss.</summary>
public sealed class ClassEventBattleLevelScene : SceneBase<ClassEventBattleLevelScene>
{
    /// <param name="EventBattleDifficulty">the bonus opens on its levels; any other opens on the choice of difficulty</param>
    public sealed record SceneArgs(ClassEventModel ClassEventModel, CEventBattleDifficulty EventBattleDifficulty) : ISceneArgs;

    public override SceneType SceneType => SceneType.EventBattleLevel;

    /// <summary>
    /// Missing arguments, or those of another type, fall back to EventTopScene.Latest and
    /// difficulty 0.
    /// </summary>
    public override ISceneFacilitator CreateFacilitator(ISceneArgs? sceneArgs, SceneObject sceneRoot) =>
        new ClassEventBattleLevelFacilitator(sceneArgs as SceneArgs ?? new(EventTopScene.Latest, 0), sceneRoot);

    /// <summary>
    /// Returns before the move has finished, and callers get no task to wait for.
    /// </summary>
    public static void ToNextScene(ClassEventModel classEvent, CEventBattleDifficulty difficulty = 0) =>
        SceneManager.MoveTo(SceneType.EventBattleLevel, new SceneArgs(classEvent, difficulty)).Forget("event battles");
}

/// <summary>
/// Each facilitator makes its own model, so neither the entries nor the chosen battle carry over
/// from an earlier visit.
/// </summary>
public sealed class ClassEventBattleLevelFacilitator(ClassEventBattleLevelScene.SceneArgs args, SceneObject sceneRoot) : SceneFacilitatorBase(sceneRoot,
    new ClassEventBattleLevelModelPrefab(sceneRoot), new ClassEventBattleLevelModel(args.ClassEventModel, args.EventBattleDifficulty))
{
    public override HeaderType HeaderType => HeaderType.TypeF;
    public override string CurrentHeaderTitle => StringCategory.UIEvent.Text("Title_EventBattle");
    public override List<string> CurrentHeaderTicker { get; } = [StringCategory.UIEvent.Text("Ticker_EventBattle01")];

    protected override PresenterBase[] CreatePresenters() => [new ClassEventBattleLevelPresenter(Roles)];
}

public sealed class ClassEventBattleLevelModelPrefab(SceneObject sceneRoot) : PrefabModel(sceneRoot, EventTopScene.Prefabs + "ClassEventBattleLevel.prefab");
