using Pelso.Scene.Dialog.SortFilterWithTab;
using static Pelso.Scene.Dialog.SortFilterWithTab.SortFilterWithTabDialogDefines;

namespace Pelso.Scene.Dialog.RentalCommon;

using Filters = List<(int Category, long Bits)>;

/// <summary>What other players lend, sorted and filtered through the tabbed dialog. Nothing of the choice is saved.</summary>
/// <param name="categories">how many there are to filter by, numbered from 1</param>
public abstract class RentalListModel<TEntry>(int categories, bool isOrderAsc) : ResourceModel, ISortFilterWithTabDialogArgs
{
    const int NothingLeftText = 19;

    public int SortType { get; private set; } = 1;
    public Filters FilterList { get; private set; } = [.. Enumerable.Range(1, categories).Select(static category => (category, 0L))];
    public bool IsOrderAsc { get; private set; } = isOrderAsc;
    public bool IsFiltered => FilterList.Exists(static filter => filter.Bits != 0);
    public List<TEntry> Shown { get; private set; } = [];

    /// <summary>The name of the sort in use.</summary>
    public abstract string SortLabel { get; }

    /// <summary>In the server's order, which settles what key and date leave open.</summary>
    protected List<TEntry> Entries { get; } = [];

    /// <summary>Adopts the choice, unless it would leave nothing.</summary>
    public int GetFilterResult(int sortBit, Filters filters)
    {
        var count = Entries.Count(entry => Passes(entry, filters));
        if (count > 0) SetFilter(int.TrailingZeroCount(sortBit) + 1, filters);
        return count;
    }

    public void SetFilter(int sortType, Filters filters)
    {
        (SortType, FilterList) = (sortType, filters);
        SetListFilter();
    }

    public void FlipOrder()
    {
        IsOrderAsc = !IsOrderAsc;
        SetListFilter();
    }

    /// <returns>whether a choice was adopted</returns>
    public async Task<bool> TaskDialogOpenRentalFilter(ActiveType tab, CancellationToken token)
    {
        var choice = new SortFilterWithTabDialogArgs { ActiveType = tab, SortValue = SortType, FuncGetFilterResult = GetFilterResult };
        choice.SetFilterValue(FilterList);
        return !(await OpenSortFilterDialog(new(choice, NothingLeftText), token)).IsCancel;
    }

    /// <summary>To be called once the entries are there.</summary>
    protected void SetListFilter()
    {
        var passing = Entries.Where(entry => Passes(entry, FilterList));
        Shown = [.. IsOrderAsc ? passing.OrderBy(Place) : passing.OrderByDescending(Place)];

        (long, DateTimeOffset) Place(TEntry entry) => (SortKey(entry), LastAccessDate(entry));
    }

    /// <summary>By the sort in use.</summary>
    protected abstract long SortKey(TEntry entry);

    protected abstract DateTimeOffset LastAccessDate(TEntry entry);

    /// <summary>One of them among the chosen ones is enough.</summary>
    protected abstract long FilterBits(TEntry entry, int category);

    protected abstract Task<SortFilterWithTabDialog.DialogResult> OpenSortFilterDialog(SortFilterWithTabDialog.DialogArgs args, CancellationToken token);

    bool Passes(TEntry entry, Filters filters) =>
        SortFilterWithTabDialogCommon.IsHit(filters.Count, filters, category => FilterBits(entry, category), static _ => true);
}
