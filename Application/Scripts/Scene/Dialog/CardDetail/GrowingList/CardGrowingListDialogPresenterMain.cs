/*
 * Fills the scroll list of the growing dialog with one panel for each growth step. Start shows the
 * support effects, and the two public setters switch the content between effects and bonds. Both
 * go through SetPanels, which reuses the panels kept in _panelList. The card info model must hold
 * its card before Start runs.
 */
using System.Numerics;

namespace Pelso.Scene.Dialog.CardDetail;

public sealed class CardGrowingListDialogPresenterMain(Roles roles, CardGrowingListDialog.DialogArgs args) : PresenterBase(roles)
{
    readonly CardGrowingListDialogModelPrefab _modelPrefab = roles.Model<CardGrowingListDialogModelPrefab>();
    readonly CardGrowingListDialogModelCardInfo _modelCardInfo = roles.Model<CardGrowingListDialogModelCardInfo>();
    readonly CardGrowingListDialogViewMain _viewMain = roles.View<CardGrowingListDialogViewMain>();
    readonly List<SupportEffectPanel01View> _panelList = [];

    public override Task Start(CancellationToken cancellationToken)
    {
        SetSupportEffectPanels();
        return Task.CompletedTask;
    }

    /// <summary>
    /// A gasha detail is measured by the level in the dialog's arguments, other uses by the card's
    /// own level.
    /// </summary>
    public void SetSupportEffectPanels() => SetPanels(_modelCardInfo.GetAllSupportEffectInfoWithAcquireCardLvList(),
        (panel, step) => panel.SetSupportEffect(step, args.IsGashaDetail ? args.CardLevel : _modelCardInfo.CardLv));

    public void SetInitialBondPanels() => SetPanels(_modelCardInfo.GetAllBondStartDashInfo(),
        (panel, bond) => panel.SetBondStartDash(bond, args.IsGashaDetail ? args.Evolution : _modelCardInfo.Evolution));

    /// <summary>
    /// Hides the old panels first, so a shorter list leaves no stale rows: after 6 entries, a list
    /// of 4 refills panels 0 to 3 while 4 and 5 stay hidden.
    /// </summary>
    void SetPanels<TEntry>(IEnumerable<TEntry> entries, Action<SupportEffectPanel01View, TEntry> fill)
    {
        foreach (var panel in _panelList) panel.Object.SetActive(false);
        foreach (var (i, entry) in entries.Index())
        {
            // The index rises by one from 0, so it can reach the count but not pass it, and adding
            // a single panel is enough.
            if (i == _panelList.Count) _panelList.Add(_modelPrefab.CreateSupportEffectPanel01View(_viewMain.ContentParent));
            _panelList[i].Object.SetActive(true);
            fill(_panelList[i], entry);
        }
        // Motion is stopped before the position is reset, or leftover scrolling could carry the
        // new list away from its start.
        _viewMain.ScrollRect.StopMovement();
        _viewMain.ScrollRect.Content!.AnchoredPosition = Vector2.Zero;
    }
}
