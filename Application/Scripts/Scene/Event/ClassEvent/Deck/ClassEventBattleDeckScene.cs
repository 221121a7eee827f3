/*
 * Opens the deck scene for one boss at one level, with the choice carried in ClassEventData.
 * ToNextScene hands that record to SceneManager.MoveTo, and CreateFacilitator takes it back as the
 * scene's arguments. The facilitator passes it on to the model, supplies the header and creates
 * the presenter.
 */
using Pelso.CommonComponent.BattleDeck;
using Pelso.Scene.Event.EventTop;

namespace Pelso.Scene.Event.ClassEvent;

public sealed record ClassEventData(ClassEventModel ClassEventModel, EventBattleModel EventBattleModel, int EventBattleLevel) : ISceneArgs;

/// <summary>The deck for an event's boss, and how many times its tickets are to be paid.</summary>
public sealed class ClassEventBattleDeckScene : SceneBase<ClassEventBattleDeckScene>
{
    public override SceneType SceneType => SceneType.EventBattleDeck;

    /// <summary>
    /// Without a ClassEventData, the first battle of EventTopScene.Latest at level 1 stands in, so
    /// that event must have at least one battle.
    /// </summary>
    public override ISceneFacilitator CreateFacilitator(ISceneArgs? sceneArgs, SceneObject sceneRoot) => new ClassEventBattleDeckFacilitator(
        sceneArgs as ClassEventData ?? new(EventTopScene.Latest, EventTopScene.Latest.EventBattleModelCollection[0], 1), sceneRoot);

    /// <summary>
    /// The move is started but not awaited; callers go on before the scene has changed.
    /// </summary>
    public static void ToNextScene(ClassEventData chosen) => SceneManager.MoveTo(SceneType.EventBattleDeck, chosen).Forget("event deck");
}

public sealed class ClassEventBattleDeckFacilitator(ClassEventData chosen, SceneObject sceneRoot)
    : BattleDeckFacilitatorBase<ClassEventBattleDeckModel>(sceneRoot, new ClassEventBattleDeckModelPrefab(sceneRoot), new(chosen))
{
    public override HeaderType HeaderType => HeaderType.TypeF;
    public override string CurrentHeaderTitle => StringCategory.UIStandardBattle.Text("Title_StandardBattleDeck");
    public override List<string> CurrentHeaderTicker { get; } = [StringCategory.UIStandardBattle.Text("Ticker_StandardBattleDeck01")];

    protected override PresenterBase[] CreatePresenters() => [new ClassEventBattleDeckPresenter(Roles, ModelControl)];
}

public sealed class ClassEventBattleDeckModelPrefab(SceneObject sceneRoot) : PrefabModel(sceneRoot, EventTopScene.Prefabs + "ClassEventBattleDeck.prefab");
