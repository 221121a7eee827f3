/*
 * Lists a card's ranking entries as one panel each, or shows a text when there are none. Open
 * wraps the card in DialogArgs. The facilitator then copies the card's ranking collection into a
 * model and builds the presenter, whose Start makes the panels through the prefab model and lets
 * each fill itself. The presenter never sees the card, only the collection in the model.
 */
namespace Pelso.Scene.Dialog.ChaostoneDetail;

/// <summary>The best stones that the player has made with one card.</summary>
public sealed class ChaostoneBest3Dialog() : DialogBase<ChaostoneBest3DialogFacilitor>(DialogSize.DialogL, DialogButtonType.Single,
    "Application/Resource/UI/Common/Prefab/ChaostoneDetail/Dialog/Dialog_Best3Chaostone.prefab")
{
    public override string TitleText => StringCategory.UIDearness.Text("Dialog_Best3Chaostone");

    public static Task Open(CardModel cardModel, CancellationToken token) => DialogManager.Open<ChaostoneBest3Dialog>(new DialogArgs(cardModel), token);

    public sealed record DialogArgs(CardModel CardModel) : IDialogArgs;
}

public sealed class ChaostoneBest3DialogFacilitor : DialogFacilitatorBase<ChaostoneBest3Dialog.DialogArgs>
{
    public ChaostoneBest3DialogFacilitor() => AddModels(new ChaostoneBest3DialogModelPrefab(), new ChaostoneBest3DialogModelRankingInfo());

    protected override BotButton[] Buttons => [BotButton.Close];

    protected override PresenterBase CreatePresenter()
    {
        // Has to happen before the presenter starts: Start reads the collection from this model,
        // and an unfilled one is empty, so the "none" text would show even for a card with
        // entries.
        Roles.Model<ChaostoneBest3DialogModelRankingInfo>().SetRankingData(Args.CardModel);
        return new ChaostoneBest3DialogPresenterMain(Roles);
    }
}

public sealed class ChaostoneBest3DialogModelPrefab() : PanelModelBase<ChaostoneBest3DialogViewBest3Panel>(PrefabPathBest3Panel)
{
    const string PrefabPathBest3Panel = "Application/Resource/UI/Common/Prefab/ChaostoneDetail/Dialog/Panel_Best3_01.prefab";

    public ChaostoneBest3DialogViewBest3Panel CreateBest3Panel(Transform parent) => CreatePanel(parent);
}

public sealed class ChaostoneBest3DialogModelRankingInfo : ModelBase
{
    /// <summary>
    /// Begins as an empty collection rather than null, so it can be counted before SetRankingData
    /// has run.
    /// </summary>
    public ChaostoneRankingModelCollection ChaostoneRankingModelCollection { get; private set; } = [];

    public void SetRankingData(CardModel cardModel) => ChaostoneRankingModelCollection = cardModel.ChaostoneRankingModelCollection;
}

public sealed class ChaostoneBest3DialogPresenterMain(Roles roles) : PresenterBase(roles)
{
    readonly ChaostoneBest3DialogModelPrefab _modelPrefab = roles.Model<ChaostoneBest3DialogModelPrefab>();
    readonly ChaostoneBest3DialogModelRankingInfo _modelRankingInfo = roles.Model<ChaostoneBest3DialogModelRankingInfo>();
    readonly ChaostoneBest3DialogViewMain _viewMain = roles.View<ChaostoneBest3DialogViewMain>();

    public override Task Start(CancellationToken cancellationToken)
    {
        var entries = _modelRankingInfo.ChaostoneRankingModelCollection;
        _viewMain.SetActiveNoneText(entries.Count == 0);
        // Panels are created one after another in the order of the collection, while their
        // pictures load side by side. Start ends when the slowest panel is done, or at once for an
        // empty collection.
        return Task.WhenAll(entries.ConvertAll(entry => _modelPrefab.CreateBest3Panel(_viewMain.PanelParent).SetPanel(entry, Token)));
    }
}

public sealed class ChaostoneBest3DialogViewMain : ViewBase
{
    [Field] Transform _panelParent = null!;
    [Field] SceneObject _noneText = null!;

    public Transform PanelParent => _panelParent;

    public void SetActiveNoneText(bool isActive) => _noneText.SetActive(isActive);
}
