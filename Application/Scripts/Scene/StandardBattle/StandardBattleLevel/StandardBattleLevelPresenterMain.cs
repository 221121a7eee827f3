/*
 * Wires the model control of the battle list to its view and brings the screen up in Prepare. The
 * callbacks are handed over first, then the leader is loaded and shown, and Initialize runs only
 * after that. ArrangeView comes last and is the one step a subclass can change.
 */
using Pelso.Live2D;
using Pelso.Scene.Header;
using Pelso.Scene.Home.HomeTop;

namespace Pelso.Scene.StandardBattle.StandardBattleLevel;

public class StandardBattleLevelPresenterMain(Roles roles, StandardBattleLevelModelControl modelControl) : PresenterBase(roles)
{
    protected StandardBattleLevelView View { get; } = roles.View<StandardBattleLevelView>();

    public override async Task Prepare(CancellationToken cancellationToken)
    {
        modelControl.CreateCancellationTokenSource(Token);
        (modelControl.ActionCreateLevelData, modelControl.ActionSetDeckData) = (View.Right.CreateLevelData, View.LeftBottom.SetDeckData);
        (modelControl.ActionSetBackgroundSprite, modelControl.ActionSetCampaign) = (View.SetBackgroundTexture, View.SetCampaign);
        View.Right.SetButtonAction(modelControl.ButtonAction);
        HeaderRefills.Offer(Token);
        BackActionManager.SetBackButtonAction(static () => HomeTopScene.ToNextScene());

        await BattleLive2dController.LoadModel(modelControl.Leader.GetBattleLive2DLoadPath(), cancellationToken, Token);
        View.Center.SetBtlLive2D(modelControl.Leader);
        // CreateLevelData adds its panels to the scroll rect, so the wait for it stands before
        // Initialize.
        await Frames.Until(() => View.Right.IsAbleToAddElements, cancellationToken);
        modelControl.Initialize();
        await Frames.Next(cancellationToken);
        ArrangeView();
        StandardBattleCommon.PlayBGM();
    }

    /// <summary>
    /// Needs the panels to exist, since it may scroll to one.
    /// </summary>
    protected virtual void ArrangeView() => View.Right.SetPosition(climbs: true);
}
