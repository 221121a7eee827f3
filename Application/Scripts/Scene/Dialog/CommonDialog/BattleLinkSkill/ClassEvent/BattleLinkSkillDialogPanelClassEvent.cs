/*
 * Adds an event mark to the link skill's row after the base has filled it, and switches it off for
 * data that is not raised.
 */
namespace Pelso.Scene.Dialog.BattleLinkSkill.ClassEvent;

public sealed class BattleLinkSkillDialogPanelClassEvent : BattleLinkSkillDialogPanel
{
    [Field] SceneObject _specialEffect = null!;

    public override void Set(BattleLinkSkillDialogData data)
    {
        base.Set(data);
        _specialEffect.SetActive(data is BattleLinkSkillDialogDataClassEvent { IsSpecialEffect: true });
    }
}
