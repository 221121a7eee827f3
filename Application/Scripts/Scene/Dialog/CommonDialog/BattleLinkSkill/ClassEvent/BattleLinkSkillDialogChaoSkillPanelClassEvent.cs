/*
 * Adds an event mark to the chaos skill row, after the base has filled it.
 */
namespace Pelso.Scene.Dialog.BattleLinkSkill.ClassEvent;

public sealed class BattleLinkSkillDialogChaoSkillPanelClassEvent : BattleLinkSkillDialogChaoSkillPanel
{
    [Field] SceneObject _specialEffect = null!;

    public override void SetChaoSkillData(BattleLinkSkillDialogChaoSkillData.ChaoSkillData data)
    {
        base.SetChaoSkillData(data);
        // Set in both cases, so a skill that is not raised, or data of the plain type, switches
        // the mark off.
        _specialEffect.SetActive(data is BattleLinkSkillDialogChaoSkillDataClassEvent.ChaoSkillDataClassEvent { IsSpecialEffect: true });
    }
}
