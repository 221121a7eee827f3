/*
 * Names the two tabs in the order of their buttons, because the facilitator casts a button's index
 * to this enum.
 */
namespace Pelso.Scene.Dialog.BattleLinkSkill;

public static class BattleLinkSkillDialogDefins
{
    public enum DisplayType { LinkSkill, ChaoSkill }
}
