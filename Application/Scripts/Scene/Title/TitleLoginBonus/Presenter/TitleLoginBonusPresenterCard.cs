namespace Pelso.Scene.Title.TitleLoginBonus;

/// <summary>A bonus that ends: after the receipt tomorrow is marked, or the card is shown to be full.</summary>
public abstract class TitleLoginBonusPresenterCard(Roles roles, TitleLoginBonusScene.SceneArgs sceneArgs, TitleLoginBonusCardView card)
    : TitleLoginBonusPresenter(roles, sceneArgs)
{
    const double SecondsAtEnd = .5;

    protected override Task PlayGetAnimation(CancellationToken cancellationToken)
    {
        if (TodayRewards.Any()) LoginBonusCommon.PlaySeGet();
        return card.PlayGetAnimation(cancellationToken);
    }

    protected override void SkipPlayingAnimation() => card.SkipAnimation();

    protected override async Task TaskAfterReceipt()
    {
        await card.PlayNextAnimation(Token);
        await card.PlayComplete(Token);
        await Frames.Delay(SecondsAtEnd, Token);
        ArmTouchScreen();
    }
}
