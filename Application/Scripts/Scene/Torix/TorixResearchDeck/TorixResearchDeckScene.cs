using Pelso.Scene.Header;

namespace Pelso.Scene.Torix.TorixResearchDeck;

/// <summary>The decks for runs, edited outside a run and saved on leaving.</summary>
public sealed class TorixResearchDeckScene : SceneBase<TorixResearchDeckScene>
{
    public sealed class SceneArgs : SceneArgsBase;

    public override SceneType SceneType => SceneType.TorixResearchDeck;

    public override ISceneFacilitator CreateFacilitator(ISceneArgs? sceneArgs, SceneObject sceneRoot) => new TorixResearchDeckFacilitator(sceneRoot);

    public static void ToNextScene() => SceneManager.MoveTo(SceneType.TorixResearchDeck, new SceneArgs()).Forget("run decks");
}

public sealed class TorixResearchDeckFacilitator(SceneObject sceneRoot)
    : SceneFacilitatorBase(sceneRoot, new TorixResearchDeckModelPrefab(sceneRoot), new TorixResearchDeckModelControl())
{
    public override HeaderType HeaderType => HeaderType.TypeA;
    public override string CurrentHeaderTitle { get; } = StringCategory.UIResearch.Text("Title_TorixResearchDeck");

    public override List<string> CurrentHeaderTicker { get; } =
        [StringCategory.UIResearch.Text("Ticker_TorixReserachDeck01"), StringCategory.UIResearch.Text("Ticker_TorixReserachDeck02")];

    public override Task BeforeSceneChange(CancellationToken cancellationToken) =>
        Roles.Model<TorixResearchDeckModelControl>().TaskApiDeckUpdate(cancellationToken);

    protected override PresenterBase[] CreatePresenters()
    {
        HeaderRefills.Offer(Roles.Token);
        return [new TorixResearchDeckPresenterMain(Roles)];
    }
}

public sealed class TorixResearchDeckModelPrefab(SceneObject sceneRoot)
    : PrefabModel(sceneRoot, "Application/Resource/UI/Scene/TorixResearchDeck/Prefab/TorixResearchDeck.prefab");
