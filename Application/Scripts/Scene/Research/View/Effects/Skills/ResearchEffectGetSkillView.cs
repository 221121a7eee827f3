/*
 * Shows chaos skills by feeding the queue of the base class and filling the panel with name, info,
 * level, icon and frame for each. The key is a constructor parameter so that a derived view can
 * play the same panel for another kind of effect.
 */
using static Pelso.Scene.Research.ResearchDefinition;
using static Pelso.Scene.Research.ResearchParameter;

namespace Pelso.Scene.Research;

/// <summary>Chaos skills that have been learnt.</summary>
public class ResearchEffectGetSkillView(PlayEffect effectKey) : ResearchEffectSkillQueueView<GetSkill.SkillData>(effectKey, sound: 23)
{
    [Field] CommonUISptiteNum01View _sptiteNum01View = null!;
    [Field] IconChaoskilView _iconChaoskil = null!;
    [Field] ResearchEffectActionTrigger _effectActionTrigger = null!;

    /// <summary>
    /// A derived view with another key still reads effect.GetSkill, so its effects must fill that
    /// data too.
    /// </summary>
    public ResearchEffectGetSkillView() : this(PlayEffect.GetSkill) { }

    protected override IEnumerable<GetSkill.SkillData> SkillsOf(DataEffect effect) => effect.GetSkill!.GetSkillDatas();

    protected override void PlayEffectPrepare(DataEffect effect)
    {
        base.PlayEffectPrepare(effect);
        SetIntercept(effect.GetSkill!, _effectActionTrigger);
    }

    protected override void SetSkillPanelData(GetSkill.SkillData skill)
    {
        SetTexts(skill.SkillName, skill.SkillInfo);
        // Level 0 hides the number altogether.
        _sptiteNum01View.SetActive(skill.SkillLevel != 0);
        _sptiteNum01View.SetValue(skill.SkillLevel);
        _iconChaoskil.SetIcon(skill.Icon);
        _iconChaoskil.SetFrame(skill.Frame);
    }
}
