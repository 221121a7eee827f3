/*
 * Connects the deck view of a story battle to its model control. Backdrop, battle info callback
 * and button clicks are wired before the base preparation, the back action and the music follow
 * it, and TaskUpdate is answered by opening the rental selection.
 */
using Pelso.CommonComponent.BattleDeck;

namespace Pelso.Scene.Story.StoryBattle;

public class StoryBattlePresenterMain(Roles roles, StoryBattleModelControl modelControl)
    : BattleDeckPresenterBase<StoryBattleModelControl, StoryBattleMainCenterView>(roles, modelControl, roles.View<StoryBattleMainView>().Center)
{
    public override async Task Prepare(CancellationToken cancellationToken)
    {
        Roles.View<StoryBattleMainView>().SetBackground(Roles.Model<StoryBattleModelPrefab>().Backdrop);
        // Set ahead of base.Prepare, so that the callback is in place for anything the preparation
        // sets off.
        ModelControl.ActionSetBattleInfo = DeckView.SetBattleInfo;
        DeckView.SetButtonClickAction(ModelControl.ButtonClickAction);
        await base.Prepare(cancellationToken);
        BackActionManager.SetBackButtonAction(ModelControl.MoveBack);
        SoundManager.Play(SoundManager.PlayType.BGM, "BGM/Sound02_0001", "Sound02_0001_0021");
    }

    protected override Task TaskUpdate() => ModelControl.DialogOpenRentalSelect();
}
