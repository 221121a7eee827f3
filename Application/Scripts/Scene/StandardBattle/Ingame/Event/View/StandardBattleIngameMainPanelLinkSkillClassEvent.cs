/*
 * Colours a link skill's panel differently when the event gives that skill a special effect.
 */
using OskorUI.ColorManagement;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

public sealed class StandardBattleIngameMainPanelLinkSkillClassEvent : StandardBattleIngameMainPanelLinkSkill
{
    [Field] OskorColorSetController _colorSetSpecialEffect = null!;

    public override void SetLinkSkillData(StandardBattleIngameLinkSkill.Data link)
    {
        base.SetLinkSkillData(link);
        // Plain link data sets 0 again, so no colour is left over from an earlier skill.
        _colorSetSpecialEffect.applyingColorSetIndex = link is StandardBattleIngameLinkSkillClassEvent.DataClassEvent { IsSpecialEffect: true } ? 1 : 0;
    }
}
