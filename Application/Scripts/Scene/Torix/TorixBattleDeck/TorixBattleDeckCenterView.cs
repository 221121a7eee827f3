/*
 * Turns on the offer of renaming for each deck panel during the view's set-up.
 */
using Pelso.CommonComponent.BattleDeck;

namespace Pelso.Scene.Torix.TorixBattleDeck;

public sealed class TorixBattleDeckCenterView : BattleDeckViewBase
{
    protected override void AddInitialize()
    {
        foreach (var panel in PanelViews) panel.OfferRenaming();
    }
}
