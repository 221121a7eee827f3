/*
 * Routes toggle values and toggle actions to the scroll rect of the tab they concern, and shows at
 * most one of the two tabs at a time.
 */
namespace Pelso.Scene.Dialog.SortFilterWithTab;

using static SortFilterWithTabDialogDefines;

public sealed class SortFilterWithTabDialogView : ViewBase
{
    [Field] OskorButton _button = null!;
    [Field] SortFilterWithTabDialogScrollRect[] _scrollRects = [];

    public Observable<Unit> OnClickReset => _button.OnClickAsObservable();

    /// <summary>
    /// First throws when no scroll rect has the type, so SetActiveTab needs one for Sort and one
    /// for Filter in _scrollRects.
    /// </summary>
    public SortFilterWithTabDialogScrollRect GetRectTypeObject(RectType rectType) => _scrollRects.First(area => area.RectType == rectType);
    public void SetToggleValue(RectType rectType, int category, long bits) => GetRectTypeObject(rectType).SetToggleValue(category, bits);

    public void SetToggleAction(Action<RectType, int, int> action)
    {
        foreach (var area in _scrollRects) area.SetToggleAction(action);
    }

    public void SetActiveTab(ActiveType tab)
    {
        GetRectTypeObject(RectType.Sort).Object.SetActive(tab == ActiveType.Sort);
        GetRectTypeObject(RectType.Filter).Object.SetActive(tab == ActiveType.Filter);
    }
}
