/*
 * Draws the training dialog: the card's standing and steps, the cost, the step aimed at and the
 * training animation. The presenter calls UpdateBy for the card and ShowCost with
 * SetTrainingSelectNum for each pick.
 */
using Pelso.Scene.Dialog.CardDetail;

namespace Pelso.Scene.Dialog.CardTraining;

public sealed class CardTrainingMainView : CardGrowthViewBase
{
    [Field] CardStatusView _status = null!;
    [Field] CoinCostView _coins = null!;
    [Field] GrowthStepsView _steps = null!;
    [Field] CardTrainingAnimationView _cardTrariningAnimationView = null!;

    public void UpdateBy(CardModel card)
    {
        _status.Show(CardStanding.Of(card));
        _steps.SetSteps(card.Training);
    }

    public Task ShowCost(CardModel.TrainingCostInfo cost, int coin, CancellationToken cancellationToken)
    {
        _coins.SetConsumeCoin(cost.CoinNum, coin);
        return SetItemCount(cost.ItemInfoList.Select(static use => ItemCost.NeededOfOwned(use.ItemModel!, use.Num)), cancellationToken);
    }

    public void SetTrainingSelectNum(int trainingNum) => _steps.SetAim(trainingNum);

    public void EnableTrainingSelectNum(bool isEnable) => _steps.ShowAim(isEnable);

    public Task PlayTrainingAnim(int reached, CancellationToken cancellationToken)
    {
        // The steps show the new state before the animation begins.
        _steps.SetSteps(reached);
        // Cheer is hooked up before the animation starts, so that it is in place when the end is
        // reported.
        _cardTrariningAnimationView.OnAnimEnd = Cheer;
        return _cardTrariningAnimationView.AnimationPlay(reached, cancellationToken);
    }
}
