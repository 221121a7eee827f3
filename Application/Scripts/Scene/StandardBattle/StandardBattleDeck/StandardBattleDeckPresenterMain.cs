/*
 * Joins the deck screen's model to its views. Prepare sets the backdrop, gives the model the
 * centre view's setters and the buttons the model's handler, and only then calls the base, because
 * the model's Initialize calls those setters without a null check.
 */
using Pelso.CommonComponent.BattleDeck;
using Pelso.Scene.Header;
using Pelso.Scene.StandardBattle.StandardBattleLevel;

namespace Pelso.Scene.StandardBattle.StandardBattleDeck;

public class StandardBattleDeckPresenterMain(Roles roles, StandardBattleDeckModelControl modelControl)
    : BattleDeckPresenterBase<StandardBattleDeckModelControl, StandardBattleDeckCenterView>(roles, modelControl, roles.View<StandardBattleDeckView>().Center)
{
    public override async Task Prepare(CancellationToken cancellationToken)
    {
        Roles.View<StandardBattleDeckView>().SetBackground(Roles.Model<StandardBattleDeckModelPrefab>().Backdrop);
        (ModelControl.ActionSetBattleInfo, ModelControl.ActionSetBp) = (DeckView.SetBattleInfo, DeckView.SetBp);
        DeckView.SetButtonClickAction(ModelControl.ButtonClickAction);
        await base.Prepare(cancellationToken);
        HeaderRefills.Offer(Token);
        // Back leads to the list of battles, where this one was chosen.
        BackActionManager.SetBackButtonAction(StandardBattleLevelScene.ToNextScene);
        StandardBattleCommon.PlayBGM();
    }
}
