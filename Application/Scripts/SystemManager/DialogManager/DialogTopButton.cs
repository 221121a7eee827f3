/*
 * Shows a dialog tab as selected or unselected by switching between two colour sets; a refresh
 * puts it back to unselected.
 */
using OskorUI.ColorManagement;

namespace Pelso.SystemManager;

/// <summary>A tab of a dialog.</summary>
public sealed class DialogTopButton : DialogButtonBase, IDialogTopButton
{
    [Field] OskorColorSetController ColorSetControllerSelected = null!;

    public override void Refresh()
    {
        SetSelected(false);
        base.Refresh();
    }

    public void SetSelected(bool isSelected) => ColorSetControllerSelected.applyingColorSetIndex = isSelected ? 0 : 1;
}
