using Pelso.Scene.Dearness.DearnessTop;

namespace Pelso.Scene.Dearness.DearnessVipRoom;

public sealed class DearnessVipRoomFacilitator : DearnessFacilitatorBase
{
    readonly DearnessVipRoomScene.SceneArgs _sceneArgs;
    DearnessVipRoomPresenter? _presenter;
    bool _isDataBase;

    public DearnessVipRoomFacilitator(DearnessVipRoomScene.SceneArgs sceneArgs, SceneObject sceneRoot) : base(sceneRoot, DearnessTopScene.ToNextScene)
    {
        _sceneArgs = sceneArgs;
        AddModels(new DearnessVipRoomModelPrefab(sceneRoot), new DearnessVipRoomModelLive2D(), new DearnessVipRoomModelSprite());
        if (IsTutorialEnd) AddModels(new DeranessProfileModel());
    }

    public override string CurrentHeaderTitle => _isDataBase ? HeaderTitleDataBase : HeaderTitleDearnessTop;
    public override List<string> CurrentHeaderTicker => _isDataBase ? HeaderTickerDataBase : HeaderTickerDearnessTop;

    string HeaderTitleDearnessTop { get; } = HeaderText("Title_DearnessVIP");
    string HeaderTitleDataBase { get; } = HeaderText("Title_DataBase");
    List<string> HeaderTickerDataBase { get; } = [HeaderText("Ticker_DataBase")];

    public override Task BeforeSceneChange(CancellationToken cancellationToken) => _presenter?.CharaChangeRequest(cancellationToken) ?? Task.CompletedTask;

    protected override PresenterBase[] CreatePresenters() => [_presenter = new(Roles, ChangeDataBase, IsTutorialEnd, _sceneArgs)];

    void ChangeDataBase(bool isDataBase) => _isDataBase = isDataBase;
}
