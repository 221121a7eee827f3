/*
 * Connects the deck model of a class event to its views. Prepare sets the model's two actions,
 * shows the background, binds the boost and start buttons and then lets the base class prepare.
 * Header refills, the back action and the music follow only after that.
 */
using Pelso.CommonComponent.BattleDeck;
using Pelso.Scene.Header;
using Pelso.Scene.StandardBattle;

namespace Pelso.Scene.Event.ClassEvent;

public sealed class ClassEventBattleDeckPresenter(Roles roles, ClassEventBattleDeckModel model)
    : BattleDeckPresenterBase<ClassEventBattleDeckModel, ClassEventBattleDeckCenterView>(roles, model, roles.View<ClassEventBattleDeckView>().Center)
{
    public override async Task Prepare(CancellationToken cancellationToken)
    {
        (ModelControl.ActionSetBattleInfo, ModelControl.ActionSetClassEventBoostData) = (DeckView.SetBattleInfo, DeckView.SetBoostData);
        // Read just once, so the model's Load must be done by now.
        Roles.View<ClassEventBattleDeckView>().SetBackground(ModelControl.Background);
        Bind(DeckView.Boost.OnPlus, () => ModelControl.Boost(true));
        Bind(DeckView.Boost.OnMinus, () => ModelControl.Boost(false));
        Bind(DeckView.OnStartBattle, ModelControl.TaskMoveBattle, DialogButtonSEType.Confirm);
        await base.Prepare(cancellationToken);
        HeaderRefills.Offer(Token);
        BackActionManager.SetBackButtonAction(ModelControl.MoveBack);
        StandardBattleCommon.PlayBGM();
    }
}
