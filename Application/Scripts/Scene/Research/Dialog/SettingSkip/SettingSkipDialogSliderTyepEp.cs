/*
 * Tags a slider with the episode kind by which the view finds it.
 */
namespace Pelso.Scene.Research.Dialog.SettingSkip;

public sealed class SettingSkipDialogSliderTyepEp : SettingSkipDialogSliderBase
{
    [Field] SettingSkipDialogDefines.SliderTypeEp _typeEp;

    public SettingSkipDialogDefines.SliderTypeEp TypeEp => _typeEp;
}
