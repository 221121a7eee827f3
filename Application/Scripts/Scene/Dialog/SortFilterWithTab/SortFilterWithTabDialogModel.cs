namespace Pelso.Scene.Dialog.SortFilterWithTab;

using static SortFilterWithTabDialogDefines;

/// <summary>The choice while it is being made.</summary>
public sealed class SortFilterWithTabDialogModel(SortFilterWithTabDialogArgs args) : ModelBase
{
    const int SortDefaultValue = 1;

    readonly OrderedDictionary<int, long> _filterValues =
        new(args.GetFilterValues().Select(static filter => KeyValuePair.Create(filter.Category, filter.Bits)));

    public ActiveType FirstTab => args.ActiveType;
    public long SortBit { get; private set; } = SortFilterWithTabDialogCommon.BitShift(args.SortValue);

    public void SetSortValue(int value) => SortBit = SortFilterWithTabDialogCommon.BitShift(value);
    public long GetFilterValue(int category) => _filterValues.GetValueOrDefault(category);

    /// <summary>A category that the caller has not named takes nothing.</summary>
    public void ToggleFilter(int category, int value)
    {
        if (_filterValues.ContainsKey(category)) _filterValues[category] ^= SortFilterWithTabDialogCommon.BitShift(value);
    }

    public void Reset()
    {
        SetSortValue(SortDefaultValue);
        for (var i = 0; i < _filterValues.Count; i++) _filterValues.SetAt(i, 0);
    }

    public bool IsCheckFilterCondition() =>
        args.FuncGetFilterResult((int)SortBit, [.. _filterValues.Select(static filter => (filter.Key, filter.Value))]) > 0;
}
