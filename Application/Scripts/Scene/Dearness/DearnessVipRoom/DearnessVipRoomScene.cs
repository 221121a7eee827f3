namespace Pelso.Scene.Dearness.DearnessVipRoom;

/// <summary>The private room, with one hero up close. A change of hero is sent on leaving.</summary>
public sealed class DearnessVipRoomScene : SceneBase<DearnessVipRoomScene>
{
    public sealed class SceneArgs : SceneArgsBase
    {
        /// <summary>The room opens on the database, with this card's detail.</summary>
        public CardModel? OpenCardDialogModel { get; init; }
    }

    public override SceneType SceneType => SceneType.DearnessVipRoop;

    public override ISceneFacilitator CreateFacilitator(ISceneArgs? sceneArgs, SceneObject sceneRoot) =>
        new DearnessVipRoomFacilitator((SceneArgs?)sceneArgs ?? new(), sceneRoot);

    public static void ToNextScene() => ToNextScene(new());
    public static void ToNextScene(SceneArgs sceneArgs) => SceneManager.MoveTo(SceneType.DearnessVipRoop, sceneArgs).Forget("private room");
}

public sealed class DearnessVipRoomFacilitator(DearnessVipRoomScene.SceneArgs args, SceneObject sceneRoot)
    : DearnessFacilitatorBase(sceneRoot, "Title_DearnessVIP", "DataBase", new DearnessVipRoomModelPrefab(sceneRoot))
{
    DearnessVipRoomPresenter? _presenter;

    protected override PresenterBase[] CreatePresenters() =>
        [DearnessCommon.IsTutorialEnd ? _presenter = new(Roles, args, ChangeHeaderText) : new DearnessVipRoomTutorialPresenter(Roles)];

    public override Task BeforeSceneChange(CancellationToken cancellationToken) => _presenter?.CharaChangeRequest(cancellationToken) ?? Task.CompletedTask;
}

public sealed class DearnessVipRoomModelPrefab(SceneObject sceneRoot) : PrefabModel(sceneRoot, DearnessCommon.Prefabs + "DearnessVipRoom.prefab");
