namespace Pelso.Scene.Honor.HonorList;

/// <summary>All honors, of which the player bears one or two. The choice is sent on leaving.</summary>
public sealed class HonorListScene : SceneBase<HonorListScene>
{
    public sealed class SceneArgs : SceneArgsBase;

    public override SceneType SceneType => SceneType.HonorList;

    public override ISceneFacilitator CreateFacilitator(ISceneArgs? sceneArgs, SceneObject sceneRoot) => new HonorListFacilitator(sceneRoot);

    public static void ToNextScene() => SceneManager.MoveTo(SceneType.HonorList, new SceneArgs()).Forget("honors");
}

public sealed class HonorListFacilitator(SceneObject sceneRoot) : HeadedFacilitatorBase(sceneRoot, StringCategory.UIHonor, "Title_Honor",
    ["Ticker_Honor01", "Ticker_Honor02", "Ticker_Honor03"], new HonorListModelPrefab(sceneRoot))
{
    HonorListPresenterMain? _presenter;

    protected override PresenterBase[] CreatePresenters() => [_presenter = new(Roles)];

    public override Task BeforeSceneChange(CancellationToken cancellationToken) => _presenter?.BeforeSceneChange(cancellationToken) ?? Task.CompletedTask;
}

public sealed class HonorListModelPrefab(SceneObject sceneRoot) : PrefabModel(sceneRoot, "Application/Resource/UI/Scene/Honor/Prefab/Honor.prefab");
