/*
 * Adds to a link skill's row whether an event raises it, which the choice of constructor decides:
 * a plain link leaves the flag false, an effect sets it.
 */
namespace Pelso.Scene.Dialog.BattleLinkSkill.ClassEvent;

public sealed class BattleLinkSkillDialogDataClassEvent : BattleLinkSkillDialogData
{
    public BattleLinkSkillDialogDataClassEvent(BattleLinkSkillModel link) : base(link) { }
    public BattleLinkSkillDialogDataClassEvent(EventSpecialEffectBattleLinkSkillModel effect) : base(effect) => IsSpecialEffect = true;

    public bool IsSpecialEffect { get; }
}
