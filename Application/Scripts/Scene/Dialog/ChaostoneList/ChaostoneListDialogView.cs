using Pelso.Scene.Dialog.SortFilter;

namespace Pelso.Scene.Dialog.ChaostoneList;

public sealed class ChaostoneListDialogView : ViewBase
{
    [Field] IconGrid _grid = null!;
    [Field] SortFilterButton _sortFilterButton = null!;
    [Field] OskorButton _rentalButton = null!, _firstStone = null!;

    public IconGrid Grid => _grid;
    public SortFilterButton SortFilterButton => _sortFilterButton;
    public OskorButton RentalButton => _rentalButton;

    /// <summary>Lies over the first cell for the guide, who picks the stone herself once she has left.</summary>
    public OskorButton FirstStone => _firstStone;
}
