/*
 * Wraps one on/off switch, so that sliders with different keys are handled alike.
 */
namespace Pelso.Scene.Research.Dialog.SettingSkip;

public abstract class SettingSkipDialogSliderBase : Component
{
    [Field] SliderSwitchOverride _switchOverride = null!;

    public bool IsOn => _switchOverride.IsOn;

    public void SetOn(bool isOn) => _switchOverride.SetOn(isOn);
}
