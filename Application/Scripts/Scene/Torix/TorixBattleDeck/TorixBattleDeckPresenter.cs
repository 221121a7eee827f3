/*
 * Joins the shared deck presenter to this scene's model control and center view, and sends the
 * back button to TorixTopScene.
 */
using Pelso.CommonComponent.BattleDeck;
using Pelso.Scene.Torix.TorixTop;

namespace Pelso.Scene.Torix.TorixBattleDeck;

public sealed class TorixBattleDeckPresenter(Roles roles, TorixBattleDeckModelControl modelControl)
    : BattleDeckPresenterBase<TorixBattleDeckModelControl, TorixBattleDeckCenterView>(roles, modelControl, roles.View<TorixBattleDeckView>().Center)
{
    public override Task Prepare(CancellationToken cancellationToken)
    {
        // Set before the base prepares, so it applies while that work is still running.
        BackActionManager.SetBackButtonAction(static () => TorixTopScene.ToNextScene());
        return base.Prepare(cancellationToken);
    }
}
