/*
 * Gives other code read-only access to the parts of the honor list's view: one icon grid, a panel
 * each for the main and the sub honor, and the sort and filter button.
 */
using Pelso.Scene.Dialog.SortFilter;

namespace Pelso.Scene.Honor.HonorList;

public sealed class HonorListViewMain : ViewBase
{
    [Field] IconGrid _list = null!;
    [Field] HonorListPanel _mainHonorPanel = null!;
    [Field] HonorListPanel _subHonorPanel = null!;
    [Field] SortFilterButton _sortFilterButton = null!;

    public IconGrid List => _list;
    public HonorListPanel MainHonorPanel => _mainHonorPanel;
    public HonorListPanel SubHonorPanel => _subHonorPanel;
    public SortFilterButton SortFilterButton => _sortFilterButton;
}
