using Pelso.CommonComponent.BattleDeck;
using Pelso.Engine.Drawing;

namespace Pelso.Scene.Dialog.BattleLinkSkill;

/// <summary>A chaos skill in force, with the stone that has it.</summary>
public sealed class BattleLinkSkillDialogChaoSkillData(BattleDeckChaostone stone, ChaoskillModel.ChaoskillInfoWithLevel skill, ClassEventModel? classEvent)
{
    public BattleDeckChaostone ChaostoneModel => stone;
    public ChaoskillModel.ChaoskillInfoWithLevel ChaoskillInfoWithLevel => skill;
    public bool IsSpecialEffect => classEvent != null && skill.ChaoskillModel.HasEventSpecialEffect(classEvent.EventId);
    public string SkillInfo => IsSpecialEffect ? skill.GetSkillDetailWithEventEffect((int)classEvent!.EventId) : skill.GetSkillDetail();
    public Sprite? ChaostoneIcon { get; set; }
    public Sprite? Frame { get; set; }
    public Sprite? Icon { get; set; }
}
