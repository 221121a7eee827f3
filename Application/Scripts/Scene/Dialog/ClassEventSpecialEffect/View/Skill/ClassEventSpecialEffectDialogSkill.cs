/*
 * Shows the event's logo at once and leaves the skill rows to AddRows, which makes them when the
 * tab is first shown.
 */
using Pelso.Engine.Templates;
using static Pelso.Scene.Dialog.ClassEventSpecialEffect.ClassEventSpecialEffectDialogLinkSkillData;

namespace Pelso.Scene.Dialog.ClassEventSpecialEffect;

public sealed class ClassEventSpecialEffectDialogSkill() : ClassEventSpecialEffectDialogBase(ClassEventSpecialEffectDialogDefines.TabType.Skill)
{
    [Field] Image _imageEventLogo = null!;
    [Field] Template _linkSkill = null!, _eventBattleSkill = null!;
    [Field] Transform _content = null!;

    public void SetLinkSkillData(ClassEventSpecialEffectDialogLinkSkillData data)
    {
        _imageEventLogo.Sprite = data.EventLogo;
        // Both kinds of row share one parent and are made in the order of these calls, so link
        // skills stand above chaos skills.
        AddRows(_linkSkill, _content, data.LinkSkillDatas, static (ClassEventSpecialEffectDialogSkillLink row, LinkSkillData link) => row.Set(link));
        AddRows(_eventBattleSkill, _content, data.EventBattleSkills,
            static (ClassEventSpecialEffectDialogSkillEventSkill row, EventBattleSkill skill) => row.Set(skill));
    }
}
