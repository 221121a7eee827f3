/*
 * Pairs an on/off switch with the picture of a colour's name, and passes state, lock and callback
 * straight to the switch it wraps.
 */
namespace Pelso.Scene.Research.Dialog.SettingAuto;

/// <summary>Whether auto mode trains a colour, beside that colour's name.</summary>
public sealed class SettingAutoDialogSwitch : Component
{
    [Field] OskorImage _image = null!;
    [Field] SliderSwitchOverride _sliderSwitchOverride = null!;

    public bool IsOn => _sliderSwitchOverride.IsOn;

    public void SetOn(bool isOn) => _sliderSwitchOverride.SetOn(isOn);
    public void SetEnable(bool mayTurn) => _sliderSwitchOverride.SetEnable(mayTurn);
    public void SetActionSwitch(Action turned) => _sliderSwitchOverride.SetActionSwitch(turned);
    /// <summary>
    /// The sprite name ends in the colour's number with at least two digits, so 3 gives
    /// CommonUI_EmoName_03.
    /// </summary>
    public void SetAttribute(CAttributeType colour) => _image.ChangeSprite($"CommonUI_EmoName_{(int)colour:D2}");
}
