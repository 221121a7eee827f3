namespace Pelso.Scene.Dialog.SortFilterWithTab;

using static SortFilterWithTabDialogDefines;

/// <summary>Belongs to the caller, who may open the dialog with it again and again.</summary>
public sealed class SortFilterWithTabDialogArgs
{
    readonly OrderedDictionary<int, long> _filters = [];

    public ActiveType ActiveType { get; set; }

    /// <summary>A value from 1, not its bit.</summary>
    public int SortValue { get; set; }

    /// <summary>How many entries a sort bit and the bits of each category leave. When there are any, the caller adopts the choice.</summary>
    public Func<int, List<(int Category, long Bits)>, int> FuncGetFilterResult { get; set; } = null!;

    public void SetFilterValue(int key, long value) => _filters[key] = value;

    public void SetFilterValue(IEnumerable<(int Category, long Bits)> filters)
    {
        foreach (var (key, value) in filters) SetFilterValue(key, value);
    }

    public long? GetFilter(int key) => _filters.TryGetValue(key, out var value) ? value : null;

    public List<(int Category, long Bits)> GetFilterValues() => [.. _filters.Select(static filter => (filter.Key, filter.Value))];

    public void ResetValue()
    {
        SortValue = 0;
        for (var i = 0; i < _filters.Count; i++) _filters.SetAt(i, 0);
    }
}
