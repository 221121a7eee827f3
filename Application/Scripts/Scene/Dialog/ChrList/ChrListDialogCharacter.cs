/*
 * Shows one hero of the list in a cell. The texture and click action are set during set-up, while
 * SetData runs again for each page; the figure changes behind the same texture, so SetData does
 * not touch it.
 */
using OskorUI.ColorManagement;
using Pelso.Engine.Drawing;
using static Pelso.Scene.Dialog.ChrList.ChrListDialogDefines;

namespace Pelso.Scene.Dialog.ChrList;

public sealed class ChrListDialogCharacter : Component
{
    [Field] OskorRawImage _rawImageSpine = null!;
    [Field] OskorColorSetController _colorSetSetting = null!, _colorSetTeam = null!;
    [Field] ChrListDialogButtonTypeArg _buttonChange = null!, _buttonSwitch = null!;
    [Field] CommonUISptiteNum01View _numDearness = null!;
    [Field] Text _textCharaName = null!;
    [Field] SceneObject _setting = null!, _remove = null!;

    public void SetTexture(RenderTexture figure) => _rawImageSpine.RenderTexture = figure;
    /// <summary>
    /// Both buttons share one action, and each sends the type and number from its own template.
    /// </summary>
    public void SetClickAction(Action<ButtonActionType, int> action) => _buttonChange.ActionClick = _buttonSwitch.ActionClick = action;

    public void SetData(ChrListDialogData data)
    {
        (_textCharaName.Value, _colorSetSetting.applyingColorSetIndex) = (data.CharaModel.CharaName, (int)data.Status);
        // Colour sets count from 0 and class types from 1, so class type 1 takes set 0.
        _colorSetTeam.applyingColorSetIndex = (int)data.CharaModel.ClassModel.ClassType - 1;
        _numDearness.SetValue(data.CharaModel.DearnessLv);
        // At most one of the two marks shows; status None hides both.
        _setting.SetActive(data.Status == CharacterStatus.Setting);
        _remove.SetActive(data.Status == CharacterStatus.Remove);
        _buttonSwitch.Object.SetActive(data.IsSwitch);
    }
}
