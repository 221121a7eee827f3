/*
 * Shows the links page by page on a fixed set of panels and reports once when the last link has
 * flashed. SetLinkSkillData comes first, then TaskPlayPanels; each panel's trigger runs back into
 * GainTrigger, which counts towards the number of links.
 */
namespace Pelso.Scene.StandardBattle.StandardBattleIngame;

/// <summary>Presents the deck's link skills, as many at a time as it has panels.</summary>
public sealed class StandardBattleIngameMainLinkSkillView : StandardBattleIngameMainAnimationBase, IStandardBattleIngameViewInitialize
{
    const double Stagger = .1;

    [Field] StandardBattleIngameMainPanelLinkSkill[] _panelLinkSkills = null!;

    List<StandardBattleIngameLinkSkill.Data> _links = [];
    int _gainTriggerCount;

    public bool IsLinkSkillExist => _links.Count > 0;

    /// <summary>When the last panel of all stands.</summary>
    public Action ActionChaostoneGain { get; set; } = null!;

    /// <summary>Is told what the panel that comes in is about.</summary>
    public Action<BattleLinkSkillModel> ActionLinked { get; set; } = static _ => { };

    public Task TaskInitialize(CancellationToken token)
    {
        foreach (var panel in _panelLinkSkills) panel.ActionSoundTriggerIgnition = GainTrigger;
        return Task.WhenAll(_panelLinkSkills.Select(panel => panel.TaskInitialize(token)));
    }

    /// <summary>
    /// The count restarts with each new list, since it is compared with that list's length.
    /// </summary>
    public void SetLinkSkillData(StandardBattleIngameLinkSkill links) => (_links, _gainTriggerCount) = (links.LinkSkills, 0);

    public async Task TaskPlayPanels(CancellationToken token)
    {
        // A page ends before the next begins, so no panel is reused while it moves. With five
        // links and three panels, the pages hold three and two, and starts lie 0, .1 and .2 apart
        // from the page's beginning.
        foreach (var page in _links.Chunk(_panelLinkSkills.Length))
            await Task.WhenAll(page.Select(async (link, i) =>
            {
                await Frames.Delay(Stagger * i, token);
                _panelLinkSkills[i].SetLinkSkillData(link);
                ActionLinked(link.LinkSkillModel);
                await _panelLinkSkills[i].TaskPlayInOut(token);
            }));
    }

    void GainTrigger()
    {
        // Equality rather than "at least" lets the gain be raised a single time per list: with
        // five links, on the fifth trigger.
        if (++_gainTriggerCount == _links.Count) ActionChaostoneGain();
    }
}
