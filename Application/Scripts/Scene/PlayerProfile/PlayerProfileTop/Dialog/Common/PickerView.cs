/*
 * Gives PickerPresenterBase the grid it fills and the button whose sort and filter choices it
 * follows.
 */
using Pelso.Scene.Dialog.SortFilter;

namespace Pelso.Scene.PlayerProfile.PlayerProfileTop;

public abstract class PickerView : ViewBase
{
    [Field] IconGrid _grid = null!;
    [Field] SortFilterButton _sortFilterButton = null!;

    public IconGrid Grid => _grid;
    public SortFilterButton SortFilterButton => _sortFilterButton;
}
