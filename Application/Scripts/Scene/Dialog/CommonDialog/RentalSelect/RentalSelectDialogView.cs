using Pelso.Scene.Dialog.RentalCommon;

namespace Pelso.Scene.Dialog.RentalSelect;

public sealed class RentalSelectDialogView : ViewBase
{
    [Field] IconGrid _grid = null!;
    [Field] RentalSortButtons _sortButtons = null!;
    [Field] OskorButton _chaostoneListButton = null!;

    public IconGrid Grid => _grid;
    public RentalSortButtons SortButtons => _sortButtons;
    public OskorButton ChaostoneListButton => _chaostoneListButton;
    public RentalSelectDialogPanelAgent FirstPanel => _grid.Shown<RentalSelectDialogPanelAgent>().MinBy(static cell => cell.Index).Icon;
}
