/*
 * Tags a choice toggle with the reward by which the view finds it.
 */
namespace Pelso.Scene.Research.Dialog.SettingSkip;

public sealed class SettingSkipDialogToggle : SettingChoiceToggle
{
    [Field] SettingSkipDialogDefines.ToggleTypeReward _toggleType;

    public SettingSkipDialogDefines.ToggleTypeReward TypeReward => _toggleType;
}
