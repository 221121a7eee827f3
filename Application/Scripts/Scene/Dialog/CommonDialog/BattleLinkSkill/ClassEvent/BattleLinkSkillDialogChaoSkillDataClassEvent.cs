/*
 * Applies an event's effects to the chaos skills of one stone. The skills are created as a type
 * that can carry a mark, and CheckIsSpecialEffect then marks the raised ones and replaces their
 * text.
 */
using Pelso.CommonComponent.BattleDeck;

namespace Pelso.Scene.Dialog.BattleLinkSkill.ClassEvent;

public sealed class BattleLinkSkillDialogChaoSkillDataClassEvent(BattleDeckChaostone stone, IReadOnlyList<BattleDeckChaostone> deck, int effectiveAttribute)
    : BattleLinkSkillDialogChaoSkillData(stone, deck, effectiveAttribute)
{
    /// <summary>
    /// The first effect with a skill's id counts. A skill without one keeps its normal text and
    /// stays unmarked.
    /// </summary>
    public void CheckIsSpecialEffect(IReadOnlyList<EventSpecialEffectChaoskillModel> effects)
    {
        // Cast throws on a skill of another type, so CreateChaoSkillData has to go on returning
        // ChaoSkillDataClassEvent.
        foreach (var skill in ChaoSkillDatas.Cast<ChaoSkillDataClassEvent>())
            if (effects.FirstOrDefault(effect => effect.ChaoskillId == skill.ChaoskillInfoWithLevel.ChaoskillId) is { } raised) skill.Override(raised);
    }

    protected override ChaoSkillData CreateChaoSkillData(ChaoskillModel.ChaoskillInfoWithLevel skill) => new ChaoSkillDataClassEvent(skill);

    public sealed class ChaoSkillDataClassEvent(ChaoskillModel.ChaoskillInfoWithLevel skill) : ChaoSkillData(skill)
    {
        public bool IsSpecialEffect { get; private set; }

        public void Override(EventSpecialEffectChaoskillModel effect) =>
            (IsSpecialEffect, SkillInfo) = (true, ChaoskillInfoWithLevel.GetSkillDetailWithEventEffect((int)effect.EventId));
    }
}
