using Pelso.Scene.Dialog.BattleLinkSkill;
using static Pelso.Scene.StandardBattle.StandardBattleIngame.StandardBattleIngameDefines;

namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>Presents the deck's link skills together. Those beyond its panels go unseen, but their gains count.</summary>
public sealed class StandardBattleIngameMainLinkSkillView : StandardBattleIngameAnimationBase
{
    [Field] BattleLinkSkillDialogPanel[] _panelLinkSkills = null!;

    Func<Task>? _gain;
    Task _gaining = Task.CompletedTask;

    public bool IsLinkSkillExist { get; private set; }

    public void SetLinkSkillData(StandardBattleIngameLinkSkill links)
    {
        IsLinkSkillExist = links.LinkSkills.Count > 0;
        foreach (var (i, panel) in _panelLinkSkills.Index()) panel.Object.SetActive(i < links.LinkSkills.Count);
        foreach (var (panel, link) in _panelLinkSkills.Zip(links.LinkSkills)) panel.Set(link);
    }

    /// <param name="gain">begun by an event of the motion, when all panels stand</param>
    public async Task TaskPlayPanels(Func<Task> gain, CancellationToken token)
    {
        _gain = gain;
        await TaskPlay(PlayKey.In, token);
        await _gaining;
        await TaskPlay(PlayKey.Out, token);
    }

    public void GainTrigger() => _gaining = _gain?.Invoke() ?? Task.CompletedTask;
}
