/*
 * Names the tabs among which the skill list's records are divided.
 */
namespace Pelso.Scene.Dialog.ListSkill;

public static class ListSkillDialogDefines
{
    public enum TabType { ResearchPartSkill, Chaoskill, SupportSkill }
}
