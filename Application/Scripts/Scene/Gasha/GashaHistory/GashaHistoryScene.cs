using Pelso.Scene.Dialog.CardDetail;
using Pelso.Scene.Gasha.GashaIngame;
using Pelso.SystemManager.HttpRequest.Gasha;

namespace Pelso.Scene.Gasha.GashaHistory;

/// <summary>The cards of one past draw.</summary>
public sealed class GashaHistoryScene : SceneBase<GashaHistoryScene>
{
    public sealed class SceneArgs : SceneArgsBase
    {
        public required GashaHistoryLog History { get; init; }
        public required List<GashaHistoryData> Data { get; init; }
    }

    /// <param name="ItemModel">what the copy became, if it was one too many</param>
    public sealed record GashaHistoryData(CardModel CardModel, ItemModel? ItemModel, bool IsConst)
    {
        public static GashaHistoryData Of(APIGashaHistory.GashaLogInfo log) => new(log.CardModel, log.ConvertedItemModel, log.IsConst);
    }

    public override SceneType SceneType => SceneType.GashaHistory;

    public override ISceneFacilitator CreateFacilitator(ISceneArgs? sceneArgs, SceneObject sceneRoot) =>
        new GashaHistoryFacilitator(sceneArgs as SceneArgs ?? new() { History = new(), Data = [] }, sceneRoot);

    public static void ToNextScene(SceneArgs sceneArgs) => SceneManager.MoveTo(SceneType.GashaHistory, sceneArgs).Forget("history");
}

public sealed class GashaHistoryModelPrefab(SceneObject sceneRoot) : PrefabModel(sceneRoot, GashaCommon.Prefabs + "GashaHistory.prefab");

public sealed class GashaHistoryFacilitator(GashaHistoryScene.SceneArgs args, SceneObject sceneRoot)
    : SceneFacilitatorBase(sceneRoot, new GashaHistoryModelPrefab(sceneRoot))
{
    public override HeaderType HeaderType => HeaderType.TypeB;
    public override string CurrentHeaderTitle => StringCategory.UIGasha.Text("Btn_GashaHistory");
    public override List<string> CurrentHeaderTicker => [StringCategory.UIGasha.Text("Ticker_GashaHistory")];

    protected override PresenterBase[] CreatePresenters()
    {
        BackActionManager.SetBackButtonAction(static () => GashaTop.GashaTopScene.ToNextScene(0));
        return [new GashaHistoryPresenterMain(Roles, args)];
    }
}

public sealed class GashaHistoryPresenterMain(Roles roles, GashaHistoryScene.SceneArgs args) : PresenterBase(roles)
{
    readonly GashaHistoryView _view = roles.View<GashaHistoryView>();

    public override async Task Prepare(CancellationToken cancellationToken)
    {
        GashaCommon.PlayBGM();
        var taps = new TapGuard(Token);
        taps.Bind(_view.HistoryButton, () => args.History.Browse(Token));
        await Task.WhenAll(args.Data.Select(async data =>
        {
            var item = await _view.Row.Add(data.CardModel, false, Token);
            if (data.ItemModel != null) await item.SynthesisItem(data.ItemModel, Token);
            taps.Bind(item.OnClickIcon, () => CardDetailDialog.Open(new() { CardModel = data.CardModel }, Token));
        }));
        _view.Row.Deal(Token).Forget("history");
    }
}

public sealed class GashaHistoryView : ViewBase
{
    [Field] OskorButton _historyButton = null!;
    [Field] GashaCardRow _row = null!;

    public OskorButton HistoryButton => _historyButton;
    public GashaCardRow Row => _row;
}
