/*
 * Names the tabs, by which a tab view knows its turn.
 */
namespace Pelso.Scene.Dialog.ClassEventSpecialEffect;

public static class ClassEventSpecialEffectDialogDefines
{
    public enum TabType { Skill, Card, Possession }
}
