/*
 * Shows one page at a time and colours its tab, pairing the two arrays by index, so tab 2 opens
 * page 2.
 */
using OskorUI.ColorManagement;
using Pelso.Scene;

namespace Pelso.CommonComponent;

/// <summary>Pages of which a row of tabs shows one.</summary>
public class TabPages : Component
{
    [Field] OskorButton[] _tabs = null!;
    [Field] SceneObject[] _pages = null!;

    protected int Current { get; private set; }

    public void Show(int page)
    {
        // No first page is chosen on creation, so the owner calls Show for it.
        Current = page;
        SetTabColor(page);
        foreach (var (i, shown) in _pages.Index()) shown.SetActive(i == page);
    }

    /// <summary>
    /// Asked only on a tap; a direct call of Show passes it by.
    /// </summary>
    protected virtual bool TakesTap(int tab) => true;

    protected override void OnCreated()
    {
        foreach (var (i, tab) in _tabs.Index())
            tab.OnClickAsObservable().Where(_ => TakesTap(i)).Bind(() => Show(i), Object.Token, DialogButtonSEType.TabClick);
    }

    void SetTabColor(int selected)
    {
        foreach (var (i, tab) in _tabs.Index())
            tab.GetComponent<OskorColorSetController>()!.SetApplyingColorSetName(i == selected ? "Selected" : "UnSelected");
    }
}
