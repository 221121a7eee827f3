using Pelso.Scene.Event.EventTop;

namespace Pelso.Scene.Event.ClassEvent;

/// <summary>First the difficulty, then the level of its boss.</summary>
public sealed class ClassEventBattleLevelScene : SceneBase<ClassEventBattleLevelScene>
{
    /// <param name="IsBonus">opens on the levels of the bonus battle</param>
    public sealed record SceneArgs(ClassEventModel ClassEventModel, bool IsBonus) : ISceneArgs;

    public override SceneType SceneType => SceneType.EventBattleLevel;

    public override ISceneFacilitator CreateFacilitator(ISceneArgs? sceneArgs, SceneObject sceneRoot) =>
        new ClassEventBattleLevelFacilitator(sceneArgs as SceneArgs ?? new(EventTopScene.Latest, false), sceneRoot);

    public static void ToNextScene(ClassEventModel classEvent, bool isBonus = false) =>
        SceneManager.MoveTo(SceneType.EventBattleLevel, new SceneArgs(classEvent, isBonus)).Forget("event battles");
}

public sealed class ClassEventBattleLevelFacilitator(ClassEventBattleLevelScene.SceneArgs args, SceneObject sceneRoot)
    : SceneFacilitatorBase(sceneRoot, new ClassEventBattleModelPrefab(sceneRoot, "ClassEventBattleLevel", args.ClassEventModel))
{
    public override HeaderType HeaderType => HeaderType.TypeF;
    public override string CurrentHeaderTitle => StringCategory.UIEvent.Text("Title_EventBattle");
    public override List<string> CurrentHeaderTicker { get; } = [StringCategory.UIEvent.Text("Ticker_EventBattle01")];

    protected override PresenterBase[] CreatePresenters() => [new ClassEventBattleLevelPresenter(Roles, args.ClassEventModel, args.IsBonus)];
}

public sealed class ClassEventBattleModelPrefab : PrefabModel
{
    public ClassEventBattleModelPrefab(SceneObject sceneRoot, string name, ClassEventModel classEvent) : base(sceneRoot, $"{EventTopScene.Prefabs}{name}.prefab")
    {
        ClassEventBossView.AddPictures(Resources, classEvent);
        if (ServerDataManager.GetDEventBattleSelectBgList(classEvent.EventDirectionId) is { } row)
            Resources.Add<Sprite>(row.BackgroundPath, sprite => Background = sprite);
    }

    public Sprite? Background { get; private set; }
}
