/*
 * Shows the page buttons and marks the current one. The order of the array gives the page numbers.
 */
using OskorUI.ColorManagement;

namespace Pelso.Scene.Dialog.PresentBox;

public sealed class PresentBoxPageButtonView : Component
{
    [Field] OskorButton[] _buttonList = null!;

    /// <summary>Pages count from 1.</summary>
    public Observable<int> OnClickPage => _buttonList.Select(static (button, index) => button.OnClickAsObservable().Select(_ => index + 1)).Merge();

    /// <summary>An empty list has one page.</summary>
    public void Init(int pages, int current)
    {
        foreach (var (index, button) in _buttonList.Index())
        {
            // Pages 0 and 1 both leave one button, 3 leaves three; pages beyond the array's length
            // get none.
            button.Object.SetActive(index == 0 || index < pages);
            button.GetComponent<OskorColorSetController>()!.applyingColorSetIndex = index + 1 == current ? 0 : 1;
        }
    }
}
