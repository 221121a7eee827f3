/*
 * Holds the sort half, the filter half and the reset button that they share, and shows one half at
 * a time.
 */
namespace Pelso.Scene.Dialog.SortFilter;

public sealed class SortFilterDialogView : ViewBase
{
    [Field] Transform _filterContent = null!;
    [Field] SortPanel _sortContent = null!;
    [Field] OskorButton _resetButton = null!;
    [Field] SceneObject _filterParent = null!;
    [Field] SceneObject _sortParent = null!;

    public Transform FilterContent => _filterContent;
    public SortPanel SortContent => _sortContent;
    public Observable<Unit> OnClickResetButton => _resetButton.OnClickAsObservable();

    /// <summary>
    /// Each half is compared with its own type, so one call both shows the wanted half and hides
    /// the other, whatever the template had active.
    /// </summary>
    public void ShowSortOrFilterPanel(DialogType dialogType)
    {
        _filterParent.SetActive(dialogType == DialogType.Filter);
        _sortParent.SetActive(dialogType == DialogType.Sort);
    }
}
