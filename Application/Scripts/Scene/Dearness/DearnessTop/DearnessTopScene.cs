namespace Pelso.Scene.Dearness.DearnessTop;

/// <summary>The base, where up to four heroes stand. Who stands where is sent on leaving.</summary>
public sealed class DearnessTopScene : SceneBase<DearnessTopScene>
{
    public sealed class SceneArgs : SceneArgsBase;

    public override SceneType SceneType => SceneType.DearnessTop;

    public override ISceneFacilitator CreateFacilitator(ISceneArgs? sceneArgs, SceneObject sceneRoot) => new DearnessTopFacilitator(sceneRoot);

    public static void ToNextScene() => SceneManager.MoveTo(SceneType.DearnessTop, new SceneArgs()).Forget("base");
}

public sealed class DearnessTopFacilitator(SceneObject sceneRoot)
    : DearnessFacilitatorBase(sceneRoot, "Title_DearnessTop", "TorixPhone", new DearnessTopModelPrefab(sceneRoot))
{
    DearnessTopPresenter? _presenter;

    protected override PresenterBase[] CreatePresenters() =>
        [DearnessCommon.IsTutorialEnd ? _presenter = new(Roles, ChangeHeaderText) : new DearnessTopTutorialPresenter(Roles)];

    public override Task BeforeSceneChange(CancellationToken cancellationToken) => _presenter?.SaveDeck(cancellationToken) ?? Task.CompletedTask;
}

public sealed class DearnessTopModelPrefab(SceneObject sceneRoot) : PrefabModel(sceneRoot, DearnessCommon.Prefabs + "DearnessTop.prefab");
