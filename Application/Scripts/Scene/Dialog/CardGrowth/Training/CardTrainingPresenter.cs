/*
 * Runs the training dialog: each pick is priced, compared with the items and coins owned, and
 * offered only if both suffice. DoTraining then sends the request, plays the animation and redraws
 * the card. The card model is the shared state, as Reached, Most and the costs are all read from
 * it.
 */
namespace Pelso.Scene.Dialog.CardTraining;

public sealed class CardTrainingPresenter(Roles roles)
    : CardGrowthPresenterBase(roles, roles.View<CardTrainingMainView>(), roles.Model<CardTrainingDialogModelCard>().CardModel)
{
    const int TrainingSound = 45, TrainingVoice = 84;

    readonly CardTrainingDialogModelItem _modelItem = roles.Model<CardTrainingDialogModelItem>();
    readonly CardTrainingDialogModelCard _modelCard = roles.Model<CardTrainingDialogModelCard>();
    readonly CardTrainingDialogModelUserStatus _modelUserStatus = roles.Model<CardTrainingDialogModelUserStatus>();
    readonly CardTrainingMainView _mainView = roles.View<CardTrainingMainView>();

    protected override int Reached => _modelCard.CurrentTraining;
    protected override int Most => _modelCard.TrainingMax;

    public override Task Start(CancellationToken cancellationToken) => InitializeMainView(DoTraining);

    protected override void ShowCard() => _mainView.UpdateBy(Card);

    protected override Task ShowCost(int count)
    {
        var (cost, coin) = (_modelCard.GetTrainingCost(count), _modelUserStatus.CurrentCoin);
        var (isShortageItem, isShortageCoin) = (!_modelItem.IsEnoughItem(cost), coin < cost.CoinNum);
        Offer(count > 0 && !isShortageItem && !isShortageCoin);
        _mainView.SetTextShortage(isShortageItem, isShortageCoin);
        // Zero stands for no aim. At training 2, a pick of 1 aims at 3, while a pick of 0 passes 0
        // and not 2.
        _mainView.SetTrainingSelectNum(count > 0 ? Reached + count : 0);
        return _mainView.ShowCost(cost, coin, Token);
    }

    async Task DoTraining(int count)
    {
        // Taps stay held until the method ends, also when a step throws.
        using var hold = ScreenTapManager.HoldTap();
        await _modelCard.RequestAPICardTraining(count, Token);
        SoundManager.PlaySe01Common(TrainingSound);
        _mainView.EnableTrainingSelectNum(false);
        // Reached is read only after the request, so the animation gets the step the model holds
        // by then.
        await _mainView.PlayTrainingAnim(Reached, Token);
        await Frames.Delay(Afterglow, Token);
        SoundManager.PlaySe01Common(GrownSound);
        _mainView.EnableTrainingSelectNum(true);
        await UpdateMainView();
        PlayVoice(TrainingVoice);
    }
}
