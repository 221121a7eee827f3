/*
 * Stands between the model's categories and the toggles of one template: a tap goes out with the
 * category added, and a category's bits come in and are handed to the toggles.
 */
namespace Pelso.Scene.Dialog.SortFilterWithTab;

/// <summary>The toggles below it, which belong to one category.</summary>
public abstract class SortFilterWithTabDialogPanel : Component
{
    List<SortFilterWithTabDialogToggle>? _toggles;

    /// <summary>
    /// Searched at first use and then kept, so toggles added later are missed. Inactive ones are
    /// included, since a panel may be on the hidden tab.
    /// </summary>
    List<SortFilterWithTabDialogToggle> Toggles => _toggles ??= [.. Object.GetComponentsInChildren<SortFilterWithTabDialogToggle>(true)];

    public virtual int GetPanelCategory() => SortFilterWithTabDialogDefines.SORT_CATEGORY;

    /// <param name="action">gets the category and the toggle's value</param>
    public void SetToggleAction(Action<int, int> action) => Toggles.ForEach(toggle => toggle.ActionToggle = value => action(GetPanelCategory(), value));

    /// <summary>
    /// Each toggle gets all the bits and picks out its own: 5 turns on the values 1 and 3.
    /// </summary>
    public void SetToggleValue(long bits) => Toggles.ForEach(toggle => toggle.SetToggleValue(bits));
}

public abstract class SortFilterWithTabDialogPanel<TCategory> : SortFilterWithTabDialogPanel where TCategory : struct, Enum
{
    [Field] TCategory _filterCategory;

    /// <summary>
    /// The number must be a key that the caller has named in its arguments, or the model ignores
    /// this panel's taps.
    /// </summary>
    public override int GetPanelCategory() => Convert.ToInt32(_filterCategory);
}
