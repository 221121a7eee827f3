/*
 * Stands between the stage and the one _skill that plays the panels, handing it the start-up, the
 * panel data and the callback that counts the gains. Data and callback go straight to the present
 * _skill, so a replacement has to come before them or it starts without them.
 */
using static Pelso.Scene.StandardBattle.StandardBattleIngame.StandardBattleIngameDefines;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>The layer of the skill panels.</summary>
public sealed class StandardBattleIngameCharaEffectFrontRenderTextureView : Component, IStandardBattleIngameViewInitialize, IStandardBattleIngameSkip
{
    [Field] StandardBattleIngameCharaEffectFrontRenderTextureSkill _skill = null!;

    /// <summary>Before it is initialised.</summary>
    public void OverrideSClassEventkillPanel(StandardBattleIngameCharaEffectFrontRenderTextureSkill skill) => _skill = skill;

    public Task TaskInitialize(CancellationToken token) => _skill.TaskInitialize(token);
    public void SetActionBattleSkillGainEffect(Func<SkillTarget, CancellationToken, Task> count) => _skill.ActionGainEffect = count;
    public void SetSkillPanelData(StandardBattleIngameSkillPanel panels) => _skill.SkillPanel = panels;
    public void StangingSkip(bool isFinish) => _skill.Hide();

    /// <summary>
    /// The layer's entrance is awaited to its end, so neither a panel nor the counting of a gain
    /// begins before it stands.
    /// </summary>
    public async Task TaskPlaySkillPanelInOut(ChaostonePosition position, CancellationToken token)
    {
        await _skill.TaskPlay(PlayKey.In, token);
        await _skill.TaskPlaySkillPanel(position, token);
    }
}
