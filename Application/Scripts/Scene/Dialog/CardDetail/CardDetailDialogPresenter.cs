using Pelso.Scene.Dialog.CardEvolution;
using Pelso.Scene.Dialog.CardLevelUp;
using Pelso.Scene.Dialog.CardTraining;
using Pelso.Scene.Dialog.ChaostoneDetail;

namespace Pelso.Scene.Dialog.CardDetail;

public sealed class CardDetailDialogPresenter(Roles roles, CardDetailDialog.DialogArgs args)
    : CardDetailPresenterBase(roles, roles.View<CardDetailDialogMainView>())
{
    readonly CardDetailDialogMainView _mainView = roles.View<CardDetailDialogMainView>();
    readonly CardModel _cardModel = args.CardModel;
    readonly TaskCompletionSource _gashaAction = new();
    bool _isFav = args.CardModel.IsFavorite;

    /// <summary>Done when the player asks to see the card's draw again.</summary>
    public Task GashaBtnAction => _gashaAction.Task;

    protected override CardStanding Card => CardStanding.Of(_cardModel);

    public override Task Start(CancellationToken cancellationToken)
    {
        _mainView.HiddenButtons(args.IsGashaResult || !_cardModel.HasCard);
        _mainView.ImageChangeButton.Object.SetActive(true);
        _mainView.GashaButton.Object.SetActive(args.IsGashaTimelineBtnOn);
        _mainView.SetFavColor(_isFav);
        BindGrowth(_mainView.OnClickEvolutionButton, () => CardEvolutionDialog.Open(new(_cardModel), Token));
        BindGrowth(_mainView.OnClickTrainingButton, () => CardTrainingDialog.Open(new(_cardModel), Token));
        BindGrowth(_mainView.OnClickLvUpButton, () => CardLevelUpDialog.Open(new(_cardModel), Token));
        Bind(_mainView.OnClickFavoriteButton, () => _mainView.SetFavColor(_isFav = !_isFav));
        Bind(_mainView.OnClickScoreButton, () => ChaostoneBest3Dialog.Open(_cardModel, Token));
        Bind(_mainView.GashaButton.OnClickAsObservable(), () => _gashaAction.TrySetResult());
        return base.Start(cancellationToken);
    }

    public CardDetailDialog.DialogResult GetResult() => new(_isFav, GashaBtnAction.IsCompleted);

    void BindGrowth(Observable<Unit> taps, Func<Task> open) => Bind(taps, async () =>
    {
        await open();
        await Redraw();
    }, DialogButtonSEType.Confirm);
}
