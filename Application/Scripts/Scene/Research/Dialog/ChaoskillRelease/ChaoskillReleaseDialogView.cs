/*
 * Shows the skills as panels in a scroll list, with the points and the cost's effect on the
 * buttons. SetButtonAction has to come first, then CreatePanelObject, then SetPanelData, since new
 * panels take the stored action and data only reaches panels that exist.
 */
using Pelso.Engine.Templates;
using Press = Pelso.Scene.Research.ChaoskillReleaseDialogDefine.ButtonAction;

namespace Pelso.Scene.Research;

public sealed class ChaoskillReleaseDialogView : ViewBase
{
    [Field] OskorScrollRect _scrollRect = null!;
    [Field] Template _panel = null!;
    [Field] ChaoskillReleaseDialogNum _pointNum = null!, _consumNum = null!;
    [Field] ChaoskillReleaseDialogButton _buttonReset = null!, _buttonRelease = null!, _buttonOrder = null!;
    [Field] OskorImage _imageOrder = null!;
    [Field] SceneObject _objectShortage = null!;

    readonly List<ChaoskillReleaseDialogPanel> _dialogPanels = [];
    Action<Press, int, int> _action = null!;

    /// <param name="action">is told what was pressed, on which panel, and by how many levels</param>
    public void SetButtonAction(Action<Press, int, int> action)
    {
        _action = action;
        // These buttons belong to no panel, so they report index 0, which must not be read as the
        // first panel.
        _buttonReset.ActionButton = _buttonRelease.ActionButton = _buttonOrder.ActionButton = (press, levels) => action(press, 0, levels);
    }

    public void CreatePanelObject(int count)
    {
        // Only adds what is missing: with 3 panels, a count of 5 creates indexes 3 and 4, and a
        // smaller count removes nothing.
        while (_dialogPanels.Count < count)
        {
            var panel = _panel.Create(_scrollRect.Content!).GetComponent<ChaoskillReleaseDialogPanel>()!;
            panel.Index = _dialogPanels.Count;
            panel.SetButtonAction(_action);
            _dialogPanels.Add(panel);
        }
    }

    public void SetPanelData(List<ChaoskillReleaseDialogData> datas, bool isAscending)
    {
        // Zip stops at the shorter list, so panels beyond the data keep what they showed.
        foreach (var (panel, data) in _dialogPanels.Zip(datas)) panel.Set(data);
        _imageOrder.SetOrder(isAscending);
    }

    public void SetPanelData(ChaoskillReleaseDialogData data, int index) => _dialogPanels[index].Set(data);

    public void SetReleaseData(ChaoskillReleaseDialogReleaseData release)
    {
        var rest = release.Point - release.Consum;
        _pointNum.SetValue(release.Point);
        // Shows what is left after the cost. With 100 points and a cost of 130 that is -30:
        // release is disabled, the shortage appears and reset stays usable.
        _consumNum.SetValue(rest);
        _buttonReset.Disable(release.Consum == 0);
        _buttonRelease.Disable(release.Consum == 0 || rest < 0);
        _objectShortage.SetActive(rest < 0);
    }
}
