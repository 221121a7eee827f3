/*
 * Shows one entry of the release list and reports the presses on it. Its buttons share one
 * handler, which adds the panel's Index to tell which entry is meant.
 */
using OskorUI.ColorManagement;
using Press = Pelso.Scene.Research.ChaoskillReleaseDialogDefine.ButtonAction;

namespace Pelso.Scene.Research;

public sealed class ChaoskillReleaseDialogPanel : Component
{
    [Field] ChaoskillPanel01View _skill = null!;
    [Field] ChaoskillReleaseDialogButton _buttonPanelBase = null!, _levelButtonPlus = null!, _levelButtonMinus = null!;
    [Field] ChaoskillReleaseDialogNum _costNum = null!;
    [Field] OskorColorSetController _colorSetPanel = null!;

    public int Index { get; set; }

    /// <summary>
    /// Index is read at the press, not here, so it may be set or changed later.
    /// </summary>
    public void SetButtonAction(Action<Press, int, int> action) =>
        _buttonPanelBase.ActionButton = _levelButtonPlus.ActionButton = _levelButtonMinus.ActionButton = (press, levels) => action(press, Index, levels);

    public void Set(ChaoskillReleaseDialogData data)
    {
        _skill.SetChaoskillData(data.SkillName, data.SkillInfo, data.Level, data.ChaoskillRarity);
        _skill.Icon.SetIcon(data.Icon);
        _skill.Icon.SetFrame(data.Frame);
        _costNum.SetValue(data.ConsumePoint);
        // Acquired goes before selected when the colour is chosen.
        _colorSetPanel.applyingColorSetIndex = data.IsAcquired ? 1 : data.IsSelected ? 2 : 0;
        // A new skill can only be selected, a known one only raised or lowered. An acquired one is
        // not new and sits at both bounds, so all its buttons are off.
        _buttonPanelBase.Disable(!data.IsNew);
        _levelButtonPlus.Disable(data.IsNew || data.IsMax);
        _levelButtonMinus.Disable(data.IsNew || data.IsMin);
    }
}
