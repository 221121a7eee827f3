using OskorUI.ColorManagement;
using Pelso.Engine.Templates;

namespace Pelso.Scene.Mission.MissionList;

/// <summary>The strip of tabs.</summary>
public sealed class MissionListLeftView : ViewBase
{
    [Field] Template _duplicateObj = null!;
    [Field] Transform _duplicateRoot = null!;

    readonly List<(MissionTab Tab, MissionListLeftViewPanel Panel)> _tabList = [];

    /// <returns>the taps on the new tab</returns>
    public Observable<Unit> Add(MissionTab tab, Sprite? banner)
    {
        var panel = _duplicateObj.Create(_duplicateRoot).GetComponent<MissionListLeftViewPanel>()!;
        panel.SetFace(banner == null ? StringCategory.UIMission.Text($"Tab_{tab.Type}") : "", banner);
        _tabList.Add((tab, panel));
        return panel.OnClickButton;
    }

    public void Show(MissionTab selected)
    {
        foreach (var (tab, panel) in _tabList) panel.Show(tab == selected, tab.Receivable.Count > 0);
    }
}

public sealed class MissionListLeftViewPanel : Component
{
    [Field] OskorButton _button = null!;
    [Field] Text _caption = null!;
    [Field] OskorImage _banner = null!;
    [Field] SceneObject _badge = null!;
    [Field] OskorColorSetController _colorSetController = null!;

    public Observable<Unit> OnClickButton => _button.OnClickAsObservable();

    public void SetFace(string caption, Sprite? banner)
    {
        (_caption.Value, _banner.Sprite) = (caption, banner);
        _banner.Object.SetActive(banner != null);
    }

    public void Show(bool isSelected, bool hasBadge)
    {
        _colorSetController.applyingColorSetIndex = isSelected ? 0 : 1;
        _badge.SetActive(hasBadge);
    }
}
