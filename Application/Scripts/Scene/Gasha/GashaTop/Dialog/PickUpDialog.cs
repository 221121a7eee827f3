/*
 * Lists the cards it is given, one row for each, and opens a card's details when the button in its
 * row is tapped. The facilitator passes the arguments to the presenter, whose Start has the view
 * build the rows. Each row holds its own card and hands it back to the view's handler on a tap.
 */
using Pelso.Engine.Templates;

namespace Pelso.Scene.Gasha.GashaTop;

/// <summary>The featured cards of a gacha.</summary>
public sealed class PickUpDialog() : DialogBase<PickUpFacilitator>(DialogSize.DialogM, DialogButtonType.Single,
    GashaCommon.Dialogs + "Dialog_PickUpList.prefab")
{
    public override string TitleText => StringCategory.UIGasha.Text("Dialog_CardDetailCheck");

    public static Task Open(DialogArgs args, CancellationToken token) => DialogManager.Open<PickUpDialog>(args, token);

    public sealed record DialogArgs(CardModelCollection CardModels) : IDialogArgs;
}

public sealed class PickUpFacilitator : DialogFacilitatorBase<PickUpDialog.DialogArgs>
{
    protected override BotButton[] Buttons => [BotButton.Close];
    protected override PresenterBase CreatePresenter() => new PickUpPresenterMain(Roles, Args);
}

public sealed class PickUpPresenterMain(Roles roles, PickUpDialog.DialogArgs args) : PresenterBase(roles)
{
    readonly PickUpViewMain _viewMain = roles.View<PickUpViewMain>();

    public override Task Start(CancellationToken cancellationToken) => _viewMain.SetUp(args, Token);
}

public sealed class PickUpViewMain : ViewBase
{
    [Field] Transform _content = null!;
    [Field] Template _baseItem = null!;
    [Field] SceneObject _empty = null!;

    readonly TapGuard _taps = new();

    /// <summary>
    /// WhenAll runs through the lazy Select at once, so the rows are created in the order of the
    /// collection, and the returned task ends when the last icon is set. An empty collection shows
    /// _empty and gives a task that is already complete.
    /// </summary>
    public Task SetUp(PickUpDialog.DialogArgs args, CancellationToken token)
    {
        _empty.SetActive(args.CardModels.Count == 0);
        return Task.WhenAll(args.CardModels.Select(card =>
        {
            var row = _baseItem.Create(_content).GetComponent<PickUpItem>()!;
            row.SetDetailBtnAct(DetailBtnAct);
            return row.Init(card, token);
        }));
    }

    void DetailBtnAct(CardModel card) => _taps.Start(() => CardDetailDialogOpen(card));
    /// <summary>
    /// Bound to the token of the view's object, not to the one that SetUp received for loading the
    /// rows.
    /// </summary>
    Task CardDetailDialogOpen(CardModel card) => GashaCardDetailDialog.Open(new(card), Object.Token);
}

public sealed class PickUpItem : Component
{
    [Field] CardIcon01View _iconView = null!;
    [Field] OskorButton _detailButton = null!;
    [Field] Text _cardName = null!, _charaName = null!;

    CardModel _cardModel = null!;

    public Task Init(CardModel card, CancellationToken token)
    {
        (_cardModel, _cardName.Value, _charaName.Value) = (card, card.CardName, card.CharaModel.CharaName);
        return _iconView.SetGashaCardView(card, false, token);
    }

    /// <summary>
    /// The lambda reads _cardModel when it is clicked, so it can be attached before Init has set
    /// the card, as SetUp does. A second call would add a second handler.
    /// </summary>
    public void SetDetailBtnAct(Action<CardModel> action) => _detailButton.Clicked += () => action(_cardModel);
}
