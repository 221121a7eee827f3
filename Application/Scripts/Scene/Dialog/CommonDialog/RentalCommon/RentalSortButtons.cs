/*
 * Connects the filter, sort and order buttons to a RentalListModel and redraws the list after each
 * change. The model must have built its shown list before Connect, because Connect draws at once.
 */
using OskorUI.ColorManagement;
using static Pelso.Scene.Dialog.SortFilterWithTab.SortFilterWithTabDialogDefines;

namespace Pelso.Scene.Dialog.RentalCommon;

/// <summary>The buttons above a list of loans that filter, sort and turn it.</summary>
public sealed class RentalSortButtons : Component
{
    [Field] OskorButton _filterButton = null!, _sortButton = null!, _orderButton = null!;
    [Field] Text _textSort = null!;
    [Field] OskorColorSetController _colorSetFilter = null!;
    [Field] OskorImage _atlasArrow = null!;

    /// <param name="showList">called now, and after each change</param>
    public void Connect<TEntry>(RentalListModel<TEntry> model, Action showList, CancellationToken token)
    {
        _filterButton.OnClickAsObservable().Bind(() => Choose(ActiveType.Filter), token);
        _sortButton.OnClickAsObservable().Bind(() => Choose(ActiveType.Sort), token);
        // The combined delegate runs in order: FlipOrder rebuilds the shown list first, then Show
        // reads it.
        _orderButton.OnClickAsObservable().Bind((Action)model.FlipOrder + Show, token);
        Show();

        async Task Choose(ActiveType tab)
        {
            // The model has already adopted the choice when this returns true; a cancelled dialog
            // needs no redraw.
            if (await model.TaskDialogOpenRentalFilter(tab, token)) Show();
        }

        void Show()
        {
            _textSort.Value = model.SortLabel;
            _colorSetFilter.applyingColorSetIndex = model.IsFiltered ? 0 : 1;
            _atlasArrow.SetOrder(model.IsOrderAsc);
            showList();
        }
    }
}
