using static Pelso.Scene.StandardBattle.StandardBattleIngame.StandardBattleIngameDefines;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>Shows the fired skills of a stone, group after group, while the row counts what they give.</summary>
public sealed class StandardBattleIngameCharaEffectFrontSkill : StandardBattleIngameAnimationBase
{
    /// <summary>Used in turn; enough that one has left before it is needed again.</summary>
    [Field] StandardBattleIngameCharaEffectFrontSkillPanel[] _panels = null!;

    StandardBattleIngameSkillPanel _skillPanel = null!;

    public Func<ChaostonePosition, SkillTarget, CancellationToken, Task> FuncTaskGain { get; set; } = null!;

    public void SetSkillPanelData(StandardBattleIngameSkillPanel skillPanel) => _skillPanel = skillPanel;

    public async Task TaskPlaySkillPanelInOut(ChaostonePosition position, CancellationToken token)
    {
        await TaskPlay(PlayKey.In, token);
        foreach (var target in ShownTargets)
        {
            if (_skillPanel.Get(position, target) is not [_, ..] skills) continue;
            List<Task> running = [FuncTaskGain(position, target, token)];
            foreach (var (i, skill) in skills.Index())
            {
                var panel = _panels[i % _panels.Length];
                running.Add(panel.TaskPlay(skill, token));
                await Frames.Until(() => panel.IsNextTrigger, token);
            }
            await Task.WhenAll(running);
        }
    }

    public void StangingSkip() => Hide();
}
