using Pelso.Live2D;

namespace Pelso.Scene.Gasha.GashaIngame;

/// <summary>Reveals the cards of a draw that has been made. Only the tutorial's draw is made from here.</summary>
public sealed class GashaIngameScene : SceneBase<GashaIngameScene>
{
    public sealed class SceneArgs : SceneArgsBase
    {
        public GashaRollType RollType { get; init; }
        public List<GashaRollData> Datas { get; set; } = [];
        public long GashaId { get; init; }
        public long GashaTicketId { get; init; }
        public long GashaTicketPaidId { get; init; }
        public bool IsNeedSynthesis { get; set; }
        /// <summary>Before the draw.</summary>
        public int GashaPoint { get; init; }
        public bool IsStartDash { get; init; }
        /// <summary>The game was closed at the tutorial's draw, whose cards may still wait.</summary>
        public bool IsReturnTutorial { get; init; }
    }

    public override SceneType SceneType => SceneType.GashaIngame;

    public override ISceneFacilitator CreateFacilitator(ISceneArgs? sceneArgs, SceneObject sceneRoot) =>
        new GashaIngameFacilitator((SceneArgs)sceneArgs!, sceneRoot);

    public static void ToNextScene(SceneArgs sceneArgs) => SceneManager.MoveTo(SceneType.GashaIngame, sceneArgs).Forget("draw");
    public static void ToNextTutorialScene() => ToNextScene(new() { IsReturnTutorial = true });
}

public sealed class GashaIngameModelPrefab(SceneObject sceneRoot) : PrefabModel(sceneRoot, GashaCommon.Prefabs + "GashaResult.prefab");

public sealed class GashaIngameFacilitator(GashaIngameScene.SceneArgs args, SceneObject sceneRoot)
    : SceneFacilitatorBase(sceneRoot, new GashaIngameModelPrefab(sceneRoot), new GashaIngameCardSpriteModel())
{
    readonly bool _isTutorial = DomainModelManager.GetUserStatusModel().MainTutorialProgress == CMainTutorialProgress.GashaIngame;

    protected override PresenterBase[] CreatePresenters() =>
        [new GashaIngamePresenterMain(Roles, args, _isTutorial ? Roles.View<GashaTutorialIngameView>() : Roles.View<GashaIngameView>())];
}

public sealed class GashaIngamePresenterMain(Roles roles, GashaIngameScene.SceneArgs args, GashaIngameViewBase view) : PresenterBase(roles)
{
    public override Task Prepare(CancellationToken cancellationToken) => view.SetUp(args, Roles.Model<GashaIngameCardSpriteModel>(), cancellationToken);

    public override Task Start(CancellationToken cancellationToken)
    {
        Live2dController.Release(true);
        BattleLive2dController.Release(true);
        ChaosStoneLive2dController.Release(true);
        view.GashaProcess().Forget("draw");
        return Task.CompletedTask;
    }
}
