using OskorUI.ColorManagement;
using Pelso.Scene;

namespace Pelso.CommonComponent;

/// <summary>Pages of which a row of tabs shows one.</summary>
public sealed class TabPages : Component
{
    [Field] OskorButton[] _tabs = null!;
    [Field] SceneObject[] _pages = null!;

    int _current;

    public void Show(int page)
    {
        _current = page;
        for (var i = 0; i < _tabs.Length; i++)
        {
            _tabs[i].GetComponent<OskorColorSetController>()!.SetApplyingColorSetName(i == page ? "Selected" : "UnSelected");
            _pages[i].SetActive(i == page);
        }
    }

    protected override void OnCreated()
    {
        foreach (var (i, tab) in _tabs.Index())
            tab.OnClickAsObservable().Where(_ => i != _current).Bind(() => Show(i), Object.Token, DialogButtonSEType.TabClick);
    }

    protected override void OnStart() => Show(_current);
}
