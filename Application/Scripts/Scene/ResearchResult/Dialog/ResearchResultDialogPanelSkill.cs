/*
 * Shows one part skill in the choice dialog and passes on the ticks of its check box. It decides
 * nothing about limits itself: SwitchActive is told from outside whether the skill is chosen and
 * whether it is locked.
 */
using OskorUI.ColorManagement;

namespace Pelso.Scene.ResearchResult;

/// <summary>A part skill with its check box.</summary>
public sealed class ResearchResultDialogPanelSkill : Component
{
    [Field] OskorColorSetController colorSetController = null!, colorSetControllerEffectSection = null!;
    [Field] Text _textSkillName = null!, _textSkillInfo = null!;
    [Field] OskorToggle toggle = null!;
    [Field] SceneObject objectNew = null!, objectFilter = null!;

    public void SetData(ResearchResultProgressData.Partskill skill, Action<bool> toggled)
    {
        var model = skill.ResearchSkillModel;
        (_textSkillName.Value, _textSkillInfo.Value, toggle.IsOn) = (model.SkillName, model.SkillDetail, skill.DefaultSelected);
        objectNew.SetActive(skill.IsNew);
        // Counted from Small, so Small takes colour set 0 and the next category 1.
        colorSetControllerEffectSection.applyingColorSetIndex = model.EffectSection - CResearchPartSkillEffectValueCategory.Small;
        // Unchosen panels start out locked, until SwitchActive is called with the real state.
        SwitchActive(skill.DefaultSelected, true);
        // Hooked up after IsOn got its first value, so that setting the proposal neither plays the
        // tap sound nor reports a toggle.
        toggle.ValueChanged += isOn =>
        {
            SoundManager.PlaySeTap();
            toggled(isOn);
        };
    }

    /// <summary>A chosen skill can always be given up.</summary>
    public void SwitchActive(bool isActive, bool isLocked)
    {
        colorSetController.applyingColorSetIndex = isActive ? 0 : 1;
        objectFilter.SetActive(!isActive && isLocked);
        toggle.Interactable = isActive || !isLocked;
    }
}
