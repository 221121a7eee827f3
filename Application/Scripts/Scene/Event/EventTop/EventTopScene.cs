namespace Pelso.Scene.Event.EventTop;

/// <summary>The hub of an event that is running or has just ended.</summary>
public sealed class EventTopScene : SceneBase<EventTopScene>
{
    public const string Prefabs = "Application/Resource/UI/Scene/Event/Prefab/", Parts = Prefabs + "PrefabParts/ClassEvent/";

    public sealed record SceneArgs(ClassEventModel ClassEventModel) : ISceneArgs;

    public override SceneType SceneType => SceneType.ClassEvent;

    /// <summary>The one that began last: what a screen shows when it is entered without arguments, as from the list of scenes.</summary>
    public static ClassEventModel Latest => DomainModelManager.AllClassEventModelCollection
        .Where(static held => held.StartDate <= HttpRequestManager.LastRequestDate).MaxBy(static held => held.StartDate)!;

    public override ISceneFacilitator CreateFacilitator(ISceneArgs? sceneArgs, SceneObject sceneRoot) =>
        new EventTopFacilitator((sceneArgs as SceneArgs)?.ClassEventModel ?? Latest, sceneRoot);

    public static void ToNextScene(ClassEventModel classEvent) => SceneManager.MoveTo(SceneType.ClassEvent, new SceneArgs(classEvent)).Forget("event");
}

public sealed class EventTopFacilitator(ClassEventModel classEvent, SceneObject sceneRoot)
    : HeadedFacilitatorBase(sceneRoot, StringCategory.UIEvent, "Title_EventTop", ["Ticker_Event01"], new EventTopModelPrefab(sceneRoot, classEvent))
{
    protected override PresenterBase[] CreatePresenters() => [new EventTopPresenter(Roles, classEvent)];
}
