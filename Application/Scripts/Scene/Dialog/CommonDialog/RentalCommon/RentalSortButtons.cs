using OskorUI.ColorManagement;
using Pelso.Scene.Dialog.SortFilterWithTab;
using static Pelso.Scene.Dialog.SortFilterWithTab.SortFilterWithTabDialogDefines;

namespace Pelso.Scene.Dialog.RentalCommon;

/// <summary>The three buttons above a list of lent things.</summary>
public sealed class RentalSortButtons : Component
{
    const int NoHitText = 20;

    [Field] OskorButton _filterButton = null!, _sortButton = null!, _orderButton = null!;
    [Field] Text _textSort = null!;
    [Field] OskorColorSetController _colorSetFilter = null!;
    [Field] OskorImage _atlasArrow = null!;

    /// <param name="show">is given the entries at once, and again whenever they change</param>
    public void Connect<TEntry>(RentalListModel<TEntry> list,
        Func<SortFilterWithTabDialog.DialogArgs, CancellationToken, Task<SortFilterWithTabDialog.DialogResult>> open, Action<List<TEntry>> show, CancellationToken token)
    {
        _sortButton.OnClickAsObservable().Bind(() => Choose(ActiveType.Sort), token);
        _filterButton.OnClickAsObservable().Bind(() => Choose(ActiveType.Filter), token);
        _orderButton.OnClickAsObservable().Bind(() =>
        {
            list.IsOrderAsc = !list.IsOrderAsc;
            Show();
        }, token);
        Show();

        async Task Choose(ActiveType tab)
        {
            if (!(await open(list.ArgsFor(tab, NoHitText), token)).IsCancel) Show();
        }

        void Show()
        {
            _textSort.Value = list.SortLabel;
            _colorSetFilter.applyingColorSetIndex = list.IsFiltered ? 0 : 1;
            _atlasArrow.ChangeSprite(list.IsOrderAsc ? "CommonUI_Arrow01" : "CommonUI_Arrow02");
            show(list.Shown);
        }
    }
}
