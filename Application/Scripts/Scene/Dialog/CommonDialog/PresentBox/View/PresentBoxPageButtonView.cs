using OskorUI.ColorManagement;

namespace Pelso.Scene.Dialog.PresentBox;

public sealed class PresentBoxPageButtonView : Component
{
    [Field] OskorButton[] _buttonList = null!;

    /// <summary>Pages count from 0.</summary>
    public Observable<int> OnClickPage => _buttonList.Select(static (button, page) => button.OnClickAsObservable().Select(_ => page)).Merge();

    /// <summary>An empty list has one page.</summary>
    public void Show(int pages, int current)
    {
        foreach (var (page, button) in _buttonList.Index())
        {
            button.Object.SetActive(page == 0 || page < pages);
            button.GetComponent<OskorColorSetController>()!.applyingColorSetIndex = page == current ? 0 : 1;
        }
    }
}
