/*
 * Gives auto mode's choice toggles their own component type; SettingChoiceToggle supplies the
 * behaviour.
 */
namespace Pelso.Scene.Research.Dialog.SettingAuto;

public sealed class SettingAutoDialogChoiceToggle : SettingChoiceToggle;
