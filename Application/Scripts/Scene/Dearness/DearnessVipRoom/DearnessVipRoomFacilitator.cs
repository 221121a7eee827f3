/*
 * Puts the room scene together and supplies its header. The constructor registers the models,
 * CreatePresenters builds the presenter and hands it ChangeDataBase. The main view calls that
 * callback when the database opens or closes, and the header properties then choose their texts by
 * _isDataBase.
 */
using Pelso.Scene.Dearness.DearnessTop;

namespace Pelso.Scene.Dearness.DearnessVipRoom;

public sealed class DearnessVipRoomFacilitator : DearnessFacilitatorBase
{
    readonly DearnessVipRoomScene.SceneArgs _sceneArgs;
    DearnessVipRoomPresenter? _presenter;
    bool _isDataBase;

    public DearnessVipRoomFacilitator(DearnessVipRoomScene.SceneArgs sceneArgs, SceneObject sceneRoot)
        : base(sceneRoot, "Title_DearnessVIP", DearnessTopScene.ToNextScene)
    {
        _sceneArgs = sceneArgs;
        AddModels(new DearnessVipRoomModelPrefab(sceneRoot), new DearnessVipRoomModelLive2D(), new DearnessVipRoomModelSprite());
        // Registered under the same condition by which the presenter asks for this model in
        // Prepare.
        if (IsTutorialEnd) AddModels(new DeranessProfileModel());
    }

    public override string CurrentHeaderTitle => _isDataBase ? HeaderTitleDataBase : base.CurrentHeaderTitle;
    public override List<string> CurrentHeaderTicker => _isDataBase ? HeaderTickerDataBase : base.CurrentHeaderTicker;

    string HeaderTitleDataBase { get; } = HeaderText("Title_DataBase");
    List<string> HeaderTickerDataBase { get; } = [HeaderText("Ticker_DataBase")];

    protected override PresenterBase[] CreatePresenters() => [_presenter = new(Roles, ChangeDataBase, IsTutorialEnd, _sceneArgs)];

    /// <summary>
    /// Without a presenter there is no hero to report, so a completed task is returned.
    /// </summary>
    protected override Task SendChanges(CancellationToken cancellationToken) => _presenter?.CharaChangeRequest(cancellationToken) ?? Task.CompletedTask;

    void ChangeDataBase(bool isDataBase) => _isDataBase = isDataBase;
}
