using OskorUI.ColorManagement;
using Pelso.Engine.Templates;
using Press = Pelso.Scene.Research.ChaoskillReleaseDialogDefine.ButtonAction;

namespace Pelso.Scene.Research;

public sealed class ChaoskillReleaseDialogView : ViewBase
{
    [Field] OskorScrollRect _scrollRect = null!;
    [Field] Template _panel = null!;
    [Field] OskorText _pointNum = null!, _consumNum = null!;
    [Field] OskorButton _buttonReset = null!, _buttonRelease = null!, _buttonOrder = null!;
    [Field] OskorImage _imageOrder = null!;
    [Field] SceneObject _objectShortage = null!;

    readonly List<ChaoskillReleaseDialogPanel> _dialogPanels = [];
    Action<Press, int, int> _action = null!;

    /// <param name="action">is told what was pressed, on which panel, and by how many levels</param>
    public void SetButtonAction(Action<Press, int, int> action)
    {
        _action = action;
        _buttonReset.Clicked += () => action(Press.Reset, 0, 0);
        _buttonRelease.Clicked += () => action(Press.Release, 0, 0);
        _buttonOrder.Clicked += () => action(Press.Order, 0, 0);
    }

    public void SetPanelData(List<ChaoskillReleaseDialogData> datas, bool isAscending)
    {
        while (_dialogPanels.Count < datas.Count) CreatePanelObject(_dialogPanels.Count);
        foreach (var (panel, data) in _dialogPanels.Zip(datas)) panel.Set(data);
        _imageOrder.ChangeSprite(isAscending ? "CommonUI_Arrow02" : "CommonUI_Arrow01");
    }

    public void SetReleaseData(int points, int total)
    {
        (_pointNum.Value, _consumNum.Value) = ($"{points:N0}", $"{points - total:N0}");
        (_buttonReset.Interactable, _buttonRelease.Interactable) = (total > 0, total > 0 && total <= points);
        _objectShortage.SetActive(total > points);
    }

    void CreatePanelObject(int index)
    {
        _dialogPanels.Add(_panel.Create(_scrollRect.Content!).GetComponent<ChaoskillReleaseDialogPanel>()!);
        _dialogPanels[index].SetButtonAction((press, levels) => _action(press, index, levels));
    }
}

public sealed class ChaoskillReleaseDialogPanel : Component
{
    [Field] ChaoskillPanel01View _skill = null!;
    [Field] OskorButton _buttonPanelBase = null!, _levelButtonPlus = null!, _levelButtonMinus = null!;
    [Field] OskorText _costNum = null!;
    [Field] OskorColorSetController _colorSetPanel = null!;

    public void SetButtonAction(Action<Press, int> action)
    {
        _buttonPanelBase.Clicked += () => action(Press.Select, 0);
        _levelButtonPlus.Clicked += () => action(Press.Level, 1);
        _levelButtonMinus.Clicked += () => action(Press.Level, -1);
    }

    public void Set(ChaoskillReleaseDialogData data)
    {
        _skill.SetChaoskillData(data.Skill, data.Sprites.Icon, data.Sprites.Frame);
        _skill.SetChaoskillData(data.Skill.SkillName, data.Skill.GetSkillDetail(), data.Level, data.Skill.Rarity);
        _costNum.Value = $"{data.ConsumePoint:N0}";
        _colorSetPanel.applyingColorSetIndex = data.IsAcquired ? 1 : data.IsSelected ? 2 : 0;
        _buttonPanelBase.Interactable = data.IsNew;
        (_levelButtonPlus.Interactable, _levelButtonMinus.Interactable) = (data is { IsNew: false, IsMax: false }, data is { IsNew: false, IsMin: false });
    }
}
