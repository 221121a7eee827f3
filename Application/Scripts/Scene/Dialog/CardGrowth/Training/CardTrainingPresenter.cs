using Pelso.Scene.Dialog.CardDetail;
using Pelso.SystemManager.HttpRequest.Card;

namespace Pelso.Scene.Dialog.CardTraining;

public sealed class CardTrainingPresenter(Roles roles, CardModel cardModel) : CardGrowthPresenterBase(roles, roles.View<CardTrainingMainView>(), cardModel)
{
    const int TrainingSound = 45, TrainingVoice = 84;

    readonly CardTrainingMainView _mainView = roles.View<CardTrainingMainView>();

    protected override int Reached => Card.Training;
    protected override int Most => Card.TrainingMax;

    protected override void ShowCard() => _mainView.Status.Show(CardStanding.Of(Card));

    protected override Task ShowCost(int count)
    {
        var cost = Card.GetTrainingCost(count);
        var items = cost.ItemInfoList.ConvertAll(static use => ItemCost.NeededOfOwned(use.ItemModel!, use.Num));
        var (isShortageItem, isShortageCoin) = (items.Exists(static item => item.IsShort), Coin < cost.CoinNum);
        Offer(count > 0 && !isShortageItem && !isShortageCoin);
        _mainView.SetTextShortage(isShortageItem, isShortageCoin);
        _mainView.Steps.SetSteps(Reached, Reached + count);
        _mainView.Coins.SetConsumeCoin(cost.CoinNum, Coin);
        return _mainView.Items.Show(items, Token);
    }

    protected override async Task Grow(int count)
    {
        using var hold = ScreenTapManager.HoldTap();
        await APICardTraining.Request(Card, count, Token);
        SoundManager.PlaySe01Common(TrainingSound);
        await _mainView.PlayTrainingAnim(Reached, Token);
        await Frames.Delay(Afterglow, Token);
        SoundManager.PlaySe01Common(GrownSound);
        PlayVoice(TrainingVoice);
    }
}
