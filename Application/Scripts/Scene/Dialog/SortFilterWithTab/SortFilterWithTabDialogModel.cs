/*
 * Keeps the sort as one bit and the filters as a set of bits for each category, apart from the
 * caller's arguments, which are read but not written here. Prepare comes first; the presenter then
 * assigns the two actions and asks for the defaults. Taps change the bits, and confirming hands
 * them to the caller's function.
 */
namespace Pelso.Scene.Dialog.SortFilterWithTab;

using static SortFilterWithTabDialogDefines;

/// <summary>The choice while it is being made.</summary>
public abstract class SortFilterWithTabDialogModel(SortFilterWithTabDialogResourceHandler resourceHandler) : ModelBase
{
    /// <summary>
    /// A value, not a bit; SetSortValue shifts it like any other.
    /// </summary>
    const int SortDefaultValue = 1;

    /// <summary>
    /// The keys come from the caller's arguments and decide which categories can be toggled. Their
    /// order is kept, so the counting function gets them as they were named.
    /// </summary>
    readonly OrderedDictionary<int, long> _filterValues = [];
    SortFilterWithTabDialogArgs _dialogArgs = null!;
    long _sortValue;

    public SortFilterWithTabDialogResourceHandler ResourceHandler => resourceHandler;
    public ActiveType CurrentActiveType { get; private set; } = ActiveType.None;
    public ActiveType FirstTab => _dialogArgs.ActiveType;

    public Action<ActiveType>? ActionSetTabActive { get; set; }

    /// <summary>Shows the bits of a category.</summary>
    public Action<RectType, int, long>? ActionSetToggleValue { get; set; }

    public void Prepare(SortFilterWithTabDialogArgs args) => _dialogArgs = args;

    public void SetToggleValueDefault()
    {
        // The saved sort is a value and gets shifted, while the saved filters are bits already and
        // are taken as they are.
        SetSortValue(_dialogArgs.SortValue);
        foreach (var (category, bits) in _dialogArgs.GetFilterValues()) SetFilterValue(category, bits);
    }

    public void SetTabActive(ActiveType tab)
    {
        // A tap on the open tab does nothing, not even a sound. The first call comes from None and
        // is silent too.
        if (tab == CurrentActiveType) return;
        if (CurrentActiveType != ActiveType.None) SoundManager.PlaySeTabClick();
        CurrentActiveType = tab;
        ActionSetTabActive?.Invoke(tab);
    }

    /// <summary>A category that the caller has not named takes nothing.</summary>
    public void ToggleAction(RectType rectType, int category, int value)
    {
        SoundManager.PlaySeTap();
        // A sort replaces the former bit, while a filter flips its own and leaves the rest. With
        // the bits 5, for the values 1 and 3, a tap on 3 gives 5 ^ 4 = 1 and a tap on 2 gives 5 ^
        // 2 = 7.
        if (rectType == RectType.Sort) SetSortValue(value);
        else if (_filterValues.ContainsKey(category)) _filterValues[category] ^= SortFilterWithTabDialogCommon.BitShift(value);
    }

    /// <summary>Resets both tabs.</summary>
    public void ButtonAction()
    {
        SetSortValue(SortDefaultValue);
        // The keys are copied first because the loop writes to the dictionary that they come from.
        foreach (var category in _filterValues.Keys.ToArray()) SetFilterValue(category, 0);
    }

    /// <summary>
    /// Not a mere test: when the count is above zero, the caller has adopted the choice, so call it
    /// only to confirm.
    /// </summary>
    public bool IsCheckFilterCondition() =>
        _dialogArgs.FuncGetFilterResult((int)_sortValue, [.. _filterValues.Select(static filter => (filter.Key, filter.Value))]) > 0;

    void SetSortValue(int value)
    {
        // The value 3, for example, is kept as the bit 4.
        _sortValue = SortFilterWithTabDialogCommon.BitShift(value);
        ActionSetToggleValue?.Invoke(RectType.Sort, SORT_CATEGORY, _sortValue);
    }

    void SetFilterValue(int category, long bits)
    {
        _filterValues[category] = bits;
        ActionSetToggleValue?.Invoke(RectType.Filter, category, bits);
    }
}
