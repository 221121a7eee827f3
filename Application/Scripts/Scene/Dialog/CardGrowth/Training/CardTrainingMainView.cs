using Pelso.Scene.Dialog.CardDetail;

namespace Pelso.Scene.Dialog.CardTraining;

public sealed class CardTrainingMainView : CardGrowthViewBase
{
    [Field] CardStatusView _status = null!;
    [Field] CoinCostView _coins = null!;
    [Field] GrowthStepsView _steps = null!;
    [Field] CardTrainingAnimationView _cardTrariningAnimationView = null!;

    public CardStatusView Status => _status;
    public CoinCostView Coins => _coins;
    public GrowthStepsView Steps => _steps;

    public Task PlayTrainingAnim(int reached, CancellationToken cancellationToken)
    {
        _steps.SetSteps(reached);
        _cardTrariningAnimationView.OnAnimEnd = Cheer;
        return _cardTrariningAnimationView.AnimationPlay(reached, cancellationToken);
    }
}
