using Pelso.Scene.Home.HomeTop;

namespace Pelso.Scene.Gasha.GashaTop;

/// <summary>The open gachas; in the tutorial, only the first draw.</summary>
public sealed class GashaTopScene : SceneBase<GashaTopScene>
{
    public sealed class SceneArgs : SceneArgsBase
    {
        /// <summary>The gacha to show first; 0 for none in particular.</summary>
        public long GashaId { get; init; }
    }

    public override SceneType SceneType => SceneType.GashaTop;

    public override ISceneFacilitator CreateFacilitator(ISceneArgs? sceneArgs, SceneObject sceneRoot) =>
        new GashaTopFacilitator(sceneArgs as SceneArgs ?? new(), sceneRoot);

    public static void ToNextScene(long gashaId) => SceneManager.MoveTo(SceneType.GashaTop, new SceneArgs { GashaId = gashaId }).Forget("gacha");
}

public sealed class GashaTopModelPrefab(SceneObject sceneRoot) : PrefabModel(sceneRoot, GashaCommon.Prefabs + "GashaTop.prefab");

public sealed class GashaTopFacilitator : SceneFacilitatorBase
{
    readonly GashaTopScene.SceneArgs _args;
    readonly bool _isTutorial = DomainModelManager.GetUserStatusModel().MainTutorialProgress == CMainTutorialProgress.GashaTop;

    public GashaTopFacilitator(GashaTopScene.SceneArgs args, SceneObject sceneRoot) : base(sceneRoot, new GashaTopModelPrefab(sceneRoot))
    {
        _args = args;
        if (!_isTutorial) AddModels(new GashaTopModelSprite());
    }

    public override HeaderType HeaderType => _isTutorial ? HeaderType.None : HeaderType.TypeB;
    public override string CurrentHeaderTitle => StringCategory.UIGasha.Text("Title_Gasha");
    public override List<string> CurrentHeaderTicker => [StringCategory.UIGasha.Text("Ticker_StandardGasha")];

    protected override PresenterBase[] CreatePresenters()
    {
        BackActionManager.SetBackButtonAction(HomeTopScene.ToNextScene);
        return [new GashaTopPresenterMain(Roles, _isTutorial, _args)];
    }
}

public sealed class GashaTopPresenterMain(Roles roles, bool isTutorial, GashaTopScene.SceneArgs args) : PresenterBase(roles)
{
    public override Task Prepare(CancellationToken cancellationToken)
    {
        SoundManager.Stop(SoundManager.PlayType.BGM);
        GashaCommon.PlayBGM();
        return isTutorial
            ? Roles.View<GashaTutorialView>().SetUp(cancellationToken)
            : Roles.View<GashaTopView>().SetUp(Roles.Model<GashaTopModelSprite>(), args.GashaId, cancellationToken);
    }

    public override Task Start(CancellationToken cancellationToken)
    {
        if (isTutorial) Roles.View<GashaTutorialView>().TutrialStart().Forget("gacha guide");
        return Task.CompletedTask;
    }
}
