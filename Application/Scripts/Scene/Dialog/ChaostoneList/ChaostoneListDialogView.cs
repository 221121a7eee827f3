using Pelso.Scene.Dialog.SortFilter;

namespace Pelso.Scene.Dialog.ChaostoneList;

public sealed class ChaostoneListDialogView : ViewBase
{
    [Field] IconGrid _grid = null!;
    [Field] SortFilterButton _sortFilterButton = null!;
    [Field] OskorButton _rentalButton = null!;

    public IconGrid Grid => _grid;
    public SortFilterButton SortFilterButton => _sortFilterButton;
    public OskorButton RentalButton => _rentalButton;
}
