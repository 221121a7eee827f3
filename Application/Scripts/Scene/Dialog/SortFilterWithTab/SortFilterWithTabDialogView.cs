/*
 * Gives the presenter the two places for panels and the reset button of the tabbed dialog, and
 * shows one tab's half at a time.
 */
namespace Pelso.Scene.Dialog.SortFilterWithTab;

using static SortFilterWithTabDialogDefines;

public sealed class SortFilterWithTabDialogView : ViewBase
{
    [Field] OskorButton _resetButton = null!;
    [Field] SceneObject _sortParent = null!;
    [Field] SceneObject _filterParent = null!;
    [Field] Transform _sortContent = null!;
    [Field] Transform _filterContent = null!;

    public Transform SortContent => _sortContent;
    public Transform FilterContent => _filterContent;
    public Observable<Unit> OnClickReset => _resetButton.OnClickAsObservable();

    /// <summary>
    /// None matches neither comparison and hides both halves.
    /// </summary>
    public void SetActiveTab(ActiveType tab)
    {
        _sortParent.SetActive(tab == ActiveType.Sort);
        _filterParent.SetActive(tab == ActiveType.Filter);
    }
}
