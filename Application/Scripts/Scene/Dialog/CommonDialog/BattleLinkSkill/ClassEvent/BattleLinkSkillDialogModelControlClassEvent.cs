/*
 * Makes the rows of both tabs with the effects of one event applied, through the two methods that
 * the base calls while it prepares.
 */
using Pelso.CommonComponent.BattleDeck;

namespace Pelso.Scene.Dialog.BattleLinkSkill.ClassEvent;

public sealed class BattleLinkSkillDialogModelControlClassEvent(ClassEventModel classEvent)
    : BattleLinkSkillDialogModelControl(new BattleLinkSkillDialogResourceHandlerClassEvent())
{
    /// <summary>
    /// A raised link takes its name, heroes and text from the link model inside the effect, so the
    /// effect must have one. A link without an effect becomes an unmarked row.
    /// </summary>
    protected override BattleLinkSkillDialogData GetBattleLinkSkillDialogData(BattleLinkSkillModel link) =>
        classEvent.SpecialEffectBattleLinkSkillModelCollection.Find(effect => effect.BattleLinkSkillId == link.BattleLinkSkillId) is { } raised
            ? new BattleLinkSkillDialogDataClassEvent(raised) : new BattleLinkSkillDialogDataClassEvent(link);

    protected override BattleLinkSkillDialogChaoSkillData GetBattleLinkSkillDialogChaoSkillData(
        BattleDeckChaostone stone, List<BattleDeckChaostone> deck, int effectiveAttribute)
    {
        var data = new BattleLinkSkillDialogChaoSkillDataClassEvent(stone, deck, effectiveAttribute);
        // The raised texts are in place before the row goes back to Prepare.
        data.CheckIsSpecialEffect(classEvent.SpecialEffectChaoskillModelCollection);
        return data;
    }
}
