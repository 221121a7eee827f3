/*
 * Adds to the shared card details what belongs to the player's own card: growth, favourite, score
 * and replay buttons. Start sets these up and then lets the base class bind the rest and draw. The
 * favourite mark and the replay wish are held here until the facilitator collects them with
 * GetResult.
 */
using Pelso.Scene.Dialog.ChaostoneDetail;

namespace Pelso.Scene.Dialog.CardDetail;

public sealed class CardDetailDialogPresenter(Roles roles, CardDetailDialog.DialogArgs args) : CardDetailPresenterBase(
    roles, roles.View<CardDetailDialogMainView>(), roles.Model<CardDetailDialogModelPrefab>(), roles.Model<CardDetailDialogModelDialog>())
{
    readonly CardDetailDialogMainView _mainView = roles.View<CardDetailDialogMainView>();
    readonly CardDetailDialogModelDialog _modelDialog = roles.Model<CardDetailDialogModelDialog>();
    readonly CardModel _cardModel = args.CardModel;
    /// <summary>
    /// Copied from the card at the start; taps change this copy and not the model.
    /// </summary>
    bool _isFav = args.CardModel.IsFavorite, _isGashaDirectionMove;
    Action? _gashaAction;

    /// <summary>
    /// Built anew at each read, so a redraw after growth shows the new level and evolution.
    /// </summary>
    protected override CardStanding Card => CardStanding.Of(_cardModel);

    public override Task Start(CancellationToken cancellationToken)
    {
        // Growth is withheld on a draw's result and for a card the player does not have.
        _mainView.HiddenButtons(args.IsGashaResult || !_cardModel.HasCard);
        _mainView.ImageChangeButton.Object.SetActive(true);
        _mainView.GashaButton.Object.SetActive(args.IsGashaTimelineBtnOn);
        _mainView.SetFavColor(_isFav);
        BindGrowth(_mainView.OnClickEvolutionButton, _modelDialog.OpenEvolution);
        BindGrowth(_mainView.OnClickTrainingButton, _modelDialog.OpenTraning);
        BindGrowth(_mainView.OnClickLvUpButton, _modelDialog.OpenLvUp);
        Bind(_mainView.OnClickFavoriteButton, FavBtnAction);
        Bind(_mainView.OnClickScoreButton, () => ChaostoneBest3Dialog.Open(_cardModel, Token));
        Bind(_mainView.GashaButton.OnClickAsObservable(), GashaBtnAction);
        return base.Start(cancellationToken);
    }

    /// <param name="action">ends the dialog when the player asks to see the card's draw again</param>
    public void SetGashaBtnAction(Action action) => _gashaAction = action;

    public CardDetailDialog.DialogResult GetResult() => new(_isFav, _isGashaDirectionMove);

    protected override Task OpenGrowingList() => _modelDialog.OpenGrowingList(_cardModel, Token);

    void FavBtnAction() => _mainView.SetFavColor(_isFav = !_isFav);

    void GashaBtnAction()
    {
        // Set before the action, since completing the facilitator's task may run its continuation
        // at once, and that reads the result.
        _isGashaDirectionMove = true;
        _gashaAction?.Invoke();
    }

    /// <summary>
    /// The redraw waits until the growth dialog has ended, as the card may have changed by then. If
    /// opening fails or is cancelled, the redraw is skipped.
    /// </summary>
    void BindGrowth(Observable<Unit> taps, Func<CardModel, CancellationToken, Task> open) => Bind(taps, async () =>
    {
        await open(_cardModel, Token);
        await Redraw();
    }, DialogButtonSEType.Confirm);
}
