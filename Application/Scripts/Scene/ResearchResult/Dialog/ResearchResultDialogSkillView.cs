/*
 * Builds a panel for each part skill inside a scroll list, reports toggles by skill id and takes
 * the new state back by place.
 */
using Pelso.Engine.Templates;

namespace Pelso.Scene.ResearchResult;

/// <summary>A list of part skills to choose from.</summary>
public sealed class ResearchResultDialogSkillView : Component
{
    [Field] OskorScrollRect scrollRect = null!;
    [Field] Template contentsPanel = null!;
    readonly List<ResearchResultDialogPanelSkill> panelSkills = [];

    public Action<long, bool>? ActionToggle { get; set; }

    public void AddElements(ResearchResultProgressData.Partskill skill)
    {
        var panel = contentsPanel.Create(scrollRect.Content!).GetComponent<ResearchResultDialogPanelSkill>()!;
        panel.SetData(skill, isOn => ActionToggle?.Invoke(skill.Id, isOn));
        panelSkills.Add(panel);
    }

    /// <summary>
    /// The place is the order of the AddElements calls, which must therefore match the order in
    /// which the dialog's controller was given the skills.
    /// </summary>
    public void SetPanelActive(int place, bool isActive, bool isLocked) => panelSkills[place].SwitchActive(isActive, isLocked);
}
