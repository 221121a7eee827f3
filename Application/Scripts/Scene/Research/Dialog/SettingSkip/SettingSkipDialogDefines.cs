/*
 * Names the keys by which the view tells the dialog's sliders and toggles apart.
 */
namespace Pelso.Scene.Research.Dialog.SettingSkip;

public static class SettingSkipDialogDefines
{
    public enum SliderTypeEp { None, Research, Character, Support, Area, Holiday }
    public enum SliderTypeRead { None, Already, Unread }
    public enum ToggleTypeReward { None, Emotion, Chaoskill }
}
