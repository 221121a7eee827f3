/*
 * Tags a slider with the read state by which the view finds it.
 */
namespace Pelso.Scene.Research.Dialog.SettingSkip;

public sealed class SettingSkipDialogSliderTyepRead : SettingSkipDialogSliderBase
{
    [Field] SettingSkipDialogDefines.SliderTypeRead _typeRead;

    public SettingSkipDialogDefines.SliderTypeRead TypeRead => _typeRead;
}
