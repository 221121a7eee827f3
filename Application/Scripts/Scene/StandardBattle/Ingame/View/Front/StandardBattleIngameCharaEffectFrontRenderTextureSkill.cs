using static Pelso.Scene.StandardBattle.StandardBattleIngame.StandardBattleIngameDefines;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>Shows the fired skills of a stone, group after group, while the row counts what they give.</summary>
public sealed class StandardBattleIngameCharaEffectFrontRenderTextureSkill
    : StandardBattleIngameCharaEffectFrontRenderTextureAnimationBase, IStandardBattleIngameViewInitialize
{
    /// <summary>Used in turn; enough that one has left before it is needed again.</summary>
    [Field] StandardBattleIngameCharaEffectFrontRenderTextureSkillPanel[] _panels = null!;

    public StandardBattleIngameSkillPanel SkillPanel { get; set; } = null!;

    /// <summary>Done when the gains are counted.</summary>
    public Func<SkillTarget, CancellationToken, Task> ActionGainEffect { get; set; } = null!;

    public Task TaskInitialize(CancellationToken token)
    {
        foreach (var panel in _panels) panel.Initialize();
        return Task.CompletedTask;
    }

    public async Task TaskPlaySkillPanel(ChaostonePosition position, CancellationToken token)
    {
        foreach (var target in ShownTargets)
        {
            if (SkillPanel.Get(position)?.Get(target) is not { } skills) continue;
            List<Task> running = [ActionGainEffect(target, token)];
            foreach (var (i, skill) in skills.SkillPanelDatas.Index())
            {
                var panel = _panels[i % _panels.Length];
                panel.SetPanelData(skill);
                running.Add(panel.TaskPlay(PlayKey.InOut, token));
                await Frames.Until(() => panel.IsNextTrigger || panel.IsPlayEnd, token);
            }
            await Task.WhenAll(running);
        }
    }
}
