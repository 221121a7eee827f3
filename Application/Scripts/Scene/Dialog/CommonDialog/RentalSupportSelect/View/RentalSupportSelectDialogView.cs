/*
 * Holds the recycled list of loan panels and the buttons around it. CreatePanel gives the list its
 * callbacks, and SetPanelData then sets the count and refills the cells.
 */
using Pelso.Engine.Templates;
using Pelso.Scene.Dialog.RentalCommon;

namespace Pelso.Scene.Dialog.RentalSupportSelect;

public sealed class RentalSupportSelectDialogView : ViewBase
{
    [Field] ListView _scrollRect = null!;
    [Field] Template _panel = null!;
    [Field] RentalSortButtons _sortButtons = null!;
    [Field] OskorButton _cardSelect = null!;
    [Field] SceneObject _empty = null!;

    public RentalSortButtons SortButtons => _sortButtons;
    public Observable<Unit> OnClickCardSelect => _cardSelect.OnClickAsObservable();

    /// <summary>
    /// Subscriptions belong in wire, which runs once for a new panel; in fill they would pile up
    /// with each reuse.
    /// </summary>
    public void CreatePanel(Action<RentalSupportSelectDialogPanel> wire, Action<RentalSupportSelectDialogPanel, int> fill) => _scrollRect.Recycle(parent =>
    {
        var panel = _panel.Create(parent).GetComponent<RentalSupportSelectDialogPanel>()!;
        wire(panel);
        return panel;
    }, fill);

    public void SetPanelData(int count)
    {
        _empty.SetActive(count == 0);
        _scrollRect.TotalCount = count;
        _scrollRect.RefillCells();
    }
}
