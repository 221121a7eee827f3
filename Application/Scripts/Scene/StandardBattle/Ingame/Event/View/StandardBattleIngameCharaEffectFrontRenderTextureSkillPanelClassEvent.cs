/*
 * Colours a skill panel differently when the event gives its skill a special effect.
 */
using OskorUI.ColorManagement;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

public sealed class StandardBattleIngameCharaEffectFrontRenderTextureSkillPanelClassEvent : StandardBattleIngameCharaEffectFrontRenderTextureSkillPanel
{
    [Field] OskorColorSetController _colorSetSpecialEffect = null!;

    public override void SetPanelData(StandardBattleIngameSkillPanel.SkillPanelData skill)
    {
        base.SetPanelData(skill);
        // Written on each call, so a panel used again for an ordinary skill goes back to 0.
        _colorSetSpecialEffect.applyingColorSetIndex = skill is StandardBattleIngameSkillPanelClassEvent.SkillPanelDataClassEvent { IsSpecialEffect: true }
            ? 1 : 0;
    }
}
