/*
 * Feeds the skills of effect.PartSkill to the queue of the base class, which decides when each is
 * shown and plays sound 7 with it. This class only fills the panel.
 */
using static Pelso.Scene.Research.ResearchDefinition;
using static Pelso.Scene.Research.ResearchParameter;

namespace Pelso.Scene.Research;

/// <summary>The skills of the carried stone that take effect.</summary>
public sealed class ResearchEffectRSkillActivateView()
    : ResearchEffectSkillQueueView<(ResearchPartSkillModel Skill, (Sprite? Icon, Sprite? Frame) Sprites)>(PlayEffect.RSkill, sound: 7)
{
    [Field] IconResearchSkillView _researchSkillView = null!;

    /// <summary>
    /// Each entry already pairs a skill with its sprites, so texts and icon stay together in the
    /// queue.
    /// </summary>
    protected override IEnumerable<(ResearchPartSkillModel, (Sprite?, Sprite?))> SkillsOf(DataEffect effect) => effect.PartSkill!.SkillData;

    protected override void SetSkillPanelData((ResearchPartSkillModel Skill, (Sprite? Icon, Sprite? Frame) Sprites) entry)
    {
        SetTexts(entry.Skill.SkillName, entry.Skill.SkillDetail);
        _researchSkillView.SetIcon(entry.Sprites.Icon);
        _researchSkillView.SetFrame(entry.Sprites.Frame);
    }
}
