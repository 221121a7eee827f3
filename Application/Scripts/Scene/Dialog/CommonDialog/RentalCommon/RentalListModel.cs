using Pelso.Scene.Dialog.SortFilterWithTab;

namespace Pelso.Scene.Dialog.RentalCommon;

/// <summary>What other players lend, sorted and filtered. It begins with the first sort, descending, and nothing of it is saved.</summary>
public abstract class RentalListModel<TEntry>(List<TEntry> entries, IEnumerable<int> categories) : ISortFilterWithTabDialogArgs
{
    /// <summary>A value from 1, not its bit.</summary>
    public int SortType { get; private set; } = 1;

    public List<(int Category, long Bits)> FilterList { get; private set; } = [.. categories.Select(static category => (category, 0L))];
    public bool IsOrderAsc { get; set; }
    public bool IsFiltered => FilterList.Exists(static filter => filter.Bits != 0);
    public abstract string SortLabel { get; }

    /// <summary>Among equals the date of the lender's last visit decides.</summary>
    public List<TEntry> Shown => IsOrderAsc ? [.. Passing(FilterList).OrderBy(Key)] : [.. Passing(FilterList).OrderByDescending(Key)];

    /// <summary>A choice that leaves nothing is not taken.</summary>
    public int GetFilterResult(int sort, List<(int Category, long Bits)> filter)
    {
        var count = Passing(filter).Count();
        if (count > 0) (SortType, FilterList) = (int.TrailingZeroCount(sort) + 1, filter);
        return count;
    }

    public SortFilterWithTabDialog.DialogArgs ArgsFor(SortFilterWithTabDialogDefines.ActiveType tab, int noHitText)
    {
        var args = new SortFilterWithTabDialogArgs { ActiveType = tab, SortValue = SortType, FuncGetFilterResult = GetFilterResult };
        args.SetFilterValue(FilterList);
        return new(args, noHitText);
    }

    protected abstract long SortKey(TEntry entry);
    protected abstract DateTimeOffset LastAccessOf(TEntry entry);
    protected abstract long BitsOf(TEntry entry, int category);

    /// <summary>Whether one chosen bit of an entry is enough in this category.</summary>
    protected abstract bool IsInclude(int category);

    (long, DateTimeOffset) Key(TEntry entry) => (SortKey(entry), LastAccessOf(entry));

    IEnumerable<TEntry> Passing(List<(int Category, long Bits)> filter) =>
        entries.Where(entry => SortFilterWithTabDialogCommon.IsHit(filter.Count, filter, category => BitsOf(entry, category), IsInclude));
}
